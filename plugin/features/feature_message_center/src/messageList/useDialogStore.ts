import { create } from 'zustand';

/** The question whether to clear a list. */
interface DialogStore {
  showing: boolean;
  /** The key of the page that asks: others may lie below it, or just be opening above. */
  page?: string;
  setDialogVisible(showing: boolean, page?: string): void;
}

export const useDialogStore = create<DialogStore>()(set => ({
  showing: false,
  setDialogVisible: (showing, page) => set({ showing, page }),
}));
