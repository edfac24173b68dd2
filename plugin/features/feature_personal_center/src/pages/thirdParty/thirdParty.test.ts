/*
 * Plays linking and unlinking from the tap on a row to the request that reaches the cloud. The
 * account that is signed in decides what is linked at the start, and the system decides which
 * platforms have a row. Failures are set at three places: in the phone's answer, in the cloud's
 * answer and in the network. Delayed answers are let go by hand, which fixes the order of events.
 */
import { personal } from '@norvane/sdk/src/limits/limits';
import { hurry } from '@norvane/sdk/src/testing/hurry';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

/**
 * Android is enough for most rows, but the one for Apple appears on iOS only.
 */
const open = (signedIn: string, system: 'android' | 'ios' = 'android') =>
  openPersonalCenter({ name: 'QXThirdPartyAccountView', signedIn, system });

test('an account is unlinked after a question, and can be linked again', async () => {
  const user = await open('bound@example.com', 'ios');
  await user.tap('Apple ID Linked');
  // Cancelling must leave the account linked, or the next tap would not find its row. The count of
  // unbind requests at the end shows that only OK sent one.
  await user.tap('Cancel');
  await user.tap('Apple ID Linked');
  await user.tap('OK');
  await user.sees('Unlinked successfully.');
  await user.tap('Apple ID Pending link');
  await user.sees('Successfully linked.');
  await expect.element(user.screen.getByLabelText(/^Apple ID Linked/)).toBeVisible();
  // For Apple the token goes out as `platforminfo`, with the code beside it. For other platforms
  // the code takes the first place and `authcode` stays empty.
  const [link] = await user.cloud.requests('/api/v1/third/bind');
  expect(link?.fields).toMatchObject({
    platform: 'APPLE',
    platforminfo: 'apple-alex',
    authcode: 'apple-code',
  });
  expect(await user.cloud.requests('/api/v1/third/unbind')).toHaveLength(1);
});

// In the first row linking stops before WeChat is asked for anything. In the second, the answer
// lacks the `code` that counts as proof, which is treated as a failure.
test.each([
  ['is not installed', 'isPlatformAppInstalled', false, 'WeChat not installed'],
  ['vouches for nobody', 'getThirdPartyAuthToken', {}, 'WeChat authorization failed.'],
])('a platform that %s links nothing', async (_, method, reply, message) => {
  const user = await open('86 13800138000');
  user.host.answer('QXAuthTurboModule', method, reply);
  await user.tap('WeChat Pending link');
  await user.sees(message);
  expect(await user.cloud.requests('/api/v1/third/bind')).toEqual([]);
});

test('a platform that never answers is given up without a word', async () => {
  const user = await open('86 13800138000');
  hurry(user.window, personal);
  user.host.answer('QXAuthTurboModule', 'getThirdPartyAuthToken', () => new Promise(() => {}));
  await user.tap('WeChat Pending link');
  // Time for a message that must not come.
  await new Promise(resolve => setTimeout(resolve, 300));
  // `elements` returns an empty list where nothing matches, so absence can be compared without
  // waiting.
  expect(user.screen.getByText('WeChat authorization failed.').elements()).toEqual([]);
});

test('what the cloud refuses stays as it was', async () => {
  const user = await open('86 13800138000');
  // This code has a text of its own, which names the reason. Other refusals to link share a
  // general one.
  await user.cloud.answer({ path: '/api/v1/third/bind', answer: { code: 2029 } });
  await user.tap('WeChat Pending link');
  await user.sees('This third-party account is linked to another Norvane account.');
  await user.tap('OK');
  await expect.element(user.screen.getByLabelText(/^WeChat Pending link/)).toBeVisible();
});

test('a refusal is said at once, and the list is read after that', async () => {
  const user = await open('bound@example.com', 'ios');
  await user.sees('Apple ID');
  // The first reading of the list must be over, or it would take the delayed answer that is meant
  // for the second.
  await user.rests();
  const list = '/api/v1/third/bindinglist';
  await user.cloud.answer({ path: '/api/v1/third/unbind', answer: { code: 9001 } });
  await user.cloud.answer({ path: list, answer: { code: 200, data: [] }, delay: 60_000 });
  await user.tap('Apple ID Linked');
  await user.tap('OK');
  await user.sees('Illegal request');
  await user.tap('OK');
  // One request comes from opening the page, the other from the refusal. The message was seen
  // while the second was still held back, so it did not wait for the list.
  await expect.poll(() => user.cloud.requests(list)).toHaveLength(2);
  await user.cloud.release(list);
  // The list now comes back empty, so the row changes even though unlinking was refused: what the
  // cloud lists wins.
  await expect.element(user.screen.getByLabelText(/^Apple ID Pending link/)).toBeVisible();
});

test.each([
  ['linked', '13800138000', 'WeChat Pending link', '/api/v1/third/bind'],
  ['unlinked', 'google-mika', 'Google Linked', '/api/v1/third/unbind'],
])('whoever goes back while an account is %s still hears that it failed', async (_, signedIn, row, path) => {
  // Starts one page earlier, so that there is a page to go back to.
  const user = await openPersonalCenter({ name: 'QXProfileDetail', signedIn });
  await user.tap('Third-Party Account');
  await user.cloud.answer({ path, answer: { code: 9001 }, delay: 60_000 });
  await user.tap(row);
  if (path.endsWith('unbind')) await user.tap('OK');
  // The request has to be on its way before the user leaves, otherwise the test would not cover a
  // late failure.
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  user.host.back();
  await user.sees('Log Out');
  await user.cloud.release(path);
  await user.sees('Illegal request');
});

test('links that are not known are not shown, and are read once the network is back', async () => {
  const user = await openPersonalCenter({ name: 'QXProfileDetail', signedIn: 'google-mika' });
  // The profile is loaded while there is a network. After that only the links are unknown, and an
  // unknown list must not look like an empty one.
  await user.sees('Mika');
  user.host.setOnline(false);
  await user.tap('Third-Party Account');
  await user.sees('Failed to get linking status.');
  await user.misses('No history');
  user.host.setOnline(true);
  await expect.element(user.screen.getByLabelText(/^Google Linked/)).toBeVisible();
});

test('nothing is said to be missing while nobody knows where the user lives', async () => {
  // Without a profile the country is unknown, and so is which platforms to show. The page must
  // then report a failure instead of an empty list.
  const user = await openPersonalCenter(
    { name: 'QXThirdPartyAccountView', signedIn: 'xiaohong@example.com' },
    host => host.answer('QXAmbitUserTurboModule', 'getUserInfo', null),
  );
  await user.sees('Failed to get linking status.');
  await user.misses('No history');
});
