import type { Insets } from 'react-native';

const sheet = new CSSStyleSheet();
document.adoptedStyleSheets.push(sheet);
const known = new Set<string>();

/**
 * Lets a component take touches beyond its bounds, as `hitSlop` says. What stands behind it in the element is an
 * invisible margin of its own, so that it is neither drawn nor laid out otherwise.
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
