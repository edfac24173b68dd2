/*
 * Draws a ring, marked when selected, with an optional label that belongs to the same touch area.
 * It keeps no state: a tap hands `value` to the owner, who also has to clear the other boxes of a
 * group.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { StyleLib } from '../style/StyleLib';

/**
 * The value can be of any type, since it is neither compared nor shown here, only handed back.
 */
interface RadioBoxProps<Value> {
  value: Value;
  /** A tap doesn't change it: the owner does, in `onPress`. */
  selected?: boolean;
  onPress?: (value: Value) => void;
  disabled?: boolean;
  /**
   * Both the visible text and the name for screen readers.
   */
  label?: string;
  outerCircleStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after `outerCircleStyle`, so it wins while the box is selected.
   */
  selectedOuterCircleStyle?: StyleProp<ViewStyle>;
  innerCircleStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export function RadioBox<Value>({
  value,
  selected = false,
  onPress,
  disabled = false,
  label,
  ...props
}: RadioBoxProps<Value>) {
  return (
    <QXTouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: selected, disabled }}
      accessibilityLabel={label}
      disabled={disabled}
      debounceClick={false}
      onPress={() => onPress?.(value)}
      style={styles.row}
    >
      <View style={[styles.ring, props.outerCircleStyle, selected && props.selectedOuterCircleStyle]}>
        {selected && <View style={[styles.mark, props.innerCircleStyle]} />}
      </View>
      {label ? (
        <Text style={[styles.label, { color: StyleLib.color.text.level1 }, props.labelStyle]}>{label}</Text>
      ) : null}
    </QXTouchableOpacity>
  );
}

const blue = '#3777F7';

/**
 * The radius is half of the ring's 20, so a ring of another size needs another radius. Inside the
 * border, the mark has (20 - 2 - 10) / 2 = 4 points free on each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ring: {
    width: 20,
    height: 20,
    marginRight: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: blue,
  },
  mark: { width: 10, height: 10, backgroundColor: blue },
  label: { flexShrink: 1, fontSize: 16 },
});
