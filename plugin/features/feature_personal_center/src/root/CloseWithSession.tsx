import { useHostEvent } from '@norvane/sdk/src/host/useHostEvent';
import { noticeUser } from '@norvane/sdk/src/session/signedInUser';
import { useSessionEnd } from '@norvane/sdk/src/session/useSessionEnd';
import { usePagesOfUser } from '@norvane/ui/src/plugin/usePagesOfUser';
import { CommonActions } from '@react-navigation/native';
import { pageEventSource } from '../shell/host/pageEventSource';
import { alertView } from '../shell/overlays/alertStore';
import type { RouteName } from '../shell/routes';
import { useProfileNavigation } from '../shell/useProfileNavigation';

/** When the user changes, closes all pages and dialogs, which still show the former one, and opens the first page anew. */
export function CloseWithSession({ first }: { first: RouteName }): null {
  const navigation = useProfileNavigation();
  // Another plug-in may have changed the user. Most pages would notice with their next request, but not all send one.
  useHostEvent(pageEventSource, 'QXProfilePluginViewWillAppearEvent', () => noticeUser());
  useSessionEnd(() => alertView.hide());
  usePagesOfUser(() =>
    // Only a whole state is taken as it is. Else the page gets the parameters again that the phone app opened it with,
    // which can be about the former user's appliance.
    navigation.dispatch(state => CommonActions.reset({ ...state, index: 0, routes: [{ name: first }] })),
  );
  return null;
}
