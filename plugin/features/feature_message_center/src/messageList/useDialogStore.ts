import { create } from 'zustand';

/** The state of the dialog that asks before a list is cleared. */
interface DialogStore {
  showing: boolean;
  /** The key of the page that the dialog belongs to. Other lists may be open below or above it. */
  page?: string;
  setDialogVisible(showing: boolean, page?: string): void;
}

export const useDialogStore = create<DialogStore>()(set => ({
  showing: false,
  setDialogVisible: (showing, page) => set({ showing, page }),
}));
