import { Text } from '@norvane/sdk/src/common/Text';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { useImperativeHandle, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigLoader } from '../ConfigLoader';
import { StyleLib } from '../style/StyleLib';
import { ButtonImage } from './ButtonImage';
import type { ButtonProps } from './ButtonProps';
import { usePulse } from './usePulse';

export interface ButtonType {
  name: string;
  hasImage: boolean;
  hasText: boolean;
  imagePosition: 'left' | 'right' | 'top' | 'none';
}

/** What all buttons of the library are made of. */
export function LibraryButton(props: ButtonProps & { type: ButtonType; isRecorded: boolean }) {
  const { type, isRecorded, title, funcId, eventName } = props;
  const [isEnabled, setEnabled] = useState(props.enabled ?? true);
  const [given, setGiven] = useState(props.enabled);
  if (given !== props.enabled) {
    setGiven(props.enabled);
    setEnabled(props.enabled ?? true);
  }
  const { full, animated, isPulsing, startAnimation, endAnimation } = usePulse(props);
  useImperativeHandle(props.ref, () => ({ setEnabled, startAnimation, endAnimation }));

  const accepts = isEnabled && !isPulsing();
  const press = (event: GestureResponderEvent) => {
    props.onPress?.(event);
    if (!isRecorded) return;
    if (eventName) ConfigLoader.logFirmwareEvent(eventName);
    if (funcId) ConfigLoader.logCommonEvent(funcId, props.logParams ?? {});
  };

  const testID = funcId || `time_key_${Date.now()}`;
  const opacity = isEnabled ? 1 : 0.5;
  return (
    <QXTouchableOpacity
      accessibilityRole={props.accessibilityRole ?? 'button'}
      aria-disabled={!isEnabled}
      aria-selected={props.selected}
      testID={testID}
      {...(isRecorded && ConfigLoader.getAccessibilityLabel(testID, props.accessibilityLabel))}
      debounceClick={props.debounceClick ?? false}
      activeOpacity={accepts ? 0.6 : 1}
      hitSlop={props.hitSlop}
      onLayout={props.onLayout}
      // A button that accepts no touches keeps them from what lies beneath, too.
      onPress={accepts ? press : nothing}
      onPressIn={accepts ? props.onPressIn : undefined}
      onPressOut={accepts ? props.onPressOut : undefined}
      style={[styles.centred, arrangements[type.imagePosition], props.style]}
    >
      {type.hasImage && <ButtonImage {...props} full={full} animated={animated} opacity={opacity} />}
      {type.hasText && title ? (
        <Text
          numberOfLines={(props.numberOfLines ?? 2) || undefined}
          onTextLayout={props.onTextLayout}
          style={[styles.text, { opacity }, textLook(props), props.textStyle]}
        >
          {title}
        </Text>
      ) : null}
      {/* On phones, what is disabled leaves its touches to what lies beneath. */}
      {!isEnabled && <View onStartShouldSetResponder={yes} style={StyleSheet.absoluteFill} />}
    </QXTouchableOpacity>
  );
}

const nothing = () => {};
const yes = () => true;

const arrangements: Record<ButtonType['imagePosition'], ViewStyle> = {
  left: { flexDirection: 'row', backgroundColor: 'white' },
  right: { flexDirection: 'row-reverse', backgroundColor: 'white' },
  top: { flexDirection: 'column', backgroundColor: 'transparent' },
  none: { alignSelf: 'stretch', backgroundColor: 'white' },
};

/** Buttons are white in both themes. Only `TopImageButton` is transparent, so its text has to suit the page. */
const colorOn = ({ imagePosition }: ButtonType) =>
  imagePosition === 'top' && StyleLib.theme === 'dark' ? StyleLib.color.text.level1 : 'rgba(0,0,0,0.8)';

const textLook = ({ type, maxTextWidth = 2000, ...props }: ButtonProps & { type: ButtonType }) => ({
  color: (props.selected ? props.selectedColor : props.textColor) ?? colorOn(type),
  maxWidth: maxTextWidth,
  // Beside an image, a long text leaves it in view.
  flexShrink: type.imagePosition === 'left' || type.imagePosition === 'right' ? 1 : 0,
  marginTop: type.imagePosition === 'top' ? (props.textTop ?? 14) : 0,
  marginLeft: type.imagePosition === 'left' ? (props.textLeft ?? 14) : 0,
});

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
