import { useLayoutEffect } from 'react';
import { forgetUser, initMainPageInfo } from '../country/initMainPageInfo';
import { useThirdPartyLoginStore } from '../pages/login/useThirdPartyLoginStore';

/** The roots that are mounted now: the next one can come before the last one has gone. */
let mounted = 0;
/** Nobody has seen the page since it was begun anew. */
let isFresh = true;

/** Asks what the first page depends on. The phone app also calls this when it only gives the open page other properties. */
export function prepareStart(): void {
  if (mounted === 0) beginAnew();
  initMainPageInfo();
}

/** The phone app can keep the program, and with it all stores, when it closes the plug-in. */
export function useNewStart(): void {
  useLayoutEffect(() => {
    mounted += 1;
    if (!isFresh) {
      beginAnew();
      initMainPageInfo();
    }
    isFresh = false;
    return () => {
      mounted -= 1;
    };
  }, []);
}

function beginAnew(): void {
  if (isFresh) return;
  isFresh = true;
  forgetUser();
  useThirdPartyLoginStore.setState(useThirdPartyLoginStore.getInitialState());
}
