import { useLoadingStore } from './useLoadingStore';

/**
 * Sends a form unless the plug-in is busy. The loading overlay keeps fingers away, but neither a second tap that comes
 * before it nor the return key.
 */
export function submitUnlessBusy(submit: () => void): void {
  if (!useLoadingStore.getState().isLoading) submit();
}
