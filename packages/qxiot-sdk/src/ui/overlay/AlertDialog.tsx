import { announce } from '@norvane/sdk/src/common/announce';
import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useUpdateEffect } from '@norvane/sdk/src/common/useUpdateEffect';
import { type ComponentType, Fragment, type ReactNode, useState } from 'react';
import {
  Animated,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { ButtonProps } from '../buttons/ButtonProps';
import { OverlayLayer, type OverlayPlace } from './OverlayLayer';
import { ScreenCover } from './ScreenCover';
import { useOpenness } from './useOpenness';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The look of the first and of the second button. A single button looks like the first. */
type ButtonLook = Pick<ButtonProps, 'funcId' | 'style' | 'textStyle'>;

export interface AlertLook {
  Button: ComponentType<ButtonProps>;
  buttons: [first: ButtonLook, second: ButtonLook];
  layer?: StyleProp<ViewStyle>;
  card: StyleProp<ViewStyle>;
  title: StyleProp<TextStyle>;
  message: StyleProp<TextStyle>;
}

export interface AlertDialogProps {
  isVisible: boolean;
  title?: string;
  /** If it is missing, the title is drawn in its place and style. */
  message?: string;
  /** Only the first two are drawn. */
  buttons: AlertButton[];
  buttonLayout?: 'horizontal' | 'vertical';
  shouldShowBottomControl?: boolean;
  /** Drawn instead of title and message. */
  renderContentView?: () => ReactNode;
  noAnimated?: boolean;
  place: OverlayPlace;
  look: AlertLook;
  /** Called when a button is pressed, just before the button's `onPress`. The owner then hides the dialog. */
  onClose: () => void;
  /** Called for the back key, which otherwise does nothing. */
  onRequestClose?: () => void;
  onHidden?: () => void;
}

/** A card in the middle of a dimmed screen, with a text and up to two buttons. */
export function AlertDialog({
  isVisible,
  buttons,
  buttonLayout = 'horizontal',
  shouldShowBottomControl = true,
  renderContentView,
  noAnimated = false,
  place,
  look,
  onClose,
  onRequestClose,
  onHidden,
  ...texts
}: AlertDialogProps) {
  const { isDrawn, openness } = useOpenness(isVisible, {
    open: value =>
      noAnimated ? fade(value, 1, 0) : Animated.spring(value, { toValue: 1, useNativeDriver: true }),
    close: value => fade(value, 0, noAnimated ? 0 : 100),
    onHidden,
  });
  if (!isDrawn) return null;

  const scale = openness.interpolate({ inputRange: [0, 1], outputRange: [1.2, 1] });
  const Cover = place === 'page' ? ScreenCover : Fragment;
  return (
    <OverlayLayer
      place={place}
      label={texts.title || texts.message}
      onRequestClose={isVisible ? onRequestClose : undefined}
    >
      <Cover>
        <Animated.View style={[styles.layer, look.layer, !noAnimated && { opacity: openness }]}>
          <Animated.View style={[styles.card, look.card, !noAnimated && { transform: [{ scale }] }]}>
            {renderContentView ? (
              <View style={styles.ownContent}>{renderContentView()}</View>
            ) : (
              <AlertTexts {...texts} look={look} />
            )}
            {shouldShowBottomControl && (
              <AlertButtons
                // Buttons that were stacked because of long titles may fit side by side with other ones.
                key={buttons.map(({ text }) => text).join()}
                buttons={buttons}
                buttonLayout={buttonLayout}
                look={look}
                onPress={button => {
                  if (!isVisible) return;
                  onClose();
                  button.onPress?.();
                }}
              />
            )}
          </Animated.View>
        </Animated.View>
      </Cover>
    </OverlayLayer>
  );
}

function AlertTexts({ title = '', message, look }: Pick<AlertDialogProps, 'title' | 'message' | 'look'>) {
  // A screen reader reads a dialog when it opens, but not texts that change while it is open.
  useUpdateEffect(() => announce([title, message].filter(Boolean).join('\n')), [title, message]);
  return (
    <ScrollView alwaysBounceVertical={false} style={styles.texts} contentContainerStyle={styles.gap}>
      {title && message ? (
        <Text role="heading" style={look.title}>
          {title}
        </Text>
      ) : null}
      <Text style={look.message}>{message || title}</Text>
    </ScrollView>
  );
}

interface AlertButtonsProps extends Pick<AlertDialogProps, 'buttons' | 'buttonLayout' | 'look'> {
  onPress: (button: AlertButton) => void;
}

/** The buttons stand side by side, unless a title would then need a second line. */
function AlertButtons({ buttons, buttonLayout, look, onPress }: AlertButtonsProps) {
  const { row } = useRTLCommonStyles(
    { row: { flexDirection: 'row' } },
    { row: { flexDirection: 'row-reverse' } },
  );
  const [isWrapped, setIsWrapped] = useState(false);
  const isRow = buttonLayout === 'horizontal' && !isWrapped;
  return (
    <View style={isRow ? [row, styles.buttonRow] : styles.buttonColumn}>
      {buttons.slice(0, 2).map((button, at) => (
        <look.Button
          // biome-ignore lint/suspicious/noArrayIndexKey: the place decides how a button looks.
          key={at}
          {...look.buttons[at]}
          title={button.text}
          // When a double tap opens the dialog, the second tap isn't meant for its buttons.
          debounceClick
          onPress={() => onPress(button)}
          onTextLayout={({ nativeEvent: { lines } }) => lines.length > 1 && setIsWrapped(true)}
          style={[styles.button, isRow && styles.share, look.buttons[at]?.style, button.style]}
          textStyle={[styles.buttonTitle, look.buttons[at]?.textStyle, button.titleStyle]}
        />
      ))}
    </View>
  );
}

const fade = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: true });

/** The distance between the edge of the card and its content. */
const padding = 24;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  card: { maxHeight: '85%', padding, borderRadius: 24, overflow: 'hidden', alignItems: 'center' },
  /** A long text scrolls, so that the buttons stay visible. */
  texts: { alignSelf: 'stretch', flexGrow: 0, flexShrink: 1, marginBottom: 24 },
  gap: { gap: 8 },
  /** The negative margins let a caller's content be as wide as the card. If it is high, it has to scroll by itself. */
  ownContent: {
    alignSelf: 'stretch',
    alignItems: 'center',
    flexShrink: 1,
    marginHorizontal: -padding,
    paddingHorizontal: padding,
    overflow: 'hidden',
  },
  buttonRow: { alignSelf: 'stretch', gap: 8 },
  buttonColumn: { width: 222, gap: 10 },
  button: { paddingVertical: 10, paddingHorizontal: 12, borderRadius: 24 },
  share: { flex: 1 },
  /** Androids can count a second line where a title is only as wide as its letters. */
  buttonTitle: { alignSelf: 'stretch', fontSize: 14, lineHeight: 20 },
});
