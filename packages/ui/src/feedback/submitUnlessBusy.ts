import { useLoadingStore } from './useLoadingStore';

/**
 * Submits a form unless the plug-in is busy. The loading overlay blocks touches, but not the return key, nor a second
 * tap before the overlay appears.
 */
export function submitUnlessBusy(submit: () => void): void {
  if (!useLoadingStore.getState().isLoading) submit();
}
