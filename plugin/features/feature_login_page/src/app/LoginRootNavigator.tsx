import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { QXNativeStackNavigator } from '@norvane/ui/src/navigation/QXNativeStackNavigator';
import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { LAFSModal, LGFSModal } from '../startup/CaptchaModals';
import { useAppInit } from '../startup/useAppInit';
import { LoginLoadingOverlay } from './LoginLoadingOverlay';
import { LoginToastView } from './LoginToastView';
import { type LoginRoutes, PageName } from './PageName';
import { routers } from './routers';
import { useBackKey } from './useBackKey';

const pages = Object.entries(routers).map(([name, component]) => ({ name, component }));

/** The pages, under what every page can show over itself. */
export function LoginRootNavigator() {
  useAppInit();
  const navigation = useNavigationContainerRef<LoginRoutes>();
  useBackKey(navigation);
  const isDarkMode = useDarkModeStore(store => store.isDarkMode);
  return (
    <NavigationContainer ref={navigation} theme={isDarkMode ? DarkTheme : DefaultTheme}>
      <QXNativeStackNavigator
        routers={pages}
        initialRouteName={PageName.Login}
        screenOptions={{ headerShown: false, headerTitle: '', animation: 'slide_from_right' }}
      />
      <LoginLoadingOverlay />
      <LoginToastView />
      <LAFSModal />
      <LGFSModal />
    </NavigationContainer>
  );
}
