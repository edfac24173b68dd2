import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import { goBackOrLeave } from '@norvane/ui/src/plugin/goBackOrLeave';
import { createContext, useContext } from 'react';
import { useProfileNavigation } from './useProfileNavigation';

/** What going back from the first page of a stack does. In a nested stack, that closes the page which holds it. */
export const StackExit = createContext<() => void>(closePlugin);

/** Goes back from a page that is shown in a nested stack on iOS, and in the main one elsewhere. */
export function useGoBack(): () => void {
  const navigation = useProfileNavigation();
  const leave = useContext(StackExit);
  return () => goBackOrLeave(navigation, leave);
}
