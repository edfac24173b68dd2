import type { ViewStyle } from 'react-native';
import { NavBarHeight } from '../screen/NavBarHeight';
import { UIHelper } from '../screen/UIHelper';
import { StyleLib } from '../style/StyleLib';

/** Of the pages that keep the colour in which the library began. */
export const demoBackground = StyleLib.color.system.background.component;

/** Fills the window below the bar. */
export const demoBody = (): ViewStyle => ({
  height: UIHelper.windowHeight - NavBarHeight,
  backgroundColor: demoBackground,
});
