import { type ReactNode, useId, useLayoutEffect } from 'react';
import { layOnTop, removeFromTop, useTopLayer } from './topLayer';

/**
 * Shows its children above everything that is open. A view of the page can't be above a platform window, so the dialog
 * or sheet that was opened last renders the children. If none is open, they are rendered here.
 */
export function OnTop({ children }: { children: ReactNode }) {
  const id = useId();
  const isCovered = useTopLayer(state => state.windows.length > 0);
  useLayoutEffect(() => layOnTop(id, children), [id, children]);
  useLayoutEffect(() => () => removeFromTop(id), [id]);
  return isCovered ? null : children;
}
