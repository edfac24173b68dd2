import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { memo } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { QXTouchableOpacity } from '../touchables/QXTouchableOpacity';
import { choiceKinds } from './choiceKinds';
import { SwitchKnob, switchTrack } from './SwitchKnob';

export enum SwitchColor {
  Blue = 'blue',
  Green = 'green',
}

export interface ValueChangeCallback {
  onValueChange: (value: boolean) => void;
  /** Without one, that of all switches is recorded; null records none. */
  clickEvent?: ClickEvent | null;
}

export interface SwitchProps {
  value?: boolean;
  /** Called when the user turns the switch. The switch only moves when the caller passes the new value. */
  onValueChange?: ValueChangeCallback;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onColor?: ColorValue;
  offColor?: ColorValue;
  onCircleColor?: ColorValue;
  offCircleColor?: ColorValue;
  accessibilityLabel?: string;
  accessibilityProps?: TouchableOpacityProps;
}

export const QXSwitch = memo(function QXSwitch({
  value = false,
  disabled = false,
  onValueChange,
  ...props
}: SwitchProps) {
  const { Accents, Fills, Grays } = useUIThemeStore(state => state.theme.colors);
  const isRTL = useLanguageStore(isRTLLanguage);
  const trackColor = value ? (props.onColor ?? Accents.Blue) : (props.offColor ?? Fills.Primary);
  const knobColor = (value ? props.onCircleColor : props.offCircleColor) ?? Grays.White;
  return (
    <View style={props.style}>
      <QXTouchableOpacity
        style={[switchTrack, { backgroundColor: trackColor }, disabled && styles.disabled]}
        disabled={disabled}
        activeOpacity={0.8}
        onPress={() => onValueChange?.onValueChange(!value)}
        clickEvent={choiceKinds.switch.clickEvent(onValueChange?.clickEvent)}
        accessibilityRole="switch"
        accessibilityState={{ checked: value, disabled }}
        accessibilityLabel={props.accessibilityLabel}
        {...props.accessibilityProps}
      >
        <SwitchKnob slidesIn isAtRight={value !== isRTL} style={{ backgroundColor: knobColor }} />
      </QXTouchableOpacity>
    </View>
  );
});

export const BlueSwitch = QXSwitch;

export function GreenSwitch(props: SwitchProps) {
  const { Accents } = useUIThemeStore(state => state.theme.colors);
  return <QXSwitch {...props} onColor={props.onColor ?? Accents.Green} />;
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
});
