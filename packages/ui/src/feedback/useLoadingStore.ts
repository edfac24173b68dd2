import { create } from 'zustand';

interface LoadingState {
  isLoading: boolean;
  showLoading(): void;
  hideLoading(): void;
  /** Shows the loading overlay until the returned function is called. */
  beginTask(): () => void;
}

/**
 * Whether the loading overlay is visible. `showLoading` and `hideLoading` work like a switch, so one `hideLoading`
 * undoes several `showLoading`. Each task counts on its own beside that.
 */
export const useLoadingStore = create<LoadingState>()(set => {
  let isSwitchedOn = false;
  const tasks = new Set<symbol>();
  const update = () => set({ isLoading: isSwitchedOn || tasks.size > 0 });
  const turn = (isOn: boolean) => () => {
    isSwitchedOn = isOn;
    update();
  };
  return {
    isLoading: false,
    showLoading: turn(true),
    hideLoading: turn(false),
    beginTask() {
      const task = Symbol();
      tasks.add(task);
      update();
      return () => {
        tasks.delete(task);
        update();
      };
    },
  };
});
