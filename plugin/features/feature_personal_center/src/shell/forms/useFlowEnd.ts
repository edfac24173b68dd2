import { StackActions, usePreventRemove } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import type { RouteName } from '../routes';
import { StackExit, useGoBack } from '../useGoBack';
import { useProfileNavigation } from '../useProfileNavigation';

interface FlowEnd {
  /** `endFlow` was called: the page takes no more input. */
  hasEnded: boolean;
  /** Runs the task of the flow. Going back meanwhile closes all its pages, which would show what no longer holds. */
  finish<Result>(task: () => Result | Promise<Result>): Promise<Result>;
  /** Closes the pages of the flow after that time, in which the last one shows the outcome. */
  endFlow(shownMs: number): void;
}

/** For the last page of a flow; `first` is the page that the flow began with. */
export function useFlowEnd(first?: RouteName): FlowEnd {
  const goBack = useGoBack();
  const [isFinishing, setIsFinishing] = useState(false);
  const [shownMs, setShownMs] = useState<number>();
  const hasEnded = shownMs !== undefined;
  useWayBackPast(first, isFinishing || hasEnded);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the way back is another function at each drawing.
  useEffect(() => {
    if (shownMs === undefined) return undefined;
    const timer = setTimeout(goBack, shownMs);
    return () => clearTimeout(timer);
  }, [shownMs]);

  return {
    hasEnded,
    async finish(task) {
      setIsFinishing(true);
      try {
        return await task();
      } finally {
        setIsFinishing(false);
      }
    },
    endFlow: setShownMs,
  };
}

/** Lets every way back from this page close the first page of its flow too, as one step. */
function useWayBackPast(first: RouteName | undefined, isWanted: boolean): void {
  const navigation = useProfileNavigation();
  const leave = useContext(StackExit);
  usePreventRemove(isWanted && first !== undefined, ({ data: { action } }) => {
    const { routes } = navigation.getState();
    const beginning = routes.findLastIndex(({ name }) => name === first);
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    if (!isBack || beginning < 0) navigation.dispatch(action);
    else if (beginning === 0) leave();
    else navigation.dispatch({ ...action, ...StackActions.pop(routes.length - beginning) });
  });
}
