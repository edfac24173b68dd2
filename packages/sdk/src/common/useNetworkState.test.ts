import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { openScreen } from '@norvane/devhost/testing/openScreen';
import { expect, test } from 'vitest';

test('a page with much that listens asks no more often whether there is internet', async () => {
  const asked: unknown[] = [];
  const user = await openScreen('ProfilePage', { signedIn: '1' }, (_, window) => {
    const { fetch } = window;
    window.fetch = (...request) => {
      asked.push(request[0]);
      return fetch(...request);
    };
    // The library asks again every minute.
    holdTimers(window, 60_000);
  });
  await user.sees('Robin');
  await user.rests();
  expect(asked.filter(address => String(address).endsWith('/files/avatar.png'))).toHaveLength(2);
});
