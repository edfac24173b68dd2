import { useWindowDimensions, type ViewStyle } from 'react-native';
import { UIHelper } from '../screen/UIHelper';

/** Of a layer that covers the screen, however small the view is that draws it, and however the phone is turned. */
export function useScreenCover(): ViewStyle & { width: number; height: number } {
  // Draws again when the screen changes.
  useWindowDimensions();
  return { right: 'auto', bottom: 'auto', width: UIHelper.screenWidth, height: UIHelper.screenHeight };
}
