import { QXPluginStateSyncTurboModule } from '@norvane/sdk/src/host/QXPluginStateSyncTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { CorvToast } from '@norvane/ui/src/feedback/CorvToast';
import type { BackHandler } from '@norvane/ui/src/navigation/useCollapsibleHeaderContainerStore';
import { goBackOrLeave } from '@norvane/ui/src/plugin/goBackOrLeave';
import { PluginNavigator } from '@norvane/ui/src/plugin/PluginNavigator';
import { leaveMessageCenter } from '../shell/leaveMessageCenter';
import { PageName } from '../shell/PageName';
import { MessageCenterEventListener } from './MessageCenterEventListener';
import { routers } from './routers';
import { useAppInit } from './useAppInit';

interface Props {
  /**
   * True when the message center is in a tab of the phone app. The app's tab bar is then only visible below the first
   * page.
   */
  isEmbedded: boolean;
  initialPage?: string;
}

export function MessageRootNavigator({ isEmbedded, initialPage }: Props) {
  useAppInit();
  return (
    <PluginNavigator
      pages={routers}
      first={isEmbedded ? PageName.MainDiscoverEntry : PageName.Main}
      // A tab has a back button of its own.
      onPressBack={isEmbedded ? undefined : goBack}
      screenOptions={{ headerShown: false }}
      screenListeners={
        isEmbedded ? { state: ({ data }) => showTabbar(data.state.routes.length === 1) } : undefined
      }
    >
      <MessageCenterEventListener initialPage={initialPage} />
      <CorvToast />
    </PluginNavigator>
  );
}

const goBack: BackHandler = stack => goBackOrLeave(stack, leaveMessageCenter);

const showTabbar = (isShown: boolean) =>
  tellHost(() =>
    isShown ? QXPluginStateSyncTurboModule?.showTabbar() : QXPluginStateSyncTurboModule?.hideTabbar(),
  );
