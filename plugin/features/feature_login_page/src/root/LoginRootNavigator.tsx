import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { QXNativeStackNavigator } from '@norvane/ui/src/navigation/QXNativeStackNavigator';
import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import type { ComponentType } from 'react';
import { type LoginRoutes, PageName } from '../shell/PageName';
import { useLoginAppStore } from '../shell/useLoginAppStore';
import { LAFSModal, LGFSModal } from './CaptchaModals';
import { LoginLoadingOverlay } from './LoginLoadingOverlay';
import { LoginToastView } from './LoginToastView';
import { routers } from './routers';
import { useAppInit } from './useAppInit';
import { useBackKey } from './useBackKey';

/** Pages read their texts while they draw: a new language draws them anew. */
const redrawnByLanguage = (Page: ComponentType) =>
  function LocalizedPage() {
    useLoginAppStore(store => store.language);
    return <Page />;
  };

const pages = Object.entries(routers).map(([name, Page]) => ({ name, component: redrawnByLanguage(Page) }));

/** Stands beside the pages: what start-up finds out draws only those that show it. */
function StartUp() {
  useAppInit();
  return null;
}

/** The pages, under what every page can show over itself. */
export function LoginRootNavigator() {
  const navigation = useNavigationContainerRef<LoginRoutes>();
  useBackKey(navigation);
  const isDarkMode = useDarkModeStore(store => store.isDarkMode);
  const isRTL = useLanguageStore(isRTLLanguage);
  return (
    <NavigationContainer ref={navigation} theme={isDarkMode ? DarkTheme : DefaultTheme}>
      <QXNativeStackNavigator
        routers={pages}
        initialRouteName={PageName.Login}
        screenOptions={{ headerShown: false, animation: isRTL ? 'slide_from_left' : 'slide_from_right' }}
      />
      <StartUp />
      <LoginLoadingOverlay />
      <LoginToastView />
      <LAFSModal />
      <LGFSModal />
    </NavigationContainer>
  );
}
