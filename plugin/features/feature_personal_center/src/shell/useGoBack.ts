import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import { goBackOrLeave } from '@norvane/ui/src/plugin/goBackOrLeave';
import { createContext, useContext } from 'react';
import { useProfileNavigation } from './useProfileNavigation';

/** What lies behind the first page of a stack: a stack within a page closes that page. */
export const StackExit = createContext<() => void>(closePlugin);

/** The way back of pages that can stand in a stack of their own. */
export function useGoBack(): () => void {
  const navigation = useProfileNavigation();
  const leave = useContext(StackExit);
  return () => goBackOrLeave(navigation, leave);
}
