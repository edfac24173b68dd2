import axe from 'axe-core';

/** The rules that don't fit the app, each with the reason. */
const leftOut: Record<string, string> = {
  region: 'React Native has no landmarks.',
  'landmark-one-main': 'React Native has no landmarks.',
  'document-title': 'On phones, pages have no window title.',
  'aria-dialog-name': 'On phones, windows have no name.',
  'scrollable-region-focusable': 'On phones, screen readers scroll by themselves.',
  'label-content-name-mismatch': 'It reads adjacent texts as one word.',
  'color-contrast': 'The design defines the colours.',
  'link-in-text-block': 'The design defines the colours.',
};

/** The elements that react-native-web describes wrongly. */
const exclude = [
  // A window below another one loses its role, but keeps its other attributes.
  '[aria-modal=true]:not([role])',
  // React Native allows `selected` for buttons.
  'button[aria-selected]',
];

const options = {
  rules: Object.fromEntries(Object.keys(leftOut).map(rule => [rule, { enabled: false }])),
  resultTypes: ['violations' as const],
};

/** What isn't `accessible`, but a keyboard stops there. On Android, screen readers do too. */
const namelessStops = '[role=presentation][tabindex="0"]';

/** What is wrong with the current page: what axe-core finds, and nameless stops. */
export async function accessibilityFaults(inside: Window): Promise<string[]> {
  const page = inside as Window & { eval(source: string): void; axe?: typeof axe };
  if (!page.axe) page.eval(axe.source);
  const { violations = [] } = (await page.axe?.run({ exclude }, options)) ?? {};
  const stops = [...inside.document.querySelectorAll(namelessStops)];
  return [
    ...violations.flatMap(({ id, nodes }) =>
      nodes.map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`),
    ),
    ...stops.map(({ outerHTML }) => `Nameless stop, needs \`tabIndex={-1}\`: ${outerHTML.slice(0, 300)}`),
  ];
}
