import type { News } from '@norvane/devhost/cloud/news';
import type { Host } from '@norvane/devhost/host';
import { openPlugin, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect } from 'vitest';
import { page } from 'vitest/browser';

const robin = 1000;

/** Opens the message center of a user, with what a person does and sees there. */
export async function openMessageCenter(options: PhoneOptions = {}, prepare?: (host: Host) => void) {
  // Without encrypted stores, the plain one shows what is kept.
  const phone = await openPlugin(
    'MessageApp',
    { signedIn: '1', without: 'EncryptedKvNative', ...options },
    prepare,
  );
  const { frameElement, document, localStorage } = phone.window;
  if (!frameElement) throw new Error('The plug-in has no frame');
  const screen = page.frameLocator(page.elementLocator(frameElement));
  const calls = (name: RegExp) =>
    phone.host.calls.filter(({ method }) => name.test(method)).map(({ method, args }) => [method, ...args]);

  return {
    ...phone,
    screen,
    /** What the phone app was asked, by the name of the method. */
    calls,
    async tap(name: string) {
      // A press soon after another is dropped.
      await new Promise(resolve => setTimeout(resolve, 301));
      // Rows speak more than their title.
      await screen.getByRole('button', { name: new RegExp(`^${name}`) }).click();
    },
    sees: (text: string) => expect.element(screen.getByText(text, { exact: true }).last()).toBeVisible(),
    misses: (text: string) => expect.element(screen.getByText(text, { exact: true })).not.toBeInTheDocument(),
    /** The page in front. */
    title: () => expect.poll(() => screen.getByRole('heading').first().element().textContent),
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
      await phone.cloud.tell(robin, news);
      phone.host.emit('MessageCenterWillAppear');
    },
    /** The pages as statistics know them, in the order in which they came to the front. */
    views: () => calls(/^eventRecordView$/).map(([, , to]) => to),
  };
}
