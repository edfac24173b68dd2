import { CaptchaHosts } from '@norvane/sdk/src/captcha/CaptchaHosts';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { RenderLater } from '@norvane/ui/src/page/RenderLater';
import { PluginNavigator } from '@norvane/ui/src/plugin/PluginNavigator';
import { useNavigationContainerRef } from '@react-navigation/native';
import { type LoginRoutes, PageName } from '../shell/PageName';
import { localizationStrings } from '../shell/strings/localizationStrings';
import { useThemeStore } from '../shell/theme/useThemeStore';
import { LoginLoadingOverlay } from './LoginLoadingOverlay';
import { LoginToastView } from './LoginToastView';
import { routers } from './routers';
import { useAppInit } from './useAppInit';
import { useBackKeyNavigation } from './useBackKeyNavigation';
import { usePreparations } from './usePreparations';

/** The stack of pages, with the overlays that all of them share. */
export function LoginRootNavigator() {
  const navigation = useNavigationContainerRef<LoginRoutes>();
  useBackKeyNavigation(navigation);
  return (
    <PluginNavigator
      pages={routers}
      first={PageName.Login}
      navigation={navigation}
      screenOptions={{ headerShown: false }}
    >
      <LoginLoadingOverlay />
      <LoginToastView />
      <RenderLater>
        <StartUp />
        <Captchas />
      </RenderLater>
    </PluginNavigator>
  );
}

/** Its own component, so that the state of start-up doesn't re-render the navigator. */
function StartUp() {
  useAppInit();
  usePreparations();
  return null;
}

function Captchas() {
  const { please_verify, afs_error, cancel } = useTexts(localizationStrings);
  const colors = useThemeStore(store => store.theme.colors);
  return <CaptchaHosts title={please_verify} errorText={afs_error} cancelButton={cancel} colors={colors} />;
}
