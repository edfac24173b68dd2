import { useLayoutEffect } from 'react';
import { clearForm, initMainPageInfo } from '../country/initMainPageInfo';
import { useThirdPartyLoginStore } from '../pages/login/useThirdPartyLoginStore';

/** How many roots are mounted. A new one can be mounted before the old one is gone. */
let mounted = 0;
/** Whether no root has been mounted since the stores were reset. */
let isFresh = true;

/**
 * Begins a start before anything is rendered. The phone app also calls this when it only changes the properties of a
 * mounted root, and then nothing begins.
 */
export function prepareStart(): void {
  if (mounted === 0) begin();
}

/** Use it in the root. If another root is still mounted, the new one's start begins only here. */
export function useNewStart(): void {
  useLayoutEffect(() => {
    mounted += 1;
    if (!isFresh) begin();
    isFresh = false;
    return () => {
      mounted -= 1;
    };
  }, []);
}

/**
 * Resets the stores, and asks for what the first page depends on. The phone app can close the plug-in and keep the
 * program, and then the stores still contain what the former user typed. They aren't reset when the plug-in closes,
 * because late answers can still change them after that.
 */
function begin(): void {
  if (!isFresh) {
    clearForm();
    useThirdPartyLoginStore.setState(useThirdPartyLoginStore.getInitialState());
    isFresh = true;
  }
  initMainPageInfo();
}
