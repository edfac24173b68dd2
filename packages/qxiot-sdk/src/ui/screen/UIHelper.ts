import { Dimensions, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** Sizes as they are at each read, and layouts for either reading direction. */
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
    /** A margin at the start of the line, or at its end. */
    margin: (isRTL: boolean, value: number, isLeading: boolean): ViewStyle =>
      isRTL === isLeading ? { marginLeft: 0, marginRight: value } : { marginLeft: value, marginRight: 0 },
  },
};
