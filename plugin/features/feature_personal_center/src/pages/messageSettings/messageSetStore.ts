import { create } from 'zustand';
import { type MessageSettings, nothingChosen } from './messageSettings';

interface MessageSetState extends MessageSettings {
  /** Consent to events and promotions, which is no part of the configuration. */
  serviceRecommendSwitch: boolean;
}

/** What the switches of the message settings show. */
export const messageSetStore = create<MessageSetState>()(() => ({
  ...nothingChosen,
  serviceRecommendSwitch: false,
}));
