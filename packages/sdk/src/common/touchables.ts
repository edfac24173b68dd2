/** Plain touchable areas. The UI kit's own also record clicks and ignore double taps. */
export {
  Pressable as SafePressable,
  TouchableOpacity as SafeTouchableOpacity,
  TouchableOpacity as SafeTouchableWithFeedback,
} from 'react-native';
