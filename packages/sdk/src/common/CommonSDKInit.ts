import { useLanguage } from '../strings/useLanguage';
import { useLanguageStore } from '../strings/useLanguageStore';
import { useAdjustDefaultFont } from './useAdjustDefaultFont';

/** A hook for the root of every plug-in. It keeps texts and their direction in the phone app's language. */
export function CommonSDKInit(): void {
  useLanguage(useLanguageStore(store => store.setLanguage));
  useAdjustDefaultFont();
}
