import axe from 'axe-core';

/** The rules that don't fit the app, each with the reason. */
const leftOut: Record<string, string> = {
  region: 'React Native has no landmarks.',
  'landmark-one-main': 'React Native has no landmarks.',
  'document-title': 'On phones, pages have no window title.',
  'aria-dialog-name': 'On phones, windows have no name.',
  'scrollable-region-focusable': 'On phones, screen readers scroll by themselves.',
  'label-content-name-mismatch': 'It reads adjacent texts as one word. `nameFault` compares them instead.',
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

/**
 * Where keyboards stop. On Android, screen readers stop there too. In the browser, empty elements without a role keep
 * the Tab key in a window.
 */
const stops = '[tabindex="0"]:not(input, textarea, [role=none]:empty, [role=presentation]:empty)';

const lettersOf = (text: string) => text.replace(/\P{L}/gu, '').toLowerCase();

/** The first text that is drawn in an element and has letters. */
function titleOf(element: Element): string {
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const title = lettersOf(texts.currentNode.textContent ?? '');
    if (title) return title;
  }
  return '';
}

function nameFault(stop: Element): string | undefined {
  const { role, ariaLabel, textContent } = stop;
  if (role === 'presentation') return 'not accessible, but without `tabIndex={-1}`';
  if (!ariaLabel) return textContent ? undefined : 'no name';
  // What a slider shows is its value.
  const isNamed = role === 'slider' || lettersOf(ariaLabel).includes(titleOf(stop));
  return isNamed ? undefined : 'another name than its text';
}

/** What is wrong with the current page: what axe-core finds, and elements to press whose names are wrong. */
export async function accessibilityFaults(inside: Window): Promise<string[]> {
  const page = inside as Window & { eval(source: string): void; axe?: typeof axe };
  if (!page.axe) page.eval(axe.source);
  const { violations = [] } = (await page.axe?.run({ exclude }, options)) ?? {};
  const found = violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`),
  );
  for (const stop of inside.document.querySelectorAll(stops)) {
    const fault = stop.checkVisibility() && nameFault(stop);
    if (fault) found.push(`${fault}: ${stop.outerHTML.slice(0, 300)}`);
  }
  return found;
}
