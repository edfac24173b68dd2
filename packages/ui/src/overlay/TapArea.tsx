import { useContext } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { useHandlePress } from '../touchables/useHandlePress';
import { ModalOpenedContext } from './modalBase';

interface TapAreaProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The space beside an overlay. Only fingers use it: a screen reader has the overlay's buttons and the back gesture. The
 * second tap of a double tap, which opened the overlay, doesn't close it again, however late a slow phone reports it.
 */
export function TapArea({ onPress, style }: TapAreaProps) {
  const isOpened = useContext(ModalOpenedContext);
  const press = useHandlePress(undefined, () => onPress(), true);
  return (
    <Pressable
      aria-hidden
      accessible={false}
      tabIndex={-1}
      onPress={isOpened ? press : undefined}
      style={style}
    />
  );
}
