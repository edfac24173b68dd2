import { useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, useAnimatedValue, type ViewStyle } from 'react-native';

const knob = 20;
const room = 2;
const track = { width: 44, height: knob + 2 * room };

/** The pill in which the knob slides. */
export const switchTrack: ViewStyle = { ...track, borderRadius: track.height / 2 };

interface SwitchKnobProps {
  isAtRight: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SwitchKnob({ isAtRight, style }: SwitchKnobProps) {
  const toValue = isAtRight ? track.width - knob - room : room;
  // The knob starts in its place. It only slides when the value changes later.
  const offset = useAnimatedValue(toValue);
  useEffect(() => {
    Animated.timing(offset, { toValue, duration: 300, useNativeDriver: true }).start();
  }, [offset, toValue]);
  return <Animated.View style={[styles.knob, { transform: [{ translateX: offset }] }, style]} />;
}

const styles = StyleSheet.create({
  knob: { width: knob, height: knob, borderRadius: knob / 2, marginTop: room },
});
