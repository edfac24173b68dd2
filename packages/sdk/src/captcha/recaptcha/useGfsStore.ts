import { create } from 'zustand';
import type { AFSCallback } from '../CaptchaResult';

export interface GfsStore {
  gfsCallback?: AFSCallback;
  isVisible: boolean;
  /** The site key. */
  token: string;
  serverUrl: string;
  action: string;
}

export const useGfsStore = create<GfsStore>(() => ({
  isVisible: false,
  token: '',
  serverUrl: '',
  action: '',
}));
