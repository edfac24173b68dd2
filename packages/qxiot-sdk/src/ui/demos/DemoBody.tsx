import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { NavBarHeight } from '../screen/NavBarHeight';
import { StyleLib } from '../style/StyleLib';

/** Of the pages that keep the colour in which the library began. */
export const demoBackground = StyleLib.color.system.background.component;

/** Fills the window below the bar. */
export function DemoBody({ children }: { children: ReactNode }) {
  const height = useWindowDimensions().height - NavBarHeight;
  return <View style={{ height, backgroundColor: demoBackground }}>{children}</View>;
}
