import { useEffect } from 'react';
import { isRTLLanguage } from '../strings/isRTLLanguage';
import { useLanguageStore } from '../strings/useLanguageStore';
import { adjustDefaultFont } from './adjustDefaultFont';

export function useAdjustDefaultFont(): void {
  const isRTL = useLanguageStore(isRTLLanguage);
  useEffect(() => adjustDefaultFont(isRTL), [isRTL]);
}
