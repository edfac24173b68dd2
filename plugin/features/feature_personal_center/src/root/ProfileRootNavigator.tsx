import { CaptchaHosts } from '@norvane/sdk/src/captcha/CaptchaHosts';
import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { useSessionEnd } from '@norvane/sdk/src/session/useSessionEnd';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { CorvLoading } from '@norvane/ui/src/feedback/CorvLoading';
import { CorvToast } from '@norvane/ui/src/feedback/CorvToast';
import { SafeSides } from '@norvane/ui/src/page/SafeSides';
import { PluginNavigator } from '@norvane/ui/src/plugin/PluginNavigator';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import { useEffect } from 'react';
import { goBackOrClose } from '../shell/goBackOrClose';
import { AlertView } from '../shell/overlays/AlertView';
import { ProfileToast } from '../shell/overlays/ProfileToast';
import { TestModeLanguageMenu } from '../shell/overlays/TestModeLanguageMenu';
import type { ProfileRoutes, RouteName } from '../shell/routes';
import { localizationStrings } from '../shell/strings/localizationStrings';
import { ThemeStore, useColors } from '../shell/theme/ThemeStore';
import { findDebugRights } from '../shell/user/findDebugRights';
import { CloseWithSession } from './CloseWithSession';
import { ProfileHeader } from './ProfileHeader';
import { pages } from './pages';
import { titles } from './titles';
import { updateTabbar } from './updateTabbar';
import { useChangeLog } from './useChangeLog';

/** The page that the phone app opens the plug-in with, and that page's parameters. */
export interface Deeplink {
  name?: string;
  data?: object;
}

/** The pages that the phone app can open with parameters. */
const takesData: string[] = [
  'QXWarranty',
  'QXDeviceShareDetail',
  'QXFirewareUpdateDetail',
] satisfies RouteName[];

const isRoute = (name = ''): name is RouteName => Object.hasOwn(pages, name);

/** The stack of pages, with the overlays that all of them share. */
export function ProfileRootNavigator({ name, data }: Deeplink) {
  UISDKInit();
  useThemeOfPhone();
  useChangeLog();
  useEffect(findDebugRights, []);
  useSessionEnd(findDebugRights);
  const { pageBackgroundColor } = useColors();
  const first = isRoute(name) ? name : 'QXProfile';
  return (
    <PluginNavigator<ProfileRoutes>
      pages={pages}
      first={first}
      // React Navigation would mix initial parameters into those of every later page of that name.
      initialParams={takesData.includes(first) ? { [first]: data } : undefined}
      options={options}
      excludePages={nestedStacks}
      onPressBack={goBackOrClose}
      // All other pages have frames of their own, whose backgrounds reach the edges.
      screenLayout={({ options, children }) =>
        options.headerShown ? <SafeSides>{children}</SafeSides> : children
      }
      screenListeners={{ state: ({ data: { state } }) => updateTabbar(state.routes) }}
      screenOptions={{
        header: ProfileHeader,
        contentStyle: { backgroundColor: pageBackgroundColor },
      }}
    >
      <CloseWithSession first={first} />
      <CorvLoading />
      <CorvToast />
      <Captchas />
      <AlertView />
      <TestModeLanguageMenu />
      <ProfileToast />
    </PluginNavigator>
  );
}

const headers = Object.fromEntries(
  Object.entries(titles).map(([route, title]) => [route, { headerShown: title !== undefined, title }]),
);

/** With iOS 26, a drag that closes a card would also lead back. */
const withCards = { fullScreenGestureEnabled: false };
const options = {
  ...headers,
  QXDeviceShare: { ...headers.QXDeviceShare, ...withCards },
  QXDeviceShareDetail: { ...headers.QXDeviceShareDetail, ...withCards },
};

/** Statistics count the pages inside these, not the pages that hold the stacks. */
const nestedStacks: RouteName[] = [
  'UIAuthNavigationPage',
  'UIBindEmailNavigationPage',
  'UIBindMobileNavigationPage',
];

/** The personal center's own look follows that of the phone app. */
function useThemeOfPhone(): void {
  const isDarkMode = useDarkModeStore(store => store.isDarkMode);
  useEffect(() => ThemeStore.getState().setTheme(isDarkMode), [isDarkMode]);
}

function Captchas() {
  const { please_verify, network_error, u_cancel } = useTexts(localizationStrings);
  return (
    <CaptchaHosts
      title={please_verify}
      errorText={network_error}
      cancelButton={u_cancel}
      colors={useColors()}
    />
  );
}
