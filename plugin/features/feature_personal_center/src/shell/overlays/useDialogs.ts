import { useRef, useState } from 'react';

/** A dialog that something else than its own component opens, such as a store. */
interface Demand<Name> {
  name: Name | undefined;
  /** The user has closed it. */
  onClose: () => void;
}

/**
 * The dialogs, sheets and pickers of a component. A phone shows one at a time: the next opens, and what was chosen
 * happens, when the former has disappeared.
 */
export function useDialogs<Name extends string>(demand?: Demand<Name>) {
  const [opened, setOpened] = useState<Name>();
  const wanted = opened ?? demand?.name;
  const [shown, setShown] = useState(wanted);
  if (wanted && !shown) setShown(wanted);
  /** A ref, so that code that has awaited something sees the current value. */
  const isOpen = useRef(false);
  const next = useRef<() => void>(undefined);

  function open(name: Name): void {
    isOpen.current = true;
    setOpened(name);
  }

  /** `then` is dropped when the user has closed the dialog before. */
  function close(then?: () => void): void {
    if (!isOpen.current && !demand?.name) return;
    next.current = then;
    if (!isOpen.current) demand?.onClose();
    isOpen.current = false;
    setOpened(undefined);
  }

  return {
    open,
    close,
    /** The props of the dialog with that name. */
    propsOf: (name: Name) => ({
      visible: shown === name && wanted === name,
      onRequestClose: () => close(),
      onModalDismiss() {
        // Some dialogs also report this when they are first drawn, closed.
        if (shown !== name) return;
        setShown(undefined);
        const then = next.current;
        next.current = undefined;
        then?.();
      },
    }),
  };
}
