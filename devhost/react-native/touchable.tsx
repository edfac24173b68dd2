import type { ComponentProps, ReactNode } from 'react';
import type { Insets, ViewStyle } from 'react-native';
import * as Web from 'react-native-web';
import { CoverableView } from './CoverableView';
import './liftedFinger';
import { ModalLayer } from './ModalLayer';
import { touchArea } from './touchArea';

interface Touchable {
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityRole?: string;
  tabIndex?: number;
  hitSlop?: number | Insets | null;
}

/**
 * A phone's screen reader finds whatever has a label, and leaves out what isn't `accessible`. A browser's goes by
 * roles and by the order of the Tab key.
 */
function forBrowsers<Props extends Touchable>(props: Props, role: string): Props {
  const { hitSlop } = props;
  const area = hitSlop ? { dataSet: { touchArea: touchArea(hitSlop) } } : {};
  if (props.accessible === false) return { tabIndex: -1, ...props, ...area, accessibilityRole: 'none' };
  return { ...(props.accessibilityLabel && { accessibilityRole: role }), ...props, ...area };
}

/** What a screen reader's swipes do to something adjustable, a keyboard's arrows do, and its escape key what its way out does. */
const adjustments: Record<string, string> = {
  ArrowUp: 'increment',
  ArrowRight: 'increment',
  ArrowDown: 'decrement',
  ArrowLeft: 'decrement',
};

function forKeyboards({
  onAccessibilityAction,
  onAccessibilityEscape: leave,
  ...props
}: ComponentProps<typeof Web.View>) {
  if (!onAccessibilityAction && !leave) return props;
  const adjust = onAccessibilityAction as
    | ((event: { nativeEvent: { actionName: string } }) => void)
    | undefined;
  const onKeyDown = (event: KeyboardEvent) => {
    // Windows that were opened from within have their own way out.
    const isInside = (event.currentTarget as Element).contains(event.target as Element);
    const actionName = adjustments[event.key];
    if (event.key === 'Escape' && leave && isInside && !event.repeat) leave();
    else if (adjust && actionName) adjust({ nativeEvent: { actionName } });
    else return;
    event.preventDefault();
  };
  return { ...(adjust && { tabIndex: 0 as const }), onKeyDown, ...props };
}

/** CSS knows gradients by their final name. */
function withGradient({ style, ...props }: ComponentProps<typeof Web.View>) {
  const backgroundImage = Web.StyleSheet.flatten(style)?.experimental_backgroundImage;
  return { ...props, style: backgroundImage ? [style, { backgroundImage } as ViewStyle] : style };
}

/** A page has so many views that a second component around each would hold up its start: theirs is called, not drawn. */
const drawView = Web.View as unknown as (props: ComponentProps<typeof Web.View>) => ReactNode;

export function View(props: ComponentProps<typeof Web.View>) {
  const ownProps = forBrowsers(forKeyboards(withGradient(props)), 'group');
  const isLayer = props.accessibilityViewIsModal && props.role === 'dialog';
  if (isLayer) return <ModalLayer {...ownProps} />;
  return 'onClickCapture' in props ? <CoverableView {...ownProps} /> : drawView(ownProps);
}

export const Pressable = (props: ComponentProps<typeof Web.Pressable>) => (
  <Web.Pressable {...forBrowsers(props, 'button')} />
);

/**
 * When a window closes, react-native-web gives the focus back to the button that opened it, and takes that out of the
 * Tab key's order unless it says where it stands.
 */
const tabStop = ({ disabled }: { disabled?: boolean | null }) => (disabled ? {} : { tabIndex: 0 as const });

export const TouchableOpacity = (props: ComponentProps<typeof Web.TouchableOpacity>) => (
  <Web.TouchableOpacity {...tabStop(props)} {...forBrowsers(props, 'button')} />
);

export const TouchableHighlight = (props: ComponentProps<typeof Web.TouchableHighlight>) => (
  <Web.TouchableHighlight {...tabStop(props)} {...forBrowsers(props, 'button')} />
);
