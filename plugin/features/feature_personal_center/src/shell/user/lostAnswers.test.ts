import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { online } from '@norvane/sdk/src/limits/limits';
import { expect, test } from 'vitest';
import { openAccountForm } from '../../testing/openAccountForm';

type User = Awaited<ReturnType<typeof openAccountForm>>;

/** The cloud does what that path asks for, but nobody hears of it. */
async function loseAnswer(user: User, path: string, act: () => Promise<void>): Promise<void> {
  const giveUp = holdTimers(user.window, online.within);
  await user.cloud.answer({ path, delay: 60_000 });
  await act();
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  giveUp();
}

test('a change whose answer gets lost is found in the profile', async () => {
  const jo = await openAccountForm({ name: 'QXBindEmailView', signedIn: '7700900123' });
  await jo.type('Email', 'jo@example.com');
  await jo.tap('Get verification code');
  await jo.sees('Enter code');
  await loseAnswer(jo, '/api/v4/user/account/email/bind', () => jo.enterCode());
  await jo.sees('Successfully linked.');
});

test('a first password whose answer gets lost is known to be the one that was typed', async () => {
  const ada = await openAccountForm({ name: 'QXSetPasswordView', signedIn: 'ada@example.com' });
  await ada.sees('Set Login Password');
  await loseAnswer(ada, '/api/v3/user/password/set', () => ada.enterPassword('Longenough1'));
  await ada.sees('Password set successfully.');
});

test('a password that somebody sets never becomes that of the next user', async () => {
  const ada = await openAccountForm({ name: 'QXSetPasswordView', signedIn: 'ada@example.com' });
  await ada.sees('Set Login Password');
  const path = '/api/v3/key/sign';
  await ada.cloud.answer({ path, delay: 60_000 });
  await ada.enterPassword('Longenough1');
  await expect.poll(() => ada.cloud.requests(path)).toHaveLength(1);
  // Another plug-in signs in somebody who has a password.
  ada.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1000');
  const next = { nickname: 'Robin', email: 'user@example.com', hasPassword: true };
  ada.host.answer('QXAmbitUserTurboModule', 'getUserInfo', next);
  await ada.cloud.release(path);
  await ada.sees('Authentication');
  await ada.rests();
  const paths = (await ada.cloud.requests()).map(request => request.path);
  expect(paths.filter(asked => asked.includes('/password/'))).toEqual([]);
});

test('a changed password whose answer got lost counts on the next try', async () => {
  const user = await openAccountForm({ name: 'QXModifyPasswordView' });
  await user.tap('Password Verification');
  await user.enterPassword();
  await user.sees('Create New Password');
  await loseAnswer(user, '/api/v4/user/password/change', () => user.enterPassword('Passw0rd2'));
  await user.sees('Network unavailable');
  await user.enterPassword('Passw0rd2');
  await user.sees('Password updated successfully. Please log in again.');
});

test('a refusal is said at once, without a look at the profile', async () => {
  const jo = await openAccountForm({ name: 'QXBindEmailView', signedIn: '7700900123' });
  await jo.type('Email', 'jo@example.com');
  await jo.tap('Get verification code');
  await jo.sees('Enter code');
  const looks = await jo.cloud.requests('/api/v1/userInfo');
  await jo.enterCode('123450');
  await jo.sees('Invalid or incorrect verification code');
  expect(await jo.cloud.requests('/api/v1/userInfo')).toHaveLength(looks.length);
});
