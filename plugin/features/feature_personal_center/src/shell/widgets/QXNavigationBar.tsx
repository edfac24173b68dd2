/*
 * Sets up the UI kit's navigation bar with the theme's colours, the way back and an optional
 * button at the end. Where test mode is supported, a press on the title opens its menu; elsewhere
 * the title gets no press handler.
 */
import { isTestModeSupport } from '@norvane/sdk/src/environment/isTestModeSupport';
import { NavigationBarType, type NavigationExtraButton } from '@norvane/ui/src/page/barProps';
import { NavigationBar } from '@norvane/ui/src/page/NavigationBar';
import { Animated } from 'react-native';
import { goBackOrClose } from '../goBackOrClose';
import { testModeMenu } from '../overlays/testModeMenu';
import { useColors } from '../theme/ThemeStore';
import { useProfileNavigation } from '../useProfileNavigation';

interface Props {
  title: string;
  /** At the end of the bar. */
  action?: NavigationExtraButton;
}

/**
 * The bar takes an animated opacity, but here the title is fully visible all the time. One value
 * serves all these bars, so don't animate it: every title would change with it.
 */
const opaque = new Animated.Value(1);

/** The bar of the pages whose title stands nowhere else. */
export function QXNavigationBar({ title, action }: Props) {
  const { pageBackgroundColor, pageMainTextColor } = useColors();
  const navigation = useProfileNavigation();
  return (
    <NavigationBar
      type={NavigationBarType.Standard}
      title={title}
      titleOpacity={opaque}
      titleRepeated={false}
      titleNumberOfLines={3}
      navigationBarStyle={{ backgroundColor: pageBackgroundColor }}
      navigationTitleStyle={{ color: pageMainTextColor }}
      onPressBack={{ onPress: () => goBackOrClose(navigation) }}
      onPressTitle={isTestModeSupport() ? { onPress: testModeMenu.show } : undefined}
      firstExtraButton={action}
    />
  );
}
