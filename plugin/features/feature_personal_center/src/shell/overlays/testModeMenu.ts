import { create } from 'zustand';

export const useTestModeMenuStore = create<{ isVisible: boolean }>()(() => ({ isVisible: false }));

/** Lets testers switch the language of the plug-in on the spot. */
export const testModeMenu = {
  show: () => useTestModeMenuStore.setState({ isVisible: true }),
  hide: () => useTestModeMenuStore.setState({ isVisible: false }),
};
