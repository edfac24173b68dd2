import type { ReactNode } from 'react';
import { create } from 'zustand';

interface TopLayer {
  /** The ids of the kit's open windows, the latest last. */
  windows: readonly string[];
  /** The contents to show above all windows, by the id of the component that provides them. */
  contents: Readonly<Record<string, ReactNode>>;
}

/** Tells the kit's windows what to show above all others. */
export const useTopLayer = create<TopLayer>()(() => ({ windows: [], contents: {} }));

/** Registers an open window. Call the returned function when it closes. */
export function openWindow(id: string): () => void {
  useTopLayer.setState(({ windows }) => ({ windows: [...windows, id] }));
  return () => useTopLayer.setState(({ windows }) => ({ windows: windows.filter(other => other !== id) }));
}

export const layOnTop = (owner: string, content: ReactNode) =>
  useTopLayer.setState(({ contents }) => ({ contents: { ...contents, [owner]: content } }));

export const removeFromTop = (owner: string) =>
  useTopLayer.setState(({ contents: { [owner]: _, ...others } }) => ({ contents: others }));
