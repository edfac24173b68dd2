import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useLayoutEffect } from 'react';
import { CorvAccountHeader } from './CorvAccountHeader';
import { useLoginNavigation } from './useLoginNavigation';

/** Pages slide in from where the language's lines end. Most draw a header of their own, so `show` is false. */
export function useToolbar(show: boolean, title = '', showRegion = false): void {
  const navigation = useLoginNavigation();
  const isRTL = useLanguageStore(isRTLLanguage);
  useLayoutEffect(() => {
    navigation.setOptions({
      animation: isRTL ? 'slide_from_left' : 'slide_from_right',
      headerShown: show,
      headerTitle: title,
      header: () => <CorvAccountHeader title={title} showRegion={showRegion} />,
    });
  }, [navigation, isRTL, show, title, showRegion]);
}
