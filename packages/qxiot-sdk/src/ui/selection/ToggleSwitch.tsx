/*
 * Draws a switch whose position comes from `isOn` alone. A tap only reports the opposite value, so
 * an owner that ignores it leaves the switch where it was. Track colour and knob side are both
 * derived from `isOn` at each drawing.
 */
import { SwitchKnob, switchTrack } from '@norvane/ui/src/controls/SwitchKnob';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigLoader } from '../ConfigLoader';
import { StyleLib } from '../style/StyleLib';

interface ToggleSwitchProps {
  isOn?: boolean;
  /** Called with the value that the user wants. The switch moves when the owner passes it as `isOn`. */
  onToggle?: (isOn: boolean) => void;
  /** Used as the test id. */
  funcId?: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  trackStyle?: StyleProp<ViewStyle>;
  ballStyle?: StyleProp<ViewStyle>;
}

/**
 * The knob is at the right if exactly one of "on" and "right-to-left" holds. So "on" is right in
 * English and left in Hebrew, and "off" is the reverse.
 */
export function ToggleSwitch({
  isOn = false,
  onToggle,
  funcId,
  disabled = false,
  ...props
}: ToggleSwitchProps) {
  const { system, component } = StyleLib.color;
  const testID = funcId || `time_key_${Date.now()}`;
  // Applied before `trackStyle`, so a background given there hides the difference between on and
  // off.
  const backgroundColor = isOn ? system.basic.highlight : component.level1;
  return (
    <View testID={testID} {...ConfigLoader.getAccessibilityLabel(testID)} style={props.style}>
      <QXTouchableOpacity
        accessibilityRole="switch"
        accessibilityState={{ checked: isOn, disabled }}
        accessibilityLabel={props.accessibilityLabel}
        disabled={disabled}
        activeOpacity={0.8}
        debounceClick={false}
        onPress={() => onToggle?.(!isOn)}
        style={[switchTrack, { backgroundColor }, props.trackStyle]}
      >
        <SwitchKnob isAtRight={isOn !== ConfigLoader.isRTL} style={[styles.knob, props.ballStyle]} />
      </QXTouchableOpacity>
    </View>
  );
}

/**
 * White in both themes unless `ballStyle` sets another colour.
 */
const styles = StyleSheet.create({ knob: { backgroundColor: 'white' } });
