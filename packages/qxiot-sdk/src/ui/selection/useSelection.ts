import { useChoice } from '@norvane/ui/src/picker/useChoice';

/** What is selected: what the owner gives, until a tap. Other content counts as a new gift, another list doesn't. */
export function useSelection<Item extends string | number>(given: readonly Item[] = []) {
  const { choice, choose } = useChoice<readonly Item[]>(JSON.stringify(given.map(String)), () => given);
  return [choice, choose] as const;
}
