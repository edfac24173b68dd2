import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native-web';

/** A view that an overlay can cover. While it is covered, the keyboard can't reach it. Then the focus returns. */
export function CoverableView({ 'aria-hidden': isCovered, ...props }: ComponentProps<typeof View>) {
  const view = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const { current } = view;
    if (!isCovered || !current) return undefined;
    const before = document.activeElement;
    current.inert = true;
    return () => {
      current.inert = false;
      // React ignores events while it commits, and then nobody would hear of the focus.
      queueMicrotask(() => {
        const isLost = !document.activeElement || document.activeElement === document.body;
        if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
        // Closes the keyboard if its field has gone meanwhile.
        document.dispatchEvent(new FocusEvent('focusout', { relatedTarget: document.activeElement }));
      });
    };
  }, [isCovered]);
  return <View {...props} ref={view as never} />;
}
