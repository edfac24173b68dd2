import '@norvane/devhost/host';
import { draw } from '@norvane/devhost/testing/draw';
import { expect, test } from 'vitest';
import { useUpToDate } from './useUpToDate';

const loaded: string[] = [];

function Page({ user }: { user: string }) {
  // Answers a promise, which React must not take for the clean-up of an effect.
  useUpToDate(async () => void loaded.push(user), user);
  return null;
}

test('a page loads for each user, and again after a moment without network', async () => {
  const { redraw } = draw(<Page user="Jo" />);
  redraw(<Page user="Sam" />);
  await expect.poll(() => loaded).toEqual(['Jo', 'Sam']);
  window.host.setOnline(false);
  window.host.setOnline(true);
  await expect.poll(() => loaded).toEqual(['Jo', 'Sam', 'Sam']);
});
