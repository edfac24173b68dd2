import { create } from 'zustand';

interface LoadingState {
  isLoading: boolean;
  showLoading(): void;
  hideLoading(): void;
}

/** Whether the plug-in shows that it is busy: a switch, so one `hideLoading` undoes any number of `showLoading`. */
export const useLoadingStore = create<LoadingState>()(set => ({
  isLoading: false,
  showLoading: () => set({ isLoading: true }),
  hideLoading: () => set({ isLoading: false }),
}));
