import { createStore, useStore } from 'zustand';
import { type MessageSettings, nothingChosen } from './messageSettings';

interface MessageSetState extends MessageSettings {
  /** Consent to events and promotions, which the cloud keeps apart from the other settings. */
  serviceRecommendSwitch: boolean;
}

/** What the switches of the message settings show. */
export const messageSetStore = createStore<MessageSetState>()(() => ({
  ...nothingChosen,
  serviceRecommendSwitch: false,
}));

export const useMessageSwitches = () => useStore(messageSetStore);
