import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { create } from 'zustand';

/** How long a toast stays, in milliseconds. */
export enum ToastDuration {
  Short = 1500,
  Long = 3000,
}

interface Toast {
  duration: ToastDuration;
  isToasting: boolean;
  /** A `Wording` follows the language, a plain text doesn't. */
  msg: Wording | string;
}

interface ToastState extends Toast {
  showToast(msg: Toast['msg']): void;
  showToastLong(msg: Toast['msg']): void;
  hideToast(): void;
}

export const noToast: Toast = { duration: ToastDuration.Short, isToasting: false, msg: '' };

/** The toast, a short message over the pages. A new one replaces the one before. */
export const useToastStore = create<ToastState>()(set => ({
  ...noToast,
  showToast: msg => set({ isToasting: true, msg, duration: ToastDuration.Short }),
  showToastLong: msg => set({ isToasting: true, msg, duration: ToastDuration.Long }),
  hideToast: () => set(noToast),
}));
