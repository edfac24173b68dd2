import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { create } from 'zustand';

interface ToastOptions {
  position?: 'bottom' | 'center';
  /** How long it stays in full, in milliseconds. */
  duration?: number;
}

export interface Toast extends Required<ToastOptions> {
  /** Lets a text that is shown twice in a row appear anew. */
  id: number;
  text: Wording;
}

export const useProfileToastStore = create<{ toast?: Toast }>()(() => ({}));

/**
 * Shows a short message over all pages, in place of the one before. Only the cleared cache and sent feedback are told this
 * way: other pages use the UI kit's toast.
 */
export const showToast = (text: Wording, { position = 'bottom', duration = 2000 }: ToastOptions = {}): void =>
  useProfileToastStore.setState(({ toast }) => ({
    toast: { id: (toast?.id ?? 0) + 1, text, position, duration },
  }));
