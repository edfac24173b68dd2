import { useLanguage } from '../strings/useLanguage';
import { useLanguageStore } from '../strings/useLanguageStore';
import { useAdjustDefaultFont } from './useAdjustDefaultFont';

/** A hook for the root of every plug-in: texts follow the language of the phone app. */
export function CommonSDKInit(): void {
  useLanguage(useLanguageStore(store => store.setLanguage));
  useAdjustDefaultFont();
}
