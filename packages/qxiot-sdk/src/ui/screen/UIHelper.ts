import { Dimensions, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The current sizes of window and screen, and styles for both reading directions. */
export const UIHelper = {
  get windowWidth() {
    return Dimensions.get('window').width;
  },
  get windowHeight() {
    return Dimensions.get('window').height;
  },
  get screenWidth() {
    return Dimensions.get('screen').width;
  },
  get screenHeight() {
    return Dimensions.get('screen').height;
  },
  iphoneSafeareaBottom: initialWindowMetrics?.insets.bottom ?? 0,
  RTL: {
    rowFlexDirection: (isRTL: boolean): ViewStyle['flexDirection'] => (isRTL ? 'row-reverse' : 'row'),
    /** A margin at the end of the line, or at its start if `isLeading` is true. */
    margin: (isRTL: boolean, value: number, isLeading: boolean): ViewStyle =>
      isRTL === isLeading ? { marginLeft: 0, marginRight: value } : { marginLeft: value, marginRight: 0 },
  },
};
