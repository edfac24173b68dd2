interface Fiber {
  return: Fiber | null;
  memoizedProps: Record<string, unknown> | null;
}

/** What a phone was told about a view when it was first drawn, where browsers know of no such thing: so React is asked. */
export function nativeProp<Value>(element: Element, name: string): Value | undefined {
  const key = Object.keys(element).find(property => property.startsWith('__reactFiber$'));
  let fiber = key ? (element as unknown as Record<string, Fiber | null>)[key] : null;
  while (fiber && fiber.memoizedProps?.[name] === undefined) fiber = fiber.return;
  return fiber?.memoizedProps?.[name] as Value | undefined;
}
