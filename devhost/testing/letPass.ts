import { flushSync } from 'react-dom';
import { vi } from 'vitest';

/**
 * Lets fake time pass, and renders what that has changed. `expect.poll` also lets fake time pass, with each try: on a
 * busy machine, that can be too much.
 */
export function letPass(ms: number): void {
  flushSync(() => vi.advanceTimersByTime(ms));
}
