import { useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, useAnimatedValue, type ViewStyle } from 'react-native';

const knob = 20;
const room = 2;
const track = { width: 44, height: knob + 2 * room };

/** The pill in which the knob slides. */
export const switchTrack: ViewStyle = { ...track, borderRadius: track.height / 2 };

interface SwitchKnobProps {
  isAtRight: boolean;
  /**
   * True lets the knob slide in from the edge at first. Otherwise it starts in its place and only slides when the value
   * changes.
   */
  slidesIn?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SwitchKnob({ isAtRight, slidesIn = false, style }: SwitchKnobProps) {
  const toValue = isAtRight ? track.width - knob - room : room;
  const offset = useAnimatedValue(slidesIn ? 0 : toValue);
  useEffect(() => {
    Animated.timing(offset, { toValue, duration: 300, useNativeDriver: true }).start();
  }, [offset, toValue]);
  return <Animated.View style={[styles.knob, { transform: [{ translateX: offset }] }, style]} />;
}

const styles = StyleSheet.create({
  knob: { width: knob, height: knob, borderRadius: knob / 2, marginTop: room },
});
