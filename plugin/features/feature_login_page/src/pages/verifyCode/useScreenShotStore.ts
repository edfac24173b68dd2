import { create } from 'zustand';

interface ScreenShotState {
  isScreenShotShowCheckTipsView: boolean;
  isScreenShotShowPasteMock: boolean;
  isScreenShotShowPasteTipsView: boolean;
  setIsScreenShotShowCheckTipsView(shows: boolean): void;
  setIsScreenShotShowPasteMock(shows: boolean): void;
  setIsScreenShotShowPasteTipsView(shows: boolean): void;
}

/** Holds still what passes quickly, for pictures of the app in stores and manuals. */
export const useScreenShotStore = create<ScreenShotState>()(set => ({
  isScreenShotShowCheckTipsView: false,
  isScreenShotShowPasteMock: false,
  isScreenShotShowPasteTipsView: false,
  setIsScreenShotShowCheckTipsView: shows => set({ isScreenShotShowCheckTipsView: shows }),
  setIsScreenShotShowPasteMock: shows => set({ isScreenShotShowPasteMock: shows }),
  setIsScreenShotShowPasteTipsView: shows => set({ isScreenShotShowPasteTipsView: shows }),
}));
