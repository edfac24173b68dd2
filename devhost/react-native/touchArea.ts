import type { Insets } from 'react-native';

const sheet = new CSSStyleSheet();
document.adoptedStyleSheets.push(sheet);
// Without this, the areas at the end of a content would make it higher than it is on a phone, so that it scrolls.
sheet.insertRule('[data-touch-area] { contain: layout }');
const known = new Set<string>();

/**
 * Enlarges the touch area of a component by `hitSlop`. An invisible element behind its content does that, without
 * changing the layout.
 */
export function touchArea(hitSlop: number | Insets): string {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number'
    ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
    : hitSlop;
  const inset = [top, right, bottom, left].map(margin => `${-margin}px`).join(' ');
  if (!known.has(inset)) {
    known.add(inset);
    sheet.insertRule(
      `[data-touch-area="${inset}"]::before { content: ""; position: absolute; inset: ${inset} }`,
    );
  }
  return inset;
}
