import type { ReactNode } from 'react';
import { create } from 'zustand';

interface TopLayer {
  /** The kit's windows that are open, the latest last. */
  windows: readonly string[];
  /** What lies over them, by owner. */
  contents: Readonly<Record<string, ReactNode>>;
}

/** How the kit's windows learn what has to lie over all of them. */
export const useTopLayer = create<TopLayer>()(() => ({ windows: [], contents: {} }));

/** Counts a window as open until what it answers is called. */
export function openWindow(id: string): () => void {
  useTopLayer.setState(({ windows }) => ({ windows: [...windows, id] }));
  return () => useTopLayer.setState(({ windows }) => ({ windows: windows.filter(other => other !== id) }));
}

export const layOnTop = (owner: string, content: ReactNode) =>
  useTopLayer.setState(({ contents }) => ({ contents: { ...contents, [owner]: content } }));
