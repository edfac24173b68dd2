import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useUpdateEffect } from '@norvane/sdk/src/common/useUpdateEffect';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { memo, type ReactNode, useRef } from 'react';
import { Image, ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconSize, spacing } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import type { UITheme } from '../theme/UITheme';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import type { PressCallback } from '../touchables/PressCallback';
import { QXPressable } from '../touchables/QXPressable';

interface TextContentViewProps {
  title?: string;
  content?: string;
  textContainerStyle?: StyleProp<ViewStyle>;
  closeStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  contentTextStyle?: StyleProp<TextStyle>;
  onPressClose?: PressCallback;
  /** Set it to false for content that scrolls itself, such as a wheel. */
  needScrollContent?: boolean;
  children?: ReactNode;
}

/** The title, the text and the custom content of a dialog or sheet. */
export const TextContentView = memo(function TextContentView({
  title,
  content,
  textContainerStyle,
  closeStyle,
  titleTextStyle,
  contentTextStyle,
  onPressClose,
  needScrollContent = true,
  children,
}: TextContentViewProps) {
  const { u_close } = useTexts(commonLocalizationStrings);
  const theme = useUIThemeStore(state => state.theme);
  const styles = useRTLCommonStyles(layout(theme, 'left'), layout(theme, 'right'), [theme]);
  const scroller = useRef<ScrollView>(null);
  // What takes the place of other content in an open sheet begins at its top.
  useUpdateEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [title]);
  const body = (
    <>
      {content ? <Text style={[styles.text, contentTextStyle]}>{content}</Text> : null}
      {children}
    </>
  );

  return (
    <View style={[styles.container, textContainerStyle]}>
      {(title || onPressClose) && (
        <View style={styles.titleRow}>
          {title ? (
            <Text accessibilityRole="header" style={[styles.title, titleTextStyle]}>
              {title}
            </Text>
          ) : (
            <View style={styles.spacer} />
          )}
          {onPressClose && (
            <QXPressable
              {...onPressClose}
              accessibilityRole="button"
              accessibilityLabel={u_close}
              hitSlop={spacing.spacing_10}
              style={[styles.close, closeStyle]}
            >
              <Image source={theme.images.IcInputClear} style={styles.closeIcon} />
            </QXPressable>
          )}
        </View>
      )}
      {needScrollContent ? (
        <ScrollView
          ref={scroller}
          style={styles.scroll}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
        >
          {body}
        </ScrollView>
      ) : (
        body
      )}
    </View>
  );
});

const layout = ({ colors }: UITheme, start: 'left' | 'right') =>
  ({
    container: { flexShrink: 1, alignItems: start === 'left' ? 'flex-start' : 'flex-end' },
    titleRow: { flexDirection: start === 'left' ? 'row' : 'row-reverse', width: '100%' },
    title: {
      ...textStyle.subheadline1Bold_h12x,
      color: colors.Labels.Primary,
      flex: 1,
      // Room for the upper marks of Thai, as in `roomForMarks`. The margin below the title is its owner's.
      paddingTop: 4,
      marginTop: -4,
    },
    spacer: { flex: 1 },
    close: {
      width: iconSize.iconSize_24,
      height: iconSize.iconSize_24,
      [start === 'left' ? 'marginLeft' : 'marginRight']: spacing.spacing_30,
    },
    closeIcon: { width: '100%', height: '100%' },
    scroll: { width: '100%', flexGrow: 0, flexShrink: 1 },
    text: { ...textStyle.body1Regular_paragraph, color: colors.Labels.Primary },
  }) as const;
