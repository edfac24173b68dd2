import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/**
 * Like `useEffect`, but doesn't run at first. Without `deps` it runs after every render, the first included; with an
 * empty list it runs once.
 */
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
