import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRefWithCurrent,
  type ParamListBase,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, type ReactNode, useContext } from 'react';
import {
  QXNativeStackNavigator,
  type QXNativeStackNavigatorProps,
} from '../navigation/QXNativeStackNavigator';
import { CoveredWhileBusy } from '../overlay/CoveredWhileBusy';
import { InsidePage, PageBoundary } from './PageBoundary';
import type { Pages } from './routes';

interface Props<Routes extends ParamListBase>
  extends Pick<
    QXNativeStackNavigatorProps,
    | 'excludePages'
    | 'onPressBack'
    | 'recordPluginEvent'
    | 'screenLayout'
    | 'screenListeners'
    | 'screenOptions'
  > {
  pages: Pages<Routes>;
  first: keyof Routes & string;
  /** The parameters of pages that are opened without any. */
  initialParams?: Partial<Routes>;
  /** Options of single pages, such as their titles. */
  options?: Partial<Record<keyof Routes, NativeStackNavigationOptions>>;
  navigation?: NavigationContainerRefWithCurrent<Routes>;
  /** Shown above all pages. */
  children?: ReactNode;
}

/** Shows the pages of a plug-in, in the phone app's appearance and direction. */
export function PluginNavigator<Routes extends ParamListBase>({
  pages,
  first,
  initialParams,
  options,
  navigation,
  screenLayout = ({ children }) => children,
  screenOptions,
  children,
  ...stack
}: Props<Routes>) {
  const isDarkMode = useDarkModeStore(store => store.isDarkMode);
  const isRTL = useLanguageStore(isRTLLanguage);
  // The page that holds a stack fails as a whole: only from there does a way back lead out of the stack.
  const isInsidePage = useContext(InsidePage);
  // iPhones mirror the animation themselves, together with the swipe that leads back.
  const animation = isRTL && !isIOS() ? 'slide_from_left' : 'slide_from_right';
  return (
    <NavigationContainer
      ref={navigation}
      theme={isDarkMode ? DarkTheme : DefaultTheme}
      direction={isRTL ? 'rtl' : 'ltr'}
    >
      <CoveredWhileBusy>
        <QXNativeStackNavigator
          {...stack}
          initialRouteName={first}
          routers={Object.entries(pages as Record<string, ComponentType>).map(([name, component]) => ({
            name,
            component,
            options: options?.[name],
            initialParams: initialParams?.[name],
          }))}
          screenLayout={screen =>
            isInsidePage ? (
              screenLayout(screen)
            ) : (
              <PageBoundary name={screen.route.name} hasHeader={screen.options.headerShown}>
                {screenLayout(screen)}
              </PageBoundary>
            )
          }
          screenOptions={screen => ({
            animation,
            ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
          })}
        />
      </CoveredWhileBusy>
      {children}
    </NavigationContainer>
  );
}
