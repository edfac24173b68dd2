import { type ReactNode, useDeferredValue } from 'react';

/** Renders its children after everything around them, so that what the user came for is usable first. */
export function RenderLater({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
