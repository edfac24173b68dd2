import type { News } from '@norvane/devhost/cloud/news';
import type { Prepare } from '@norvane/devhost/host';
import { openScreen } from '@norvane/devhost/testing/openScreen';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect } from 'vitest';

const robin = 1000;

/** Opens the message center for a signed-in user, with helpers for what a person does and sees there. */
export async function openMessageCenter(options: PhoneOptions = {}, prepare?: Prepare) {
  // Without an encrypted store, tests can read the plain one.
  const user = await openScreen(
    'MessageApp',
    { signedIn: '1', without: 'EncryptedKvNative', ...options },
    prepare,
  );
  const { document, localStorage } = user.window;

  return {
    ...user,
    /** Expects the title of the page in front. */
    title: () => expect.poll(() => user.screen.getByRole('heading').first().element().textContent),
    /** Expects the rows that have a red dot. */
    badges: () =>
      expect.poll(() =>
        [...document.querySelectorAll('[role=button]')]
          .filter(row => [...row.querySelectorAll<HTMLElement>('*')].some(part => part.offsetWidth === 8))
          .map(row => row.textContent),
      ),
    /** Sends the user a message, and shows the message center again. */
    async hear(news: News) {
      // A message only counts as new once the store has a mark for those before it.
      const mark = () => localStorage.getItem(`messageCenter@${robin}:vacuum-${robin}`);
      await expect.poll(mark).toBeTruthy();
      await user.cloud.tell(robin, news);
      user.host.emit('MessageCenterWillAppear');
    },
  };
}
