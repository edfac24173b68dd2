/*
 * Walks through setting a first password and changing an existing one, against a cloud whose
 * answers can be delayed or replaced. The tests compare what the user sees with the requests that
 * the cloud received and with the calls of `doLogout`. Several of them leave the page or change
 * the user in the middle of a save, so they wait for the request or the message before the next
 * step.
 */
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { signInElsewhere } from '@norvane/devhost/testing/signInElsewhere';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { openAccountForm } from '../../testing/openAccountForm';

const setting = '/api/v3/user/password/set';
const changing = '/api/v4/user/password/change';

test('a first password is set once, by the rule, and the page closes', async () => {
  const ada = await openAccountForm({ name: 'QXSetPasswordView', signedIn: 'ada@example.com' });
  await ada.sees('Set Login Password');
  await expect.element(ada.screen.getByLabelText('Enter password')).toHaveFocus();
  // Too short to be a password at all, so the button stays disabled. The next one can be submitted
  // but breaks the format rule, which is told by a message and sends nothing.
  await ada.type('Enter password', 'short12');
  await expect.element(ada.screen.getByRole('button', { name: 'OK' })).toBeDisabled();
  await ada.enterPassword('only lower 1');
  await ada.sees('Invalid password format. Please try again.');
  await ada.enterPassword('Longenough1');
  await ada.sees('Password set successfully.');
  // The form is done while the message shows, so the password can't be sent twice before the page
  // closes.
  await expect.element(ada.screen.getByRole('button', { name: 'OK' })).toBeDisabled();
  await expect.poll(() => ada.host.closed).toBe(true);
  // A single change proves that the refused password never reached the cloud.
  expect(await ada.changes()).toMatchObject([{ path: setting, password: 'Longenough1' }]);
});

test('on a turned phone, the button is in the bar, where it also waits for a password', async () => {
  const ada = await openAccountForm({ name: 'QXSetPasswordView', signedIn: 'ada@example.com' });
  await expect.element(ada.screen.getByLabelText('Enter password')).toHaveFocus();
  ada.window.frameElement?.setAttribute('style', 'border: 0; width: 568px; height: 320px');
  const button = ada.screen.getByRole('button', { name: 'OK' });
  // A lower edge within the top 56 pixels of a window 320 high places the button in the bar.
  await expect.poll(() => button.element().getBoundingClientRect().bottom).toBeLessThan(56);
  await expect.element(button).toHaveAttribute('aria-disabled', 'true');
  await ada.enterPassword('Longenough1');
  await ada.sees('Password set successfully.');
});

test.each([
  ['QXSetPasswordView', 'android'],
  ['QXModifyPasswordView', 'android'],
  ['QXModifyPasswordView', 'ios'],
] as const)('%s, opened alone on %s, changes a password only after a proof', async (name, system) => {
  // This user has a password, so `QXSetPasswordView` asks for a proof as well. `enterPassword`
  // without an argument types the current one: the first time it proves the owner, the second time
  // it is refused for being the old one.
  const user = await openAccountForm({ name, system });
  await user.tap('Password Verification');
  await user.enterPassword();
  await user.sees('Create New Password');
  await user.enterPassword();
  await user.sees('The old and new password must not match.');
  await user.enterPassword('Passw0rd2');
  await user.sees('Password updated successfully. Please log in again.');
  // Leaving doesn't spare the user what was announced.
  user.host.back();
  // The sign-out comes from a timer that the closed page doesn't stop.
  await expect.poll(() => user.calls(/^doLogout$/)).toHaveLength(1);
  expect(await user.changes()).toMatchObject([
    { path: changing, authType: 'PASSWORD', password: 'Passw0rd1', newPassword: 'Passw0rd2' },
  ]);
});

test('a typed password is gone when somebody comes back from the next page', async () => {
  const user = await openAccountForm({ name: 'QXModifyPasswordView' });
  await user.tap('Password Verification');
  await user.enterPassword();
  await user.sees('Create New Password');
  user.host.back();
  await user.misses('Create New Password');
  await expect.element(user.screen.getByLabelText('Enter password')).toHaveValue('');
});

test('whoever leaves while a new password is saved learns that the old one is gone', async () => {
  const user = await openAccountForm({ name: 'QXProfileDetail' });
  await user.tap('Login Password');
  await user.tap('Password Verification');
  await user.enterPassword();
  await user.sees('Create New Password');
  // The long delay holds the answer until `release`, so the user surely leaves during the save.
  await user.cloud.answer({ path: changing, delay: 60_000 });
  await user.enterPassword('Passw0rd2');
  // Going back before the request has arrived would test leaving without a save.
  await expect.poll(() => user.cloud.requests(changing)).toHaveLength(1);
  user.host.back();
  await user.cloud.release(changing);
  await user.sees('Password updated successfully. Please log in again.');
  await expect.poll(() => user.calls(/^doLogout$/)).toHaveLength(1);
});

test('whoever leaves while a first password is saved hears that it failed', async () => {
  const user = await openAccountForm({ name: 'QXProfileDetail', signedIn: 'ada@example.com' });
  await user.tap('Login Password');
  await user.cloud.answer({ path: setting, answer: { code: 9002 }, delay: 60_000 });
  await user.enterPassword('Longenough1');
  await expect.poll(() => user.cloud.requests(setting)).toHaveLength(1);
  user.host.back();
  // The page behind has to be in front before the failure is let through; otherwise the form
  // itself could have shown the message.
  await user.sees('Log Out');
  await user.cloud.release(setting);
  await user.sees('Too many request; please try again later');
});

test('a new password signs out nobody who has signed in since', async () => {
  // Both sign-ins have to share one world for the second to replace the user of this page.
  const world = crypto.randomUUID();
  const user = await openAccountForm({ name: 'QXProfileDetail', world });
  await user.tap('Login Password');
  await user.tap('Password Verification');
  await user.enterPassword();
  await user.sees('Create New Password');
  // Has to equal `successShownMs` in `ModifyPasswordPage`, or the sign-out isn't held back. The
  // returned function lets it run.
  const signOut = holdTimers(user.window, 1500);
  await user.enterPassword('Passw0rd2');
  await user.sees('Password updated successfully. Please log in again.');
  await signInElsewhere(world, 'charlie@example.com');
  user.host.emit('QXProfilePluginViewWillAppearEvent');
  // Waits until the page knows the new user, so that the late sign-out meets a changed session.
  await user.sees('Charlie');
  signOut();
  // A call that must not happen can only be ruled out once everything has settled.
  await user.rests();
  expect(user.calls(/^doLogout$/)).toEqual([]);
});

test('the return key submits each form on the way to a new password', async () => {
  const user = await openAccountForm({ name: 'QXModifyPasswordView' });
  await user.tap('Password Verification');
  await user.type('Enter password', 'Passw0rd1');
  await userEvent.keyboard('{Enter}');
  await user.sees('Create New Password');
  await user.type('Enter password', 'Passw0rd2');
  await userEvent.keyboard('{Enter}');
  await user.sees('Password updated successfully. Please log in again.');
});

test('without network nobody is taken for a user without a password, and the page goes on with the network', async () => {
  const user = await openAccountForm({ name: 'QXSetPasswordView' }, host => host.setOnline(false));
  await user.sees('Network unavailable');
  user.host.setOnline(true);
  // Back online, the user turns out to have a password, so the proof is asked for instead of a
  // first password.
  await user.sees('Authentication');
});
