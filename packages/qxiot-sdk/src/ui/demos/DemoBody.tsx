import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { NavBarHeight } from '../screen/NavBarHeight';
import { StyleLib } from '../style/StyleLib';

/** Read once, when the program starts. So these pages don't follow a change of theme. */
export const demoBackground = StyleLib.color.system.background.component;
export const demoTextColor = StyleLib.color.text.level1;

/** Fills the window below the bar. */
export function DemoBody({ children }: { children: ReactNode }) {
  const height = useWindowDimensions().height - NavBarHeight;
  return <View style={{ height, backgroundColor: demoBackground }}>{children}</View>;
}
