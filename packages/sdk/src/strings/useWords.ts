import { useLanguageStore } from './useLanguageStore';
import type { Wording } from './Wording';

/**
 * Returns a function that turns a `Wording` into text; without one, the text is empty. The component renders again when
 * the language changes.
 */
export function useWords(): (wording?: Wording | string) => string {
  useLanguageStore(store => store.language);
  return (wording = '') => (typeof wording === 'string' ? wording : wording.read());
}
