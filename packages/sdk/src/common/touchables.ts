/**
 * Plain touchable areas, for sign-in, where clicks aren't recorded, and for taps in quick succession. Elsewhere, take those
 * of the UI kit, which record clicks and ignore double taps.
 */
export {
  Pressable as SafePressable,
  TouchableOpacity as SafeTouchableOpacity,
  TouchableOpacity as SafeTouchableWithFeedback,
} from 'react-native';
