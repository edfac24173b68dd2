import { useRef, useState } from 'react';

/** Dialogs that follow each other. An iPhone shows one at a time: the next has to wait until the former is gone. */
export function useDialogs<Name extends string>() {
  const [shown, setShown] = useState<Name>();
  const last = useRef({ isOpen: false, isGone: Promise.resolve(), goes: () => {} });
  return {
    shown,
    show(name: Name): void {
      let goes = () => {};
      const isGone = new Promise<void>(resolve => {
        goes = resolve;
      });
      last.current = { isOpen: true, isGone, goes };
      setShown(name);
    },
    /** Fulfilled when nothing is left of it: true when it was open, false when the user had closed it before. */
    async close(): Promise<boolean> {
      const { current } = last;
      const { isOpen } = current;
      current.isOpen = false;
      setShown(undefined);
      await current.isGone;
      return isOpen;
    },
    /** For each of the dialogs. Some systems report at the beginning that none is there. */
    onModalDismiss(): void {
      if (!last.current.isOpen) last.current.goes();
    },
  };
}
