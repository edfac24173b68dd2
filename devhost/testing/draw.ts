// Loaded first, so that libraries find the phone's network instead of the browser's.
import '../host';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { onTestFinished } from 'vitest';

/** Renders into the page until the test ends. Effects have run when it returns. */
export function draw(node: ReactNode) {
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  const redraw = (next: ReactNode) => flushSync(() => root.render(next));
  onTestFinished(() => {
    root.unmount();
    page.remove();
  });
  redraw(node);
  return { page, redraw };
}
