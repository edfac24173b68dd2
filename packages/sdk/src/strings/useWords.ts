import { useLanguageStore } from './useLanguageStore';
import type { Wording } from './Wording';

/** Puts into words what there is to say, if anything. The caller is drawn anew when the language changes. */
export function useWords(): (wording?: Wording | string) => string {
  useLanguageStore(store => store.language);
  return (wording = '') => (typeof wording === 'string' ? wording : wording.read());
}
