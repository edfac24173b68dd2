import { create } from 'zustand';
import type { AFSCallback } from '../CaptchaResult';

export interface AfsStore {
  afsCallback?: AFSCallback;
  isVisible: boolean;
  /** Region, prefix and scene of the maker's captcha account, joined by commas. */
  token: string;
}

export const useAfsStore = create<AfsStore>(() => ({ isVisible: false, token: '' }));
