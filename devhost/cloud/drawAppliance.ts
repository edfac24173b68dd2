/**
 * Draws an appliance as SVG by putting the markup for its kind into a group that sets fill and
 * stroke. Parts without a fill of their own inherit the given colour, while the door of the washer
 * and dryer stays blue. The area of 120 is shown at double size.
 */
const machine = `<rect x="22" y="14" width="76" height="92" rx="8"/><path d="M22 34h76"/>
  <circle cx="60" cy="68" r="26" fill="#9cc4e4"/>`;

/** The shape of each appliance, on an area of 120 by 120. */
const shapes: Record<string, string> = {
  vacuum: '<circle cx="60" cy="60" r="44"/><circle cx="60" cy="46" r="12"/><path d="M30 84h60"/>',
  wetdryvac: `<path d="M56 10h8v74h-8z"/><rect x="46" y="34" width="28" height="36" rx="8"/>
    <path d="M34 84h52v18H34z"/>`,
  washer: machine,
  dryer: `${machine}<path d="M48 62q6-8 12 0t12 0M48 76q6-8 12 0t12 0" fill="none"/>`,
  mower:
    '<path d="M14 78q4-36 46-36t46 36z"/><circle cx="34" cy="82" r="16"/><circle cx="90" cy="86" r="11"/>',
};

export const drawAppliance = (kind: string, colour: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 120 120">
<g fill="${colour}" stroke="#8e8e93" stroke-width="3" stroke-linejoin="round">${shapes[kind]}</g></svg>`;
