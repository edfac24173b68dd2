import { create } from 'zustand';
import type { TypedNavigation } from './useTypedNavigation';

/** What a page's back button does when the page has no way of its own. */
export type BackHandler = (navigation: TypedNavigation) => void;

interface CollapsibleHeaderContainerState {
  goBack: BackHandler | null;
  setGoBack(handler: BackHandler): void;
}

/** Carries the root's back handler to the pages; it outlives the navigator that published it. */
export const useCollapsibleHeaderContainerStore = create<CollapsibleHeaderContainerState>()(set => ({
  goBack: null,
  setGoBack: goBack => set({ goBack }),
}));
