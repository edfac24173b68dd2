import { needed } from '@norvane/sdk/src/limits/limits';
import { noticeUser } from '@norvane/sdk/src/session/signedInUser';
import { useSessionEnd } from '@norvane/sdk/src/session/useSessionEnd';
import { CommonActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useTypedNavigation } from '../navigation/useTypedNavigation';

/**
 * Keeps what a former user saw from the next one: `close` is called when somebody else has signed in. While the plug-in
 * opens, or when nobody was signed in before, the pages are that user's already: they stay, and load anew. Use it beside
 * the stack of pages.
 */
export function usePagesOfUser(close: () => void): void {
  const navigation = useTypedNavigation();
  const isOpening = useRef(true);
  useEffect(() => {
    noticeUser(needed).then(() => {
      isOpening.current = false;
    });
  }, []);
  useSessionEnd(({ hadUser }) => {
    if (hadUser && !isOpening.current) close();
    else {
      navigation.dispatch(state => {
        // What a page above the first was opened with may be about somebody who was there before.
        const kept = state.routes.filter(({ params }, at) => at === 0 || !params);
        const routes = kept.map(({ name, params }) => ({ name, params }));
        return CommonActions.reset({ ...state, index: routes.length - 1, routes });
      });
    }
  });
}
