import { quick } from '@norvane/sdk/src/limits/limits';
import { hurry } from '@norvane/sdk/src/testing/hurry';
import { expect, test } from 'vitest';
import { openSignIn, type SignIn } from '../testing/openSignIn';

const address = 'user@example.com';

/** Opens sign-in on a phone that doesn't answer until `wake` is called. By then all time limits are over. */
async function openOnSlowPhone() {
  const awake = Promise.withResolvers<void>();
  const user = await openSignIn({}, (host, phone) => {
    hurry(phone, quick);
    const facts = [
      ['QXAuthTurboModule', 'getDefaultRegion', 'DE'],
      ['QXAuthTurboModule', 'supportsPlatformQuickLogin', true],
      ['QXAuthTurboModule', 'checkOnepassAvailable', true],
      ['LocalizationModule', 'getLanguage', 'de'],
      ['QXPluginDarkMode', 'getColorScheme', 'dark'],
    ] as const;
    for (const [module, method, fact] of facts) {
      host.answer(module, method, () => awake.promise.then(() => fact));
    }
  });
  await user.sees('Welcome to');
  // All time limits are over after this.
  await new Promise(resolve => setTimeout(resolve, 200));
  return { user, wake: awake.resolve };
}

test.each<[string, (user: SignIn) => Promise<unknown>, { country: string; centre: string; typed: string }]>([
  ['has done nothing yet', async () => {}, { country: 'Deutschland', centre: 'eu', typed: '' }],
  [
    'has begun to type',
    user => user.type('Enter your email address', address),
    { country: 'Deutschland', centre: 'eu', typed: address },
  ],
  [
    'has chosen another country',
    user => user.chooseCountry('Canada'),
    { country: 'Kanada', centre: 'us', typed: '' },
  ],
])('what a slow phone tells counts for a user who %s', async (_, act, { country, centre, typed }) => {
  const { user, wake } = await openOnSlowPhone();
  const field = user.screen.getByRole('textbox').first();
  const colour = () => user.window.getComputedStyle(field.element()).color;
  const byDay = colour();
  await act(user);
  wake();
  await user.sees(country);
  for (const name of ['Google', 'Facebook', 'Apple']) {
    await expect.element(user.screen.getByRole('button', { name: `Mit ${name} anmelden` })).toBeVisible();
  }
  await expect.poll(colour).not.toBe(byDay);
  await expect.element(field).toHaveValue(typed);
  await field.fill(address);
  await user.screen.getByRole('tab', { name: 'Mit Passwort' }).click();
  await user.type('Passwort', 'Passw0rd1');
  await user.agree();
  await user.tap('Anmelden');
  await expect.poll(user.sessions).toEqual([[expect.any(String), expect.stringMatching(`/${centre}$`)]]);
});

const lastLogin = { userName: address, loginType: 'email', verifyType: 'pwd', countryAbbr: 'DE' };
const kept = new Map([
  ['lastLoginRegion', 'DE'],
  ['qx-lastLoginInfo', JSON.stringify(lastLogin)],
]);

test('the last sign-in is offered again however late the phone reads its store', async () => {
  const awake = Promise.withResolvers<void>();
  const user = await openSignIn({}, (host, phone) => {
    hurry(phone, quick);
    host.answer('EncryptedKvNative', 'getString', async (_store: string, key: string) => {
      await awake.promise;
      return kept.get(key);
    });
  });
  await user.sees('USA');
  // All time limits are over after this.
  await new Promise(resolve => setTimeout(resolve, 200));
  awake.resolve();
  await user.sees('Germany');
  await expect.element(user.screen.getByRole('textbox').first()).toHaveValue(address);
});

test.each<[string, (user: SignIn) => Promise<void>]>([
  ['a password', user => user.byPassword()],
  [
    'a code',
    async user => {
      await user.requestCode();
      await user.enterCode();
    },
  ],
  [
    "a third party's account",
    async user => {
      await user.agree();
      await user.tap('Log in with Google');
    },
  ],
])('a phone that is late with every answer still signs in with %s', async (_, signIn) => {
  const user = await openSignIn({}, (host, phone) => {
    hurry(phone, quick);
    host.slowDown(100);
  });
  await signIn(user);
  await expect.poll(user.sessions).toHaveLength(1);
});
