interface Fiber {
  return: Fiber | null;
  memoizedProps: Record<string, unknown> | null;
}

/** The value of a property that only phones use, from the first rendering of the components around an element. */
export function nativeProp<Value>(element: Element, name: string): Value | undefined {
  const key = Object.keys(element).find(property => property.startsWith('__reactFiber$'));
  let fiber = key ? (element as unknown as Record<string, Fiber | null>)[key] : null;
  while (fiber && fiber.memoizedProps?.[name] === undefined) fiber = fiber.return;
  return fiber?.memoizedProps?.[name] as Value | undefined;
}
