/** Touchable areas that do nothing but react. The UI kit's own also count clicks and drop double taps. */
export {
  Pressable as SafePressable,
  TouchableOpacity as SafeTouchableOpacity,
  TouchableOpacity as SafeTouchableWithFeedback,
} from 'react-native';
