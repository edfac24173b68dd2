import type { ViewStyle } from 'react-native';
import { UIHelper } from '../screen/UIHelper';

/** Of a layer that covers the screen, however small the view is that draws it. */
export const screenSize = (width = UIHelper.screenWidth, height = UIHelper.screenHeight): ViewStyle => ({
  right: 'auto',
  bottom: 'auto',
  width,
  height,
});
