import { useRef, useState } from 'react';

/**
 * A phone shows one dialog at a time: the next opens, and what was chosen happens, when the former has finished
 * closing. `wanted` is the one to show now.
 */
export function useDialogsInTurn<Name extends string>(wanted: Name | undefined) {
  const [shown, setShown] = useState(wanted);
  const next = useRef<() => void>(undefined);
  if (wanted && !shown) setShown(wanted);

  return {
    /** What the dialog of that name takes. */
    turnOf: (name: Name) => ({
      visible: shown === name && wanted === name,
      onModalDismiss() {
        if (shown !== name) return;
        setShown(undefined);
        next.current?.();
        next.current = undefined;
      },
    }),
    /** Takes the place of what was to happen before. */
    onceClosed(action?: () => void) {
      next.current = action;
    },
  };
}
