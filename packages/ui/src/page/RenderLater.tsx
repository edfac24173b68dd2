import { type ReactNode, useDeferredValue } from 'react';

interface Props {
  /** Renders them at once after all. */
  isUrgent?: boolean;
  children: ReactNode;
}

/** Renders its children after everything around them, so that what the user came for is usable first. */
export function RenderLater({ isUrgent = false, children }: Props) {
  return useDeferredValue(true, isUrgent) ? children : null;
}
