import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { openSignIn, type SignIn } from './testing/openSignIn';

const email = 'Enter your email address';
const phone = 'Enter your phone number';
const getCode = 'Get verification code';

async function setPassword(user: SignIn) {
  await user.sees('Set login password');
  await user.type('Enter password', 'nocapitals');
  await user.tap('Done');
  await user.sees('Invalid password format. Please re-enter it.');
  await user.type('Enter password', 'N3wPassword');
  await user.tap('Done');
}

/** Links a new third-party account with a code. */
async function bind(user: SignIn, field: string, name: string) {
  await user.type(field, name);
  await user.tap(getCode);
  if (field === phone) await user.passCaptcha();
  await user.sees(/^Verification code sent to/);
  await user.enterCode();
}

test.each<[string, Record<string, string>, (user: SignIn) => Promise<void>]>([
  ['password', {}, user => user.byPassword()],
  [
    'code',
    {},
    async user => {
      await user.requestCode();
      await user.enterCode();
    },
  ],
  [
    'code to a phone number',
    { country: 'CN', system: 'ios' },
    async user => {
      await user.agree();
      await bind(user, phone, '13800138000');
    },
  ],
  [
    'code on HarmonyOS, in China and Chinese alone',
    { system: 'harmony', country: 'US', language: 'en' },
    async user => {
      await user.type('请输入手机号', '13800138000');
      await user.agree();
      await user.tap('获取验证码');
      await user.passCaptcha();
      await user.sees('验证码已发送至 +86 13800138000');
      await user.enterCode();
    },
  ],
  [
    'code and a first password',
    {},
    async user => {
      await user.requestCode('nopassword@example.com');
      await user.enterCode();
      await setPassword(user);
    },
  ],
  [
    'password on a new device',
    {},
    async user => {
      await user.cloud.set({ newDevice: true });
      await user.byPassword();
      await user.sees('You are logging in on a new device. Please verify.');
      await user.tap(getCode);
      await user.sees(/^Verification code sent to/);
      await user.enterCode();
    },
  ],
  [
    'a new password for a forgotten one',
    {},
    async user => {
      await user.forgetPassword();
      await user.tap(getCode);
      await user.sees('Tick to Confirm');
      await user.agree();
      await user.tap(getCode);
      await user.sees(/^Verification code sent to/);
      await user.enterCode();
      await setPassword(user);
    },
  ],
  [
    "a third party's account that is bound to a phone number",
    { country: 'CN' },
    async user => {
      await user.agree();
      await user.tap('Log in with WeChat');
      await user.sees('Link your phone number');
      await bind(user, phone, '13800138000');
    },
  ],
  [
    "a third party's account that vouches for an e-mail address",
    {},
    async user => {
      await user.agree();
      await user.tap('Log in with Google');
    },
  ],
  [
    "a third party's account whose address is somebody's, with another one",
    {},
    async user => {
      await user.agree();
      await user.tap('Log in with Apple');
      await user.sees('Link your email address');
      await bind(user, email, 'bound@example.com');
      await user.sees(/^This email is already linked/);
      await user.tap('Link another email address');
      await user.sees('Link your email address');
      await bind(user, email, 'alex@example.com');
    },
  ],
  [
    "the account to which a third party's could not be bound",
    { country: 'CN' },
    async user => {
      await user.agree();
      await user.tap('Log in with WeChat');
      await user.sees('Link your phone number');
      await bind(user, phone, '13800138028');
      await user.sees(/^This phone number is already linked/);
      await user.tap('Log in directly');
    },
  ],
  [
    'the account of an address that a third party vouches for, where it could not be bound',
    {},
    async user => {
      const info = { token: 'google-other-bound', email: 'bound@example.com' };
      user.host.answer('QXAuthTurboModule', 'getThirdPartyAuthToken', info);
      await user.agree();
      await user.tap('Log in with Google');
      await expect.element(user.screen.getByLabelText('bound@example.com')).toBeVisible();
      await user.tap('Log in directly');
      await user.sees(/^Verification code sent to/);
      await user.enterCode();
    },
  ],
  [
    'the number of the phone itself',
    { country: 'CN', oneClick: '1' },
    async user => {
      await user.screen.getByRole('dialog').getByRole('checkbox').click();
      await user.screen.getByRole('dialog').getByRole('button').first().dblClick();
    },
  ],
])('signs in with %s, and hands the session over once', async (_, options, signIn) => {
  const user = await openSignIn(options);
  await signIn(user);
  await expect.poll(user.sessions).toHaveLength(1);
  await user.isFree();
  const isChina = options.country === 'CN' || options.system === 'harmony';
  const address = expect.stringMatching(isChina ? /\/cn$/ : /\/us$/);
  expect(user.sessions()).toEqual([[expect.stringContaining('"token"'), address]]);
});

test.each(['Enter', 'Tab'])(
  '%s leads to the password, the return key submits it, and a number is taken as it was copied',
  async key => {
    const user = await openSignIn({ country: 'CN' });
    await user.choosePassword();
    await user.agree();
    await user.type(phone, '+86 138-0013-8000');
    await userEvent.keyboard(`{${key}}Passw0rd1{Enter}`);
    await expect.poll(user.sessions).toHaveLength(1);
  },
);

test('every button is named in the language of the app', async () => {
  const user = await openSignIn({ country: 'CN', language: 'de' });
  const names = () =>
    user.screen
      .getByRole('button')
      .elements()
      .map(button => button.getAttribute('aria-label') ?? button.textContent);
  await expect.poll(names).toContain('Mit Huawei anmelden');
  expect(names().filter(name => !name || /\p{Script=Han}/u.test(name))).toEqual([]);
});
