import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { hasView } from './nativeViews.js';

/** @import { System } from '../../../devhost/parameters' */

/**
 * A native view. React Native never changes a view, but creates a new one with the same tag.
 *
 * @typedef {{
 *   tag: number,
 *   name: string,
 *   props: Record<string, any>,
 *   instance: Fiber,
 *   children: View[],
 * }} View
 */

/** @typedef {{ type?: any, memoizedProps?: any, return?: Fiber }} Fiber */

/** @typedef {(instance: Fiber, type: string, event: object) => void} Dispatch */

/** @param {View} view @returns {string} */
export const textOf = ({ name, props, children }) =>
  name === 'RCTRawText' ? String(props.text ?? '') : children.map(textOf).join('');

/** The names of the components around a view, innermost first. */
function drawnBy(/** @type {View} */ view) {
  const names = [];
  for (let fiber = view.instance.return; fiber && names.length < 12; fiber = fiber.return) {
    const name = fiber.type?.displayName ?? fiber.type?.name;
    if (name) names.push(name);
  }
  return names.join(' < ');
}

/**
 * The native part of React Native's renderer. It keeps the tree of views, and sends the events that don't come from a
 * user. There is no layout: lists are as high as the screen, and all other views as high as a row.
 *
 * @param {System} system
 * @param {string} place the folder with the program's pictures
 * @param {(fault: string) => void} report
 */
export function createRenderer(system, place, report) {
  /** @type {View[]} */
  let roots = [];
  /** @type {Dispatch} */
  let dispatch = () => {};
  const known = new Set();
  /** The tags of the views that a phone has drawn. @type {Set<number>} */
  let drawn = new Set();

  const frameOf = (/** @type {View} */ { name }) => [0, 0, 390, name.includes('Scroll') ? 844 : 50];
  const measure = (/** @type {View} */ view, /** @type {Function} */ tell) => tell(...frameOf(view), 0, 0);

  /** @param {View} view @param {string} type @param {object} [event] */
  const send = (view, type, event) => dispatch(view.instance, type, { target: view.tag, ...event });

  /** @param {View} view @returns {Generator<View>} */
  function* shown(view) {
    if (view.props.display === 'none') return;
    yield view;
    // The last screen of a stack covers the others.
    const children = view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children;
    for (const child of children) yield* shown(child);
  }

  const allShown = () => roots.flatMap(view => [...shown(view)]);

  /** Reports what a phone takes otherwise than it is meant. @param {View} view */
  function checkProps(view) {
    const { name, props } = view;
    if (system !== 'ios' && name.includes('Text') && props.color === 0) {
      report(`A text with the colour 0, like "transparent", is drawn in black, in ${drawnBy(view)}`);
    }
    if (system === 'android' && name.includes('TextInput') && (props.pointerEvents ?? 'auto') !== 'auto') {
      report(`A text field takes touches in spite of its pointerEvents, in ${drawnBy(view)}`);
    }
    if (system === 'harmony' && name === 'RCTImageView') {
      const [, picture] = props.source?.[0]?.uri?.split('asset://') ?? [];
      if (picture && !existsSync(join(place, picture))) report(`${picture} isn't beside the program`);
    }
  }

  /** @param {View} view @param {boolean} isInText */
  function mount(view, isInText) {
    checkProps(view);
    if (!known.has(view.tag)) {
      known.add(view.tag);
      if (view.name === 'RCTRawText' && !isInText) {
        report(`"${view.props.text}" stands outside of a text element, in ${drawnBy(view)}`);
      }
      const [x, y, width, height] = frameOf(view);
      if (view.props.onLayout) send(view, 'topLayout', { layout: { x, y, width, height } });
      if (view.name === 'RNCSafeAreaProvider') {
        const insets = { top: 24, bottom: 24, left: 0, right: 0 };
        send(view, 'topInsetsChange', { insets, frame: { x, y, width, height: 844 } });
      }
      if (view.name === 'RNCWebView') {
        send(view, 'topLoadingFinish', { url: view.props.newSource?.uri, loading: false });
      }
    }
    for (const child of view.children) mount(child, view.name.includes('Text'));
  }

  /** @param {View} view @param {Partial<View>} changes @returns {View} */
  const changed = (view, changes) => ({ ...view, ...changes });

  const manager = {
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 2,
    /** @returns {View} */
    createNode(
      /** @type {number} */ tag,
      /** @type {string} */ name,
      /** @type {number} */ _root,
      /** @type {object} */ props,
      /** @type {Fiber} */ instance,
    ) {
      const view = { tag, name, props: { ...props }, instance, children: [] };
      if (!hasView(system, name)) report(`No phone app brings the view ${name}, in ${drawnBy(view)}`);
      return view;
    },
    cloneNode: (/** @type {View} */ view) => changed(view, {}),
    cloneNodeWithNewChildren: (/** @type {View} */ view, /** @type {View[]} */ children = []) =>
      changed(view, { children }),
    cloneNodeWithNewProps: (/** @type {View} */ view, /** @type {object} */ props) =>
      changed(view, { props: { ...view.props, ...props } }),
    /** With two arguments, the second one is `props`. The children are then added with `appendChild`. */
    cloneNodeWithNewChildrenAndProps: (
      /** @type {View} */ view,
      /** @type {any} */ children,
      /** @type {object | undefined} */ props,
    ) =>
      props
        ? changed(view, { children, props: { ...view.props, ...props } })
        : changed(view, { children: [], props: { ...view.props, ...children } }),
    createChildSet: () => [],
    appendChild(/** @type {View} */ parent, /** @type {View} */ child) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (/** @type {View[]} */ set, /** @type {View} */ child) => void set.push(child),
    completeRoot(/** @type {number} */ _root, /** @type {View[]} */ views) {
      roots = views;
      setImmediate(() => {
        drawn = new Set(allShown().map(({ tag }) => tag));
        for (const view of roots) mount(view, false);
      });
    },
    registerEventHandler(/** @type {Dispatch} */ handler) {
      dispatch = handler;
    },
    measure,
    measureInWindow: measure,
    measureLayout: (
      /** @type {View} */ view,
      /** @type {View} */ _other,
      /** @type {Function} */ _fail,
      /** @type {Function} */ tell,
    ) => tell(...frameOf(view)),
    getBoundingClientRect: frameOf,
    getChildNodes: (/** @type {View} */ view) => view.children.map(({ instance }) => instance),
    isConnected: (/** @type {View} */ { tag }) =>
      roots.some(function holds(/** @type {View} */ view) {
        return view.tag === tag || view.children.some(holds);
      }),
    dispatchCommand(/** @type {View} */ view, /** @type {string} */ command) {
      if (command === 'focus') setImmediate(send, view, 'topFocus');
      if (command === 'blur') setImmediate(send, view, 'topBlur');
    },
    findNodeAtPoint() {},
    setNativeProps() {},
    setIsJSResponder() {},
    sendAccessibilityEvent(/** @type {View} */ view) {
      if (system === 'harmony' && !drawn.has(view.tag)) {
        report(`A focus event for a view that isn't drawn ends the phone app, in ${drawnBy(view)}`);
      }
    },
    configureNextLayoutAnimation() {},
  };

  return { manager, send, shown: allShown };
}
