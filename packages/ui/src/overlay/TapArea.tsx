import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface TapAreaProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The space beside an overlay. Only fingers use it: a screen reader has the overlay's buttons and the back gesture. */
export function TapArea({ onPress, style }: TapAreaProps) {
  return <Pressable aria-hidden accessible={false} tabIndex={-1} onPress={() => onPress()} style={style} />;
}
