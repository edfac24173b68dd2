import { useIsLowWindow } from './useIsLowWindow';

/** Where the back button begins, and where pages can begin to scroll below it. */
export const useBackButtonPlace = (): { top: number; end: number } =>
  useIsLowWindow() ? { top: 28, end: 52 } : { top: 63, end: 91 };
