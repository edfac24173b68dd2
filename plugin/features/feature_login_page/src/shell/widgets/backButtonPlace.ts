import { isLowWindow } from '@norvane/ui/src/page/isLowWindow';

/** Where the back button begins in a window of this height, and where pages can begin to scroll below it. */
export const backButtonPlace = (windowHeight: number): { top: number; end: number } =>
  isLowWindow(windowHeight) ? { top: 28, end: 52 } : { top: 63, end: 91 };
