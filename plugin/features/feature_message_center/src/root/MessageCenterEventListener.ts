import { QXFeaturePluginEventModule } from '@norvane/sdk/src/host/pageEventModules';
import { useHostEvent } from '@norvane/sdk/src/host/useHostEvent';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { noticeUser } from '@norvane/sdk/src/session/signedInUser';
import { useSessionEnd } from '@norvane/sdk/src/session/useSessionEnd';
import { CommonActions, StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { PageName } from '../shell/PageName';
import { useMessageNavigation } from '../shell/useMessageNavigation';

const TAG = 'MessageCenterEvent: data:';

const mainPages: string[] = [PageName.Main, PageName.MainDiscoverEntry];
/** The messages of a device can't be asked for by name alone. */
const lists: string[] = [PageName.PromotionMessage, PageName.SystemMessage, PageName.ShareMessage];

/**
 * Opens the pages that the phone app names: one when it starts the message center, others later. It stands after the
 * stack, which is therefore ready whenever a page is asked for.
 */
export function MessageCenterEventListener({ initialPage }: { initialPage?: string }): null {
  const navigation = useMessageNavigation();

  const open = useEffectEvent((page: string) => {
    if (mainPages.includes(page)) {
      if (navigation.canGoBack()) navigation.dispatch(StackActions.popToTop());
    } else if (lists.includes(page)) {
      // A list that is open already opens anew: the phone app asks for it because something has come.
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

  // The stack takes orders only after its effects have run, and the phone app can be quicker: a render waits for them.
  const [asked, setAsked] = useState<{ page: string }>();
  useEffect(() => {
    if (asked) open(asked.page);
  }, [asked]);

  useHostEvent(QXFeaturePluginEventModule, 'MessageCenterEvent', payload => {
    QXLog.info(TAG, payload);
    const { page } = payload;
    if (page && typeof page === 'string') setAsked({ page });
  });

  // The message center of a tab outlives its user, whose lists may be open.
  useHostEvent(QXFeaturePluginEventModule, 'MessageCenterWillAppear', noticeUser);
  useSessionEnd(() => open(PageName.Main));
  return null;
}
