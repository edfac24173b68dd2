import { BusyCover } from '@norvane/ui/src/feedback/BusyCover';
import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import { useSpokenWait } from '@norvane/ui/src/feedback/useSpokenWait';
import { useThemeStore } from '../shell/theme/useThemeStore';

/** Covers the pages while the plug-in is busy. */
export function LoginLoadingOverlay() {
  const isLoading = useLoadingStore(store => store.isLoading);
  const animation = useThemeStore(store => store.theme.lotties.Loading);
  const label = useSpokenWait(isLoading);
  return isLoading && <BusyCover animation={animation} label={label} />;
}
