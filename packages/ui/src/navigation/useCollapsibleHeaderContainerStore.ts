import { create } from 'zustand';
import type { TypedNavigation } from './useTypedNavigation';

/** The action of the back button on pages that don't have one of their own. */
export type BackHandler = (navigation: TypedNavigation) => void;

interface CollapsibleHeaderContainerState {
  goBack: BackHandler | null;
  setGoBack(handler: BackHandler): void;
}

/** Passes the back action from the plug-in's root to its pages. It is kept when the navigator unmounts. */
export const useCollapsibleHeaderContainerStore = create<CollapsibleHeaderContainerState>()(set => ({
  goBack: null,
  setGoBack: goBack => set({ goBack }),
}));
