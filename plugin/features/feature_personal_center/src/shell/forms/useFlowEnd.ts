import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { RouteName } from '../routes';
import { useGoBack } from '../useGoBack';
import { useProfileNavigation } from '../useProfileNavigation';

export interface FlowEnd {
  /** What the flow was for is done: the page takes nothing more. */
  hasEnded: boolean;
  /** Ends the flow. Its last page shows that for a while and closes, unless the user is faster. */
  endFlow(shownMs: number): void;
}

/** For the last page of a flow; `first` is the page that the flow began with. */
export function useFlowEnd(first?: RouteName): FlowEnd {
  const navigation = useProfileNavigation();
  const goBack = useGoBack();
  const isMounted = useIsMounted();
  const [shownMs, setShownMs] = useState<number>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the way back is another function at each drawing.
  useEffect(() => {
    if (shownMs === undefined) return undefined;
    const timer = setTimeout(goBack, shownMs);
    return () => clearTimeout(timer);
  }, [shownMs]);

  return {
    hasEnded: shownMs !== undefined,
    endFlow(ms) {
      if (!isMounted()) return;
      // The way back must not lead into a flow that is over.
      if (first && navigation.getState().routes.some(({ name }) => name === first)) {
        navigation.dispatch(({ routes, ...state }) => {
          const left = routes.filter(({ name }) => name !== first);
          return CommonActions.reset({ ...state, routes: left, index: left.length - 1 });
        });
      }
      setShownMs(ms);
    },
  };
}
