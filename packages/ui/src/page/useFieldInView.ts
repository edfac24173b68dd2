import { isIOS } from '@norvane/sdk/src/platform/platform';
import { useEffect, useRef, useState } from 'react';
import { type HostInstance, type ScrollView, useWindowDimensions } from 'react-native';
import { useKeyboardHeight } from './useKeyboardHeight';

/** Between a field and the keyboard: for the next field, or for what is wrong with this one. */
const roomBelow = 64;

/** For a scroll view with fields: brings the one in which a person types above the keyboard. */
export function useFieldInView() {
  const scroller = useRef<ScrollView>(null);
  const keyboardHeight = useKeyboardHeight();
  const { height } = useWindowDimensions();
  const [end, setEnd] = useState(height);
  const [contentHeight, setContentHeight] = useState(0);
  const [field, setField] = useState<HostInstance>();
  const keyboardTop = height - keyboardHeight;

  // biome-ignore lint/correctness/useExhaustiveDependencies: what comes late can push the field down.
  useEffect(() => {
    const view = scroller.current?.getNativeScrollRef();
    if (!view || !field || !keyboardHeight) return;
    const place = field.getBoundingClientRect();
    const hidden = place.bottom + roomBelow - Math.min(end, keyboardTop);
    // A field that is too high for the room begins where that begins.
    const way = Math.min(hidden, place.top - view.getBoundingClientRect().top);
    if (way > 0) scroller.current?.scrollTo({ y: view.scrollTop + way });
  }, [field, keyboardHeight, keyboardTop, end, contentHeight]);

  return {
    /**
     * The room that the content needs below it to scroll that far. iOS makes it by itself, and so do Android's hosts that
     * let the keyboard shrink the window.
     */
    covered: isIOS() ? 0 : Math.max(0, end - keyboardTop),
    scrollView: {
      ref: scroller,
      automaticallyAdjustKeyboardInsets: true,
      onLayout: () =>
        setEnd(scroller.current?.getNativeScrollRef()?.getBoundingClientRect().bottom ?? height),
      onContentSizeChange: (_width: number, contentNow: number) => setContentHeight(contentNow),
      onFocus: ({ target }: { target: HostInstance }) => setField(target),
      onBlur: () => setField(undefined),
    },
  };
}
