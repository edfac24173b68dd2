interface Fiber {
  return: Fiber | null;
  memoizedProps: { onAccessibilityTap?: () => void } | null;
}

/** What the screen reader of an iPhone does to the element it reads. No browser knows of it, so React is asked. */
export function doubleTap(element: Element): void {
  const key = Object.keys(element).find(name => name.startsWith('__reactFiber$'));
  let fiber = key ? (element as unknown as Record<string, Fiber | null>)[key] : null;
  while (fiber && !fiber.memoizedProps?.onAccessibilityTap) fiber = fiber.return;
  fiber?.memoizedProps?.onAccessibilityTap?.();
}
