import type { News } from '@norvane/devhost/cloud/news';
import type { Host } from '@norvane/devhost/host';
import { openScreen } from '@norvane/devhost/testing/openScreen';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect } from 'vitest';

const robin = 1000;

/** Opens the message center of a user, with what a person does and sees there. */
export async function openMessageCenter(options: PhoneOptions = {}, prepare?: (host: Host) => void) {
  // Without encrypted stores, the plain one shows what is kept.
  const user = await openScreen(
    'MessageApp',
    { signedIn: '1', without: 'EncryptedKvNative', ...options },
    prepare,
  );
  const { document, localStorage } = user.window;

  return {
    ...user,
    /** The page in front. */
    title: () => expect.poll(() => user.screen.getByRole('heading').first().element().textContent),
    /** The rows with a red dot. */
    badges: () =>
      expect.poll(() =>
        [...document.querySelectorAll('[role=button]')]
          .filter(row => [...row.querySelectorAll<HTMLElement>('*')].some(part => part.offsetWidth === 8))
          .map(row => row.textContent),
      ),
    /** Something reaches the user, and the phone app shows the message center again. */
    async hear(news: News) {
      // Until then, all that the cloud has counts as seen.
      const mark = () => localStorage.getItem(`messageCenter@${robin}:vacuum-${robin}`);
      await expect.poll(mark).toBeTruthy();
      await user.cloud.tell(robin, news);
      user.host.emit('MessageCenterWillAppear');
    },
  };
}
