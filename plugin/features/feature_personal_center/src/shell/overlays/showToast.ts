import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';

/** Shows a short message over all pages. */
export const showToast = (text: string): void => useToastStore.getState().showToast(text);
