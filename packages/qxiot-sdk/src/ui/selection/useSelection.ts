import { useChoice } from '@norvane/ui/src/picker/useChoice';

/** The owner's selection, until a tap changes it. It holds again once the owner passes a list with other content. */
export function useSelection<Item extends string | number>(given: readonly Item[] = []) {
  const { choice, choose } = useChoice<readonly Item[]>(JSON.stringify(given.map(String)), () => given);
  return [choice, choose] as const;
}
