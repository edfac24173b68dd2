import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** Runs when an entry of `deps` changes, and not at first. An empty list runs once, no list after each drawing. */
export function useUpdateEffect(effect: EffectCallback, deps?: DependencyList): void {
  const isFirst = useRef(true);
  const update = () => {
    const skips = isFirst.current && Boolean(deps?.length);
    isFirst.current = false;
    return skips ? undefined : effect();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list decides.
  useEffect(update, deps);
}
