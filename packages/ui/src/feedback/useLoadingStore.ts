import { create } from 'zustand';

interface LoadingState {
  isLoading: boolean;
  showLoading(): void;
  hideLoading(): void;
  /** Shows that the plug-in is busy until what it answers is called. */
  beginTask(): () => void;
}

/**
 * Whether the plug-in shows that it is busy. It is a switch, so one `hideLoading` undoes any number of `showLoading`;
 * tasks count beside it, each for itself.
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
