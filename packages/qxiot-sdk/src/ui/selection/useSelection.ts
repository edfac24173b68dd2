import { useChoice } from '@norvane/ui/src/picker/useChoice';

/** Starts with the owner's selection, which taps then change. If the owner passes another one, that replaces it. */
export function useSelection<Item extends string | number>(given: readonly Item[] = []) {
  const { choice, choose } = useChoice<readonly Item[]>(JSON.stringify(given.map(String)), () => given);
  return [choice, choose] as const;
}
