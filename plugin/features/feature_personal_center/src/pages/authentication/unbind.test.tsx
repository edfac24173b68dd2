import { cloudOf } from '@norvane/devhost/cloudOf';
import { memoryOf } from '@norvane/devhost/memory';
import { parameters, type System } from '@norvane/devhost/parameters';
import { startSession } from '@norvane/devhost/session';
import { draw } from '@norvane/devhost/testing/draw';
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { PluginNavigator } from '@norvane/ui/src/plugin/PluginNavigator';
import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { Text, View } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { pages } from '../../root/pages';
import { QXAuthenticationSource } from '../../shell/authentication/Question';
import { successShownMs, unbindEmail, unbindMobile } from '../../shell/authentication/unbind';
import { useAuth } from '../../shell/authentication/useAuth';
import type { ProfileRoutes } from '../../shell/routes';
import { useInfoStore } from '../../shell/user/useInfoStore';
import { openAccountForm } from '../../testing/openAccountForm';

const cloud = cloudOf(parameters.world);
/** All that toasts have said. On a busy machine, one may be gone before the test looks. */
const said: string[] = [];
// A message is either a plain string or an object whose text comes from read().
useToastStore.subscribe(({ msg }) => said.push(typeof msg === 'string' ? msg : msg.read()));

async function tap(name: string) {
  // A press soon after another is dropped.
  await new Promise(resolve => setTimeout(resolve, 301));
  await page.getByRole('button', { name }).click();
}

/** Stands for the page on which users see what is linked. */
function Contacts() {
  // Each line starts the same flow with its own source and finish function. The contact is printed
  // from the info store, so a removed address shows up as "Mail undefined".
  const { startAuth } = useAuth();
  const { mobile, email } = useInfoStore();
  const { UnBindEmail, UnBindMobile } = QXAuthenticationSource;
  return (
    <>
      <Text
        onPress={() => startAuth({ source: UnBindMobile, finish: unbindMobile })}
      >{`Phone ${mobile}`}</Text>
      <Text onPress={() => startAuth({ source: UnBindEmail, finish: unbindEmail })}>{`Mail ${email}`}</Text>
    </>
  );
}

test('a contact goes after a proof, once, and the user is back where they began', async () => {
  startSession(await cloud.signIn('charlie@example.com', 'US'));
  draw(
    <View style={{ height: 844 }}>
      <PluginProviders>
        <PluginNavigator<ProfileRoutes>
          first="QXProfileDetail"
          pages={{ ...pages, QXProfileDetail: Contacts }}
          screenOptions={{ headerShown: false }}
        />
      </PluginProviders>
    </View>,
  );
  await page.getByText('Mail ').click();
  await tap('Password Verification');
  await page.getByLabelText('Enter password').fill('Passw0rd1');
  // Makes the next unlinking request fail as if there were no connection, after the password
  // itself was accepted.
  await cloud.answer({ path: '/api/v4/user/account/email/unbind', status: 0 });
  await tap('OK');
  await expect.poll(() => said).toContain('Network unavailable');
  // Holds the timer that closes the page after a success. Without this the page could be gone
  // before the test sees its button disabled.
  const leave = holdTimers(window, successShownMs);
  // The same page can be used again after the failure, so the user need not start over.
  await tap('OK');
  await expect.poll(() => said).toContain('Unlinked successfully.');
  await expect.element(page.getByRole('button', { name: 'OK' })).toBeDisabled();
  leave();
  await expect.element(page.getByText('Mail undefined')).toBeVisible();
  await expect.element(page.getByText('Phone 2025550123')).toBeVisible();
  // One request for the failed try and one for the successful try; the success message did not
  // allow a third.
  expect(await cloud.requests('/api/v4/user/account/email/unbind')).toHaveLength(2);
});

const store = 'encrypted/qx_feature_storage';
const lastLogin = { 'qx-lastLoginInfo': '{"userName":"xiaohong@example.com"}' };

/** A user who has the cloud unlink the e-mail address, on a phone that keeps the last sign-in. */
async function unlinkEmail(system?: System) {
  // A fresh name for each call gives each test a phone storage of its own, so that no test finds
  // what another one left.
  const world = crypto.randomUUID();
  // Must be filled before the page opens, as the plug-in should find a phone that already
  // remembers this sign-in.
  memoryOf(world).set(store, lastLogin);
  const signedIn = 'xiaohong@example.com';
  const user = await openAccountForm({ name: 'QXProfileDetail', signedIn, system, world });
  await user.tap('Email');
  await user.tap('Unlink');
  await user.tap('Password Verification');
  const path = '/api/v4/user/account/email/unbind';
  // The cloud's answer is held until answer() is called, which gives a test time to go back or to
  // break the storage while the request is on its way.
  await user.cloud.answer({ path, delay: 60_000 });
  await user.enterPassword();
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  return {
    ...user,
    // Lets the held answer through, so the unlinking finishes at a moment the test chooses.
    answer: () => user.cloud.release(path),
    /** What the phone keeps of the last sign-in. */
    kept: () => memoryOf(world).get(store),
  };
}

// The last column tells whether the user goes back before the cloud answers. In all three cases
// the unlinking itself must succeed.
test.each([
  ['android', 'waits', false],
  ['android', 'presses back meanwhile', true],
  ['ios', 'waits', false],
] as const)('on %s, whoever unlinks a contact and %s sees the profile next', async (system, _, leaves) => {
  const user = await unlinkEmail(system);
  if (leaves) user.host.back();
  await user.answer();
  if (!leaves) await user.sees('Unlinked successfully.');
  // The pages in the order in which they were seen. The profile has to follow the password page
  // directly, without the choice of proofs appearing in between.
  const views = ['QXProfileDetail', 'QXAuthenticationView', 'QXAuthenticationByPasswordView'];
  await expect.poll(user.views).toEqual([...views, 'QXProfileDetail']);
  await expect.element(user.screen.getByLabelText(/^Email Not linked/)).toBeVisible();
  // The message is about a page that was closed.
  if (leaves) await user.misses('Unlinked successfully.');
  // The remembered sign-in named the address that was just unlinked, so it must be forgotten even
  // when the user left early.
  await expect.poll(user.kept).toHaveProperty('qx-lastLoginInfo', '');
});

test('a phone that refuses to forget the last sign-in makes no failure of the unlinking', async () => {
  const user = await unlinkEmail();
  // Installed after the request has gone out and before its answer, so the write that fails is the
  // one following the unlinking.
  user.host.answer('EncryptedKvNative', 'setString', () => {
    throw new Error('Full');
  });
  await user.answer();
  await user.sees('Unlinked successfully.');
});

test('who unlinks a contact that has gone on another phone reads that, and then sees it', async () => {
  const user = await openAccountForm({ name: 'QXProfileDetail', signedIn: 'xiaohong@example.com' });
  await user.tap('Email');
  await user.tap('Unlink');
  await user.tap('Password Verification');
  const data = { nickname: '小红', mobile: '13900139000', countrycode: '86', hasPassword: true };
  // The account is already without its e-mail address here, while the page still shows the old
  // state. The answer is given up to nine times, enough for repeated loads of the profile.
  await user.cloud.answer({ path: '/api/v1/userInfo', answer: { code: 200, data }, times: 9 });
  // The cloud refuses with code 2026, which the user reads as a deleted e-mail and not as a
  // general failure.
  await user.cloud.answer({ path: '/api/v4/user/account/email/unbind', answer: { code: 2026 } });
  await user.enterPassword();
  await user.sees('The email has been deleted');
  // Two steps back, from the password page and from the choice of proofs, lead to the profile,
  // which must by now show the address as gone.
  user.host.back();
  user.host.back();
  await expect.element(user.screen.getByLabelText(/^Email Not linked/)).toBeVisible();
});
