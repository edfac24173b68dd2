import { type ReactNode, useDeferredValue } from 'react';

interface Props {
  /** True renders the children at once. */
  isUrgent?: boolean;
  children: ReactNode;
}

/** Renders its children after everything around them, so that the main part of the page can be used sooner. */
export function RenderLater({ isUrgent = false, children }: Props) {
  return useDeferredValue(true, isUrgent) ? children : null;
}
