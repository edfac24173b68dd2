import type { Prepare } from '@norvane/devhost/host';
import { openScreen } from '@norvane/devhost/testing/openScreen';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect } from 'vitest';

/**
 * Opens the personal center on the page `name`. Unless `signedIn` names somebody else, the user is Robin, whose devices
 * stand in `devhost/cloud/appliances.ts`.
 */
export async function openPersonalCenter(options: PhoneOptions = {}, prepare?: Prepare) {
  const user = await openScreen('ProfilePage', { signedIn: '1', ...options }, prepare);
  const { document } = user.window;
  return {
    ...user,
    /** Expects how many red dots show. */
    redDots: () =>
      expect.poll(
        () => [...document.querySelectorAll('div')].filter(({ offsetWidth }) => offsetWidth === 6).length,
      ),
  };
}
