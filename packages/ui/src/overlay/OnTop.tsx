import { type ReactNode, useId, useLayoutEffect } from 'react';
import { layOnTop, useTopLayer } from './topLayer';

/**
 * Shows its children over everything that is open. No view of a page can rise above a window of the platform, so the
 * dialog or sheet that was opened last takes them in; without any they stay where they are.
 */
export function OnTop({ children }: { children: ReactNode }) {
  const id = useId();
  const isCovered = useTopLayer(state => state.windows.length > 0);
  useLayoutEffect(() => layOnTop(id, children), [id, children]);
  useLayoutEffect(() => () => layOnTop(id, null), [id]);
  return isCovered ? null : children;
}
