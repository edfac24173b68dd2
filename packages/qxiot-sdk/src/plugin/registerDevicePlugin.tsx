import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { CorvLoading } from '@norvane/ui/src/feedback/CorvLoading';
import { CorvToast } from '@norvane/ui/src/feedback/CorvToast';
import { type TypedNavigation, useTypedNavigation } from '@norvane/ui/src/navigation/useTypedNavigation';
import { goBackOrLeave } from '@norvane/ui/src/plugin/goBackOrLeave';
import { PluginNavigator } from '@norvane/ui/src/plugin/PluginNavigator';
import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { registerPlugin } from '@norvane/ui/src/plugin/registerPlugin';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import { type ComponentType, useMemo } from 'react';
import { pageMembers } from '../device/pageMembers';
import { ConfigLoader } from '../ui/ConfigLoader';
import { StyleLib } from '../ui/style/StyleLib';
import { useVisit } from './useDevice';

/** With the names of all pages, `DevicePageProps<'Home' | 'Settings'>`, the compiler refuses others. */
export interface DevicePageProps<Name extends string = string> {
  /** Opens other pages by name. On the first page, `goBack` closes the plug-in. */
  navigation: Omit<TypedNavigation, 'navigate'> & { navigate(name: Name, parameters?: object): void };
  /** Has the parameters that the page was opened with: `navigation.navigate('Timer', { id: 7 })`. */
  route: { params?: object };
}

/**
 * Registers the plug-in of a device under the name by which the phone app starts it. It opens with the first of the
 * pages. All pages follow the phone app's language and appearance.
 */
export function registerDevicePlugin<Name extends string>(
  name: string,
  pages: Record<Name, ComponentType<DevicePageProps<Name>>>,
) {
  ConfigLoader.setLangChecker(() => useLanguageStore.getState().language);
  const followingPages = Object.fromEntries(
    Object.entries<ComponentType<DevicePageProps>>(pages).map(([page, Page]) => [page, following(Page)]),
  );
  registerPlugin(name, ({ colorMode }: { colorMode?: string }) => (
    <PluginProviders colorMode={colorMode}>
      <DevicePlugin pages={followingPages} />
    </PluginProviders>
  ));
}

function DevicePlugin({ pages }: { pages: Record<string, ReturnType<typeof following>> }) {
  UISDKInit();
  useVisit();
  const isDark = useDarkModeStore(store => store.isDarkMode);
  StyleLib.setTheme(isDark ? 'dark' : 'light');
  const names = Object.keys(pages);
  const [first = ''] = names;
  return (
    <PluginNavigator
      pages={pages}
      first={first}
      onPressBack={stack => goBackOrLeave(stack, pageMembers.closeCurrentPage)}
      // With iOS 26, a drag that moves a slider would also lead back.
      screenOptions={{ headerShown: false, fullScreenGestureEnabled: false }}
      // Makers report usage themselves, through `DevicePluginHostFacade`.
      excludePages={names}
      recordPluginEvent={false}
    >
      <CorvLoading />
      <CorvToast />
    </PluginNavigator>
  );
}

/** Renders a page again when language or appearance change: components read both only while they render. */
const following = (Page: ComponentType<DevicePageProps>) =>
  function DevicePage({ route }: Pick<DevicePageProps, 'route'>) {
    useDarkModeStore(store => store.isDarkMode);
    useLanguageStore(store => store.language);
    const stack = useTypedNavigation();
    const navigation = useMemo(
      () => ({ ...stack, goBack: () => goBackOrLeave(stack, pageMembers.closeCurrentPage) }),
      [stack],
    );
    return <Page navigation={navigation} route={route} />;
  };
