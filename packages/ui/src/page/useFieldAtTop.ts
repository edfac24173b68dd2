import { useRef } from 'react';
import type { HostInstance, ScrollView } from 'react-native';

/**
 * For a scroll view that ends above the keyboard. What doesn't fit is scrolled to the focused field, so that what
 * follows it, such as its button, is in view as well. That is repeated whenever the room or the content changes.
 */
export function useFieldAtTop() {
  const scroller = useRef<ScrollView>(null);
  const field = useRef<HostInstance>(undefined);
  /** The view's own `scrollHeight` also counts touch areas that reach beyond the content's end. */
  const contentHeight = useRef(0);
  const reveal = () => {
    const view = scroller.current?.getNativeScrollRef();
    if (!view || !field.current) return;
    const way = field.current.getBoundingClientRect().top - view.getBoundingClientRect().top;
    // iPhones would scroll past the end.
    const end = Math.max(0, contentHeight.current - view.clientHeight);
    scroller.current?.scrollTo({ y: Math.min(view.scrollTop + way, end) });
  };
  return {
    ref: scroller,
    onLayout: reveal,
    onContentSizeChange: (_width: number, height: number) => {
      contentHeight.current = height;
      reveal();
    },
    onFocus: ({ target }: { target: HostInstance }) => {
      field.current = target;
      reveal();
    },
    onBlur: () => {
      field.current = undefined;
    },
  };
}
