import { QXFeaturePluginEventModule } from '@norvane/sdk/src/host/pageEventModules';
import { useHostEvent } from '@norvane/sdk/src/host/useHostEvent';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { messageKinds } from '@norvane/sdk/src/messages/messageKinds';
import { noticeUser } from '@norvane/sdk/src/session/signedInUser';
import { usePagesOfUser } from '@norvane/ui/src/plugin/usePagesOfUser';
import { CommonActions, StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { PageName } from '../shell/PageName';
import { useMessageNavigation } from '../shell/useMessageNavigation';

const TAG = 'MessageCenterEvent: data:';

const mainPages: string[] = [PageName.Main, PageName.MainDiscoverEntry];
/** The lists that the phone app can open. A device's list isn't one of them, as it needs more than a name. */
const lists: string[] = Object.values(messageKinds).map(({ page }) => page);

/**
 * Opens the pages that the phone app asks for, when it starts the message center and later. Render it after the stack
 * of pages, which has to be ready first.
 */
export function MessageCenterEventListener({ initialPage }: { initialPage?: string }): null {
  const navigation = useMessageNavigation();

  const open = useEffectEvent((page: string) => {
    if (mainPages.includes(page)) {
      if (navigation.canGoBack()) navigation.dispatch(StackActions.popToTop());
    } else if (lists.includes(page)) {
      // If the list is open already, it is opened again: the phone app asks for it because there are new messages.
      navigation.dispatch(state => {
        const at = state.routes.findIndex(({ name }) => name === page);
        const below = at < 0 ? state.routes : state.routes.slice(0, at);
        return CommonActions.reset({ ...state, index: below.length, routes: [...below, { name: page }] });
      });
    } else {
      QXLog.warn(TAG, 'no such page', page);
    }
  });

  useEffect(() => {
    if (initialPage) open(initialPage);
  }, [initialPage]);

  // The stack can only navigate once its own effects have run. The phone app's event may come earlier, so it is kept in
  // the state and handled after the next render.
  const [asked, setAsked] = useState<{ page: string }>();
  useEffect(() => {
    if (asked) open(asked.page);
  }, [asked]);

  useHostEvent(QXFeaturePluginEventModule, 'MessageCenterEvent', ({ page }, asItCame) => {
    QXLog.info(TAG, asItCame);
    if (page && typeof page === 'string') setAsked({ page });
  });

  // In a tab, the message center stays open when the user changes. The former user's lists must be closed then.
  useHostEvent(QXFeaturePluginEventModule, 'MessageCenterWillAppear', () => noticeUser());
  usePagesOfUser(() => open(PageName.Main));
  return null;
}
