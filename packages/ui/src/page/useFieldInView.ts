import { isIOS } from '@norvane/sdk/src/platform/platform';
import { useEffect, useRef, useState } from 'react';
import { type HostInstance, type ScrollView, useWindowDimensions } from 'react-native';
import { useKeyboardHeight } from './useKeyboardHeight';

/** Left free between the field and the keyboard, for the next field or an error message. */
const roomBelow = 64;

/** Scrolls the focused field of a scroll view above the keyboard. */
export function useFieldInView() {
  const scroller = useRef<ScrollView>(null);
  const keyboardHeight = useKeyboardHeight();
  const { height } = useWindowDimensions();
  const [end, setEnd] = useState(height);
  const [contentHeight, setContentHeight] = useState(0);
  const [field, setField] = useState<HostInstance>();
  const keyboardTop = height - keyboardHeight;

  // biome-ignore lint/correctness/useExhaustiveDependencies: content that loads late can push the field down.
  useEffect(() => {
    const view = scroller.current?.getNativeScrollRef();
    if (!view || !field || !keyboardHeight) return;
    const place = field.getBoundingClientRect();
    const hidden = place.bottom + roomBelow - Math.min(end, keyboardTop);
    // A field that is higher than the visible part is shown from its top.
    const way = Math.min(hidden, place.top - view.getBoundingClientRect().top);
    if (way > 0) scroller.current?.scrollTo({ y: view.scrollTop + way });
  }, [field, keyboardHeight, keyboardTop, end, contentHeight]);

  return {
    /**
     * The height that the keyboard covers. Add it below the content, which can then scroll far enough. It is 0 on iOS,
     * which moves the content up by itself, and on Android hosts that make the window smaller.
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
