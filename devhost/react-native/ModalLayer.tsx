import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native-web';

const stops = 'a[href], button, input, textarea, iframe, [tabindex="0"]';

type Props = ComponentProps<typeof View> & { ref?: Ref<unknown> };

/**
 * A dialog that a page draws itself, without a platform window. It holds the focus as a window does: the Tab key stays
 * inside, and the focus returns to where it was when the dialog closes.
 */
export function ModalLayer({ ref, ...props }: Props) {
  const layer = useRef<HTMLElement>(null);
  useImperativeHandle(ref, () => layer.current, []);
  const [before] = useState(() => document.activeElement);

  useEffect(
    () => () => {
      const isLost = !document.activeElement || document.activeElement === document.body;
      if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
    },
    [before],
  );

  const enterAt = (end: 0 | -1) => {
    const inside = [...(layer.current?.querySelectorAll<HTMLElement>(stops) ?? [])];
    (inside.filter(element => element.checkVisibility()).at(end) ?? layer.current)?.focus();
  };
  return (
    <>
      <Edge onFocus={() => enterAt(-1)} />
      <View tabIndex={-1} {...props} ref={layer as never} />
      <Edge onFocus={() => enterAt(0)} />
    </>
  );
}

/** An invisible element at each end of the layer, which moves the focus to the other end. */
const Edge = ({ onFocus }: { onFocus: () => void }) => (
  // biome-ignore lint/a11y/noNoninteractiveTabindex: it hands the focus on.
  <div role="none" tabIndex={0} onFocus={onFocus} style={{ position: 'absolute' }} />
);
