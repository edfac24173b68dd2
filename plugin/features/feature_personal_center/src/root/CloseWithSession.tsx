import { useHostEvent } from '@norvane/sdk/src/host/useHostEvent';
import { noticeUser } from '@norvane/sdk/src/session/signedInUser';
import { useSessionEnd } from '@norvane/sdk/src/session/useSessionEnd';
import { CommonActions } from '@react-navigation/native';
import { pageEventSource } from '../shell/host/pageEventSource';
import { alertView } from '../shell/overlays/alertView';
import type { RouteName } from '../shell/routes';
import { useProfileNavigation } from '../shell/useProfileNavigation';

/** Pages and questions hold what they know of their user. They close with the session, and the first page begins anew. */
export function CloseWithSession({ first }: { first: RouteName }): null {
  const navigation = useProfileNavigation();
  // Somebody else can have signed in while another plug-in was in front, and not every page asks for something then.
  useHostEvent(pageEventSource, 'QXProfilePluginViewWillAppearEvent', noticeUser);
  useSessionEnd(() => {
    alertView.hide();
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: first }] }));
  });
  return null;
}
