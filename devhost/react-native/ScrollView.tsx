/*
 * Builds scrolling components on those of react-native-web and gives them a phone's events.
 * ScrollView listens to its DOM element directly and turns touch, scroll and scrollend events into
 * drag and momentum callbacks, while the mouse helpers act on the same element. The lists and
 * animated versions scroll through this ScrollView by default, so a change to it reaches them too.
 * Loading the module also replaces `shouldComponentUpdate` on the cell class that the lists share.
 */
import {
  type ComponentProps,
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, SectionListScrollParams } from 'react-native';
import * as Web from 'react-native-web';
import Cell from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListCellRenderer.js';
import { parameters } from '../parameters';
import { Keyboard } from './Keyboard';
import { swipeByMouse } from './swipeByMouse';
import { turnByMouse } from './turnByMouse';

type Props = ComponentProps<typeof Web.ScrollView> & { ref?: Ref<unknown> };

const scrolled = (view: HTMLElement) =>
  ({
    nativeEvent: {
      contentOffset: { x: view.scrollLeft, y: view.scrollTop },
      contentSize: { width: view.scrollWidth, height: view.scrollHeight },
      layoutMeasurement: { width: view.offsetWidth, height: view.offsetHeight },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

/** The room that iOS leaves below a content for the keyboard, if asked to. */
function useKeyboardInset(scroller: RefObject<HTMLElement | null>, isAsked = false): number {
  const [inset, setInset] = useState(0);
  useEffect(() => {
    if (!isAsked || parameters.system !== 'ios') return undefined;
    const measure = () => {
      const bottom = scroller.current?.getBoundingClientRect().bottom ?? 0;
      // A view that ends at 800 with a keyboard that starts at 500 gets 300. Without a keyboard,
      // `bottom` is compared with itself, which gives 0.
      setInset(Math.max(0, bottom - (Keyboard.metrics()?.screenY ?? bottom)));
    };
    const subscriptions = ['keyboardWillShow', 'keyboardWillHide'].map(event =>
      Keyboard.addListener(event, measure),
    );
    // The keyboard may already be open when this starts.
    measure();
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [scroller, isAsked]);
  return inset;
}

/**
 * Sends the same events as on a phone: when dragging begins and ends, and when the content goes on moving by itself and
 * stops. The mouse wheel only causes the latter.
 */
export function ScrollView({ ref, snapToInterval, automaticallyAdjustKeyboardInsets, ...props }: Props) {
  const scroller = useRef<HTMLElement>(null);
  const inset = useKeyboardInset(scroller, automaticallyAdjustKeyboardInsets);
  useImperativeHandle(ref, () => scroller.current, []);

  // An effect event sees the latest props, so the listeners below needn't be attached again when a
  // callback changes.
  const tell = useEffectEvent(
    (moment: 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd') => {
      if (scroller.current) props[moment]?.(scrolled(scroller.current));
    },
  );

  const hasPages = Boolean(props.horizontal && props.pagingEnabled);
  useEffect(() => {
    const view = scroller.current;
    if (!view) return undefined;
    let isTouched = false;
    // What the current movement counts as, from its first scroll event until its end. While it is
    // set, further scroll events tell nothing.
    let moves: 'byFinger' | 'byItself' | undefined;
    const gone = new AbortController();
    const on = (event: string, listener: () => void) =>
      view.addEventListener(event, listener, { passive: true, signal: gone.signal });

    const letGo = () => {
      isTouched = false;
      // A tap without scrolling ends no drag. After a drag, clearing `moves` lets the next scroll
      // event begin the momentum.
      if (moves !== 'byFinger') return;
      moves = undefined;
      tell('onScrollEndDrag');
    };
    on('touchstart', () => {
      isTouched = true;
    });
    on('touchend', letGo);
    on('touchcancel', letGo);
    on('scroll', () => {
      if (moves) return;
      moves = isTouched ? 'byFinger' : 'byItself';
      tell(isTouched ? 'onScrollBeginDrag' : 'onMomentumScrollBegin');
    });
    on('scrollend', () => {
      // A scrollend while the finger still holds the content doesn't end the drag. That is left to
      // `letGo`.
      if (moves !== 'byItself') return;
      moves = undefined;
      tell('onMomentumScrollEnd');
    });
    // This helper sends plain touchstart and touchend events to the view, so turning a wheel by
    // mouse counts as dragging by finger.
    if (snapToInterval) turnByMouse(view, snapToInterval, gone.signal);
    if (hasPages) swipeByMouse(view, gone.signal);
    return () => gone.abort();
  }, [snapToInterval, hasPages]);

  // The inset comes last, so it replaces a `paddingBottom` of the given style instead of adding to
  // it.
  const style = inset ? [props.style, { paddingBottom: inset }] : props.style;
  return <Web.ScrollView {...props} ref={scroller as never} style={style} />;
}

const differ = (one: Record<string, unknown>, other: Record<string, unknown>) =>
  Object.keys(one).some(name => one[name] !== other[name]);

/** As on a phone, a cell of a list only renders when its props have changed. */
Cell.prototype.shouldComponentUpdate = function (
  { onCellFocusCapture: _writtenInPlace, ...next },
  { separatorProps },
) {
  // `onCellFocusCapture` is left out of the comparison, because a function written in place is new
  // at each render and would make every cell differ.
  return differ(next, this.props) || differ(separatorProps, this.state.separatorProps);
};

const scrollView = (props: object) => <ScrollView {...props} />;

export const FlatList = (props: ComponentProps<typeof Web.FlatList>) => (
  <Web.FlatList renderScrollComponent={scrollView} {...props} />
);

export class VirtualizedList<Item> extends Web.VirtualizedList<Item> {
  static defaultProps = { renderScrollComponent: scrollView };
}

export class SectionList extends Web.SectionList {
  static defaultProps = { renderScrollComponent: scrollView };

  /** On a phone, index 0 of a section is its header. */
  override scrollToLocation({ itemIndex, ...place }: SectionListScrollParams) {
    // Index 0 is passed on as -1, and index 1 as 0.
    super.scrollToLocation({ ...place, itemIndex: itemIndex - 1 });
  }
}

/** Animations need an event for every step of a scroll. */
const everyStep = (props: Props) => <ScrollView scrollEventThrottle={0.0001} {...props} />;

export const Animated = {
  ...Web.Animated,
  ScrollView: Web.Animated.createAnimatedComponent(everyStep),
  FlatList: Web.Animated.createAnimatedComponent(FlatList),
};
