import { useLayoutEffect } from 'react';
import { forgetUser, initMainPageInfo } from '../country/initMainPageInfo';
import { useThirdPartyLoginStore } from '../pages/login/useThirdPartyLoginStore';

/** How many roots are mounted. A new one can be mounted before the old one is gone. */
let mounted = 0;
/** Whether no root has been mounted since the stores were reset. */
let isFresh = true;

/**
 * Asks for what the first page depends on. This also runs when the phone app only changes the properties of a mounted
 * root. The user's input must stay then.
 */
export function prepareStart(): void {
  if (mounted === 0) beginAnew();
  initMainPageInfo();
}

/**
 * Resets the stores for each new root. The phone app can close the plug-in and keep the program, and then the stores
 * still contain what the former user typed.
 */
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
