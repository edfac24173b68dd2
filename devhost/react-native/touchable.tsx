import type { ComponentProps, ReactNode } from 'react';
import type { AccessibilityValue, Insets, ViewStyle } from 'react-native';
import * as Web from 'react-native-web';
import { CoverableView } from './CoverableView';
import './liftedFinger';
import { ModalLayer } from './ModalLayer';
import { touchArea } from './touchArea';

interface Touchable {
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityRole?: string;
  accessibilityValue?: AccessibilityValue;
  tabIndex?: number;
  hitSlop?: number | Insets | null;
}

/**
 * Translates accessibility props. On a phone, screen readers find everything with a label, and skip what isn't
 * `accessible`. In a browser, roles and the Tab key's order decide.
 */
function forBrowsers<Props extends Touchable>(props: Props, role: string): Props {
  const { hitSlop } = props;
  const area = hitSlop ? { dataSet: { touchArea: touchArea(hitSlop) } } : {};
  if (props.accessible === false) return { ...props, ...area, accessibilityRole: 'none' };
  return { ...(props.accessibilityLabel && { accessibilityRole: role }), ...props, ...area };
}

/** Browsers only know values of sliders. What can be pressed gets its own as a description. */
function pressable<Props extends Touchable>({ accessibilityValue, ...props }: Props) {
  return forBrowsers({ 'aria-description': accessibilityValue?.text, ...props }, 'button');
}

/**
 * The keys that replace a screen reader's swipes on something adjustable. The escape key replaces its gesture for
 * leaving.
 */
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
    // Windows that were opened from inside handle the escape key themselves.
    const isInside = (event.currentTarget as Element).contains(event.target as Element);
    const actionName = adjustments[event.key];
    if (event.key === 'Escape' && leave && isInside && !event.repeat) leave();
    else if (adjust && actionName) adjust({ nativeEvent: { actionName } });
    else return;
    event.preventDefault();
  };
  return { ...(adjust && { tabIndex: 0 as const }), onKeyDown, ...props };
}

/** In CSS, this property has its final name. */
function withGradient({ style, ...props }: ComponentProps<typeof Web.View>) {
  const backgroundImage = Web.StyleSheet.flatten(style)?.experimental_backgroundImage;
  return { ...props, style: backgroundImage ? [style, { backgroundImage } as ViewStyle] : style };
}

/**
 * Called as a function and not rendered as a component: with so many views on a page, another component around each
 * would slow it down.
 */
const drawView = Web.View as unknown as (props: ComponentProps<typeof Web.View>) => ReactNode;

export function View(props: ComponentProps<typeof Web.View>) {
  const ownProps = forBrowsers(forKeyboards(withGradient(props)), 'group');
  const isLayer = props.accessibilityViewIsModal && props.role === 'dialog';
  if (isLayer) return <ModalLayer {...ownProps} />;
  return 'onClickCapture' in props ? <CoverableView {...ownProps} /> : drawView(ownProps);
}

export const Pressable = (props: ComponentProps<typeof Web.Pressable>) => (
  <Web.Pressable {...pressable(props)} />
);

/**
 * When a window closes, react-native-web returns the focus to the button that opened it. It also removes that button
 * from the Tab key's order, unless it has a `tabIndex`.
 */
const tabStop = ({ disabled, focusable }: { disabled?: boolean | null; focusable?: boolean }) =>
  disabled || focusable === false ? {} : { tabIndex: 0 as const };

export const TouchableOpacity = (props: ComponentProps<typeof Web.TouchableOpacity>) => (
  <Web.TouchableOpacity {...tabStop(props)} {...pressable(props)} />
);

export const TouchableHighlight = (props: ComponentProps<typeof Web.TouchableHighlight>) => (
  <Web.TouchableHighlight {...tabStop(props)} {...pressable(props)} />
);
