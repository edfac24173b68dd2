import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native-web';

/** Holds what an overlay can cover. Then no key gets there either, and afterwards the keyboard is where it was. */
export function CoverableView({ 'aria-hidden': isCovered, ...props }: ComponentProps<typeof View>) {
  const view = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const { current } = view;
    if (!isCovered || !current) return undefined;
    const before = document.activeElement;
    current.inert = true;
    return () => {
      current.inert = false;
      const isLost = !document.activeElement || document.activeElement === document.body;
      if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [isCovered]);
  return <View {...props} ref={view as never} />;
}
