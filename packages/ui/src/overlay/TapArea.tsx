import { useContext } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { useHandlePress } from '../touchables/useHandlePress';
import { ModalOpenedContext } from './modalBase';

interface TapAreaProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The area beside an overlay, where a tap closes it. Screen readers skip it: they have the overlay's buttons and the
 * back gesture. A double tap that opened the overlay doesn't close it again with its second tap, even if a slow phone
 * reports that late.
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
