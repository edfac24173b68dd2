/*
 * Lays out the inside of a rich tooltip: a scrolling block with title and text, and below it a row
 * of buttons that stays in view. It returns a fragment, so both become direct children of the
 * parent's view, and that view's height decides how far the block shrinks. A missing or empty
 * title or text takes no space.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import type { ComponentProps } from 'react';
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { SmallPrimaryButton } from '../buttons/PrimaryButton';
import { SmallTextButton } from '../buttons/TextButton';
import { spacing } from '../theme/scales';
import { textStyle as looks } from '../theme/textStyle';
import type { UITheme } from '../theme/UITheme';
import { useUIThemeStore } from '../theme/useUIThemeStore';

export interface TooltipContentProps {
  title?: string;
  text?: string;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  primaryButton?: ComponentProps<typeof SmallPrimaryButton>;
  secondaryButton?: ComponentProps<typeof SmallTextButton>;
  /**
   * Bounds the height of the scrolling texts. Without it, they shrink only as far as the parent's
   * height demands.
   */
  scrollStyle?: StyleProp<ViewStyle>;
}

/** The texts of a tooltip with title and buttons. Long texts scroll. */
export function TooltipContent({
  title,
  text,
  titleStyle,
  textStyle,
  primaryButton,
  secondaryButton,
  scrollStyle,
}: TooltipContentProps) {
  const theme = useUIThemeStore(state => state.theme);
  // The two sets of styles differ only in the direction of the button row.
  const styles = useRTLCommonStyles(layout(theme, 'row'), layout(theme, 'row-reverse'), [theme]);
  // The title has a margin below it only when a text follows. `paragraph` comes after the caller's
  // `textStyle`, so its values can't be overridden from outside.
  return (
    <>
      <ScrollView
        style={[styles.texts, scrollStyle]}
        alwaysBounceVertical={false}
        bounces={false}
        showsVerticalScrollIndicator={false}
      >
        {title ? (
          <Text
            accessibilityRole="header"
            style={[styles.title, text ? styles.aboveText : undefined, titleStyle]}
          >
            {title}
          </Text>
        ) : null}
        {text ? <Text style={[styles.text, textStyle, styles.paragraph]}>{text}</Text> : null}
      </ScrollView>
      {(primaryButton || secondaryButton) && (
        <View style={[styles.buttons, secondaryButton ? styles.apart : undefined]}>
          {secondaryButton && (
            <SmallTextButton
              {...secondaryButton}
              containerStyle={[styles.secondary, secondaryButton.containerStyle]}
            />
          )}
          {primaryButton && <SmallPrimaryButton {...primaryButton} />}
        </View>
      )}
    </>
  );
}

/**
 * `flexGrow: 0` stops the scroll view from filling spare height, as it otherwise would. The
 * automatic top margin then moves the buttons to the lower edge when the parent is taller than its
 * content. A primary button alone stands at the row's end; with a secondary one, the two go to
 * opposite ends.
 */
const layout = ({ colors }: UITheme, flexDirection: 'row' | 'row-reverse') =>
  ({
    texts: { flexGrow: 0, flexShrink: 1 },
    title: { ...looks.subheadline2Bold, color: colors.Labels.Primary },
    aboveText: { marginBottom: spacing.spacing_10 },
    text: { ...looks.body1Regular, color: colors.Labels.Primary },
    paragraph: looks.body2Regular_paragraph,
    buttons: {
      flexDirection,
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      marginTop: 'auto',
      paddingTop: spacing.spacing_26,
    },
    apart: { justifyContent: 'space-between' },
    secondary: { paddingHorizontal: 0 },
  }) as const;
