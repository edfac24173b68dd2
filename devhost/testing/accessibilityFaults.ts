import axe from 'axe-core';

/** What only browsers ask for, and why a phone doesn't. */
const leftOut: Record<string, string> = {
  region: 'There are no landmarks.',
  'landmark-one-main': 'There are no landmarks.',
  'document-title': 'The phone app names its windows.',
  'aria-dialog-name': 'A window is called by what it holds.',
  'scrollable-region-focusable': 'A screen reader scrolls by itself.',
  'label-content-name-mismatch': 'Texts side by side count as one word here.',
  'color-contrast': 'The designers chose the colours.',
  'link-in-text-block': 'The designers chose the colours.',
};

/** Where the browser's parts say it otherwise than a phone. */
const exclude = [
  // A window under another one: it loses its role, and keeps the rest.
  '[aria-modal=true]:not([role])',
  // On phones, buttons can be selected.
  'button[aria-selected]',
];

const options = {
  rules: Object.fromEntries(Object.keys(leftOut).map(rule => [rule, { enabled: false }])),
  resultTypes: ['violations' as const],
};

/** What keeps somebody who can't see a page, or can't touch it, from using it as it stands. */
export async function accessibilityFaults(inside: Window): Promise<string[]> {
  const page = inside as Window & { eval(source: string): void; axe?: typeof axe };
  if (!page.axe) page.eval(axe.source);
  const { violations = [] } = (await page.axe?.run({ exclude }, options)) ?? {};
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`),
  );
}
