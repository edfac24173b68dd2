import { useRef, useState } from 'react';

/** A dialog, sheet or picker of a component, which goes with it. Spread `props` into it. */
export function useDialog() {
  const [visible, setVisible] = useState(false);
  const next = useRef<() => void>(undefined);
  /** `then` waits until it has disappeared: phones can't show what follows before. */
  const close = (then?: () => void) => {
    next.current = then;
    setVisible(false);
  };
  return {
    open: () => setVisible(true),
    close,
    props: {
      visible,
      onRequestClose: () => close(),
      onModalDismiss() {
        const then = next.current;
        next.current = undefined;
        then?.();
      },
    },
  };
}
