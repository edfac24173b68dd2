import { isAndroid, isIOS } from '@norvane/sdk/src/platform/platform';
import { useEffect, useRef, useState } from 'react';
import { type HostInstance, type ScrollView, useWindowDimensions } from 'react-native';
import { pastCutBlocks } from './pastCutBlocks';
import { useKeyboardHeight } from './useKeyboardHeight';

/** Left free above a field that is shown from its top, so that its border is visible. */
const roomAbove = 4;

/**
 * For a scroll view that the keyboard covers: scrolls its focused field into the part that stays free. One that ends
 * above the keyboard takes `useFieldAtTop`. `roomBelow` is left free between the field and the keyboard, for the next
 * field or an error message.
 */
export function useFieldInView(roomBelow = 64) {
  const scroller = useRef<ScrollView>(null);
  const keyboardHeight = useKeyboardHeight();
  const { height } = useWindowDimensions();
  const [end, setEnd] = useState(height);
  const [field, setField] = useState<HostInstance>();
  // Android counts places from below the status bar, and the window's height can lack bars. So the page's end tells where
  // the keyboard ends, unless the host has made the window smaller for it.
  const reachesBehind = end > height - keyboardHeight / 2;
  const keyboardTop = (isAndroid() && reachesBehind ? end : height) - keyboardHeight;

  /**
   * The height of the window in which the field got the focus. 0 once the phone was turned: there may be room again for
   * what had been scrolled away.
   */
  const focusedIn = useRef(height);

  const reveal = () => {
    if (focusedIn.current !== height) focusedIn.current = 0;
    const view = scroller.current?.getNativeScrollRef();
    if (!view || !field || !keyboardHeight) return;
    const place = field.getBoundingClientRect();
    const hidden = place.bottom + roomBelow - Math.min(end, keyboardTop);
    // A field that is higher than the visible part is shown from its top.
    const { top } = view.getBoundingClientRect();
    const way = Math.min(hidden, place.top - roomAbove - top);
    if (way <= 0 && focusedIn.current) return;
    const edge = pastCutBlocks(view, top + Math.max(way, -view.scrollTop), place.top);
    scroller.current?.scrollTo({ y: view.scrollTop + edge - top });
  };
  useEffect(reveal, [field, height, keyboardHeight, keyboardTop, end, roomBelow]);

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
      // Content that loads late can push the field down.
      onContentSizeChange: reveal,
      onFocus: ({ target }: { target: HostInstance }) => {
        focusedIn.current = height;
        setField(target);
      },
      onBlur: () => setField(undefined),
    },
  };
}
