import { statusBarHeight } from '@norvane/sdk/src/common/statusBarHeight';

/** Where something that `measureInWindow` has found stands in a window that covers the status bar, too. */
export const fromScreenTop = (y: number) => y + statusBarHeight();
