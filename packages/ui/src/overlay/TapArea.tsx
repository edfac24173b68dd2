import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { useHandlePress } from '../touchables/useHandlePress';

interface TapAreaProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The space beside an overlay. Only fingers use it: a screen reader has the overlay's buttons and the back gesture. The
 * second tap of a double tap, which opened the overlay, doesn't close it again.
 */
export function TapArea({ onPress, style }: TapAreaProps) {
  const press = useHandlePress(undefined, () => onPress(), true);
  return <Pressable aria-hidden accessible={false} tabIndex={-1} onPress={press} style={style} />;
}
