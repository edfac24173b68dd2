import { expect, test } from 'vitest';
import { openSignIn, type SignIn } from './testing/openSignIn';

const email = 'Enter your email address';
const phone = 'Enter your phone number';
const getCode = 'Get verification code';

async function byPassword(user: SignIn, name = 'user@example.com', password = 'Passw0rd1') {
  await user.choosePassword();
  await user.type(email, name);
  await user.type('Enter password', password);
  await user.agree();
  await user.tap('Log in');
}

async function byCode(user: SignIn, name = 'user@example.com') {
  await user.type(email, name);
  await user.agree();
  await user.tap(getCode);
  await user.sees('Verification code sent to');
  await user.enterCode();
}

async function setPassword(user: SignIn) {
  await user.sees('Set login password');
  await user.type('Enter password', 'N3wPassword');
  await user.tap('Done');
}

test.each<[string, Record<string, string>, (user: SignIn) => Promise<void>]>([
  ['password', {}, user => byPassword(user)],
  ['code', {}, user => byCode(user)],
  [
    'code and a first password',
    {},
    async user => {
      await byCode(user, 'nopassword@example.com');
      await setPassword(user);
    },
  ],
  [
    'password on a new device',
    {},
    async user => {
      await user.cloud.set({ newDevice: true });
      await byPassword(user);
      await user.sees('You are logging in on a new device');
      await user.tap(getCode);
      await user.sees('Verification code sent to');
      await user.enterCode();
    },
  ],
  [
    'a new password for a forgotten one',
    {},
    async user => {
      await user.choosePassword();
      await user.type(email, 'user@example.com');
      await user.tap('Forgot password');
      await user.sees('Recover via email');
      await user.agree();
      await user.tap(getCode);
      await user.sees('Verification code sent to');
      await user.enterCode();
      await setPassword(user);
    },
  ],
  [
    'an account of another company that is bound on the way',
    { country: 'CN' },
    async user => {
      await user.agree();
      await user.tap('Log in with WeChat');
      await user.sees('Link your phone number');
      await user.type(phone, '13800138000');
      await user.tap(getCode);
      await user.passCaptcha();
      await user.sees('Verification code sent to');
      await user.enterCode();
    },
  ],
  [
    'an account of another company whose address is bound to somebody',
    {},
    async user => {
      await user.agree();
      await user.tap('Log in with Apple');
      await user.sees('Link your email address');
      await user.type(email, 'bound@example.com');
      await user.tap(getCode);
      await user.sees('Verification code sent to');
      await user.enterCode();
      await user.sees('This email is already linked');
      await user.tap('Log in directly');
    },
  ],
  [
    'the number of the phone itself',
    { country: 'CN', oneClick: '1' },
    async user => {
      await user.screen.getByRole('dialog').getByRole('button').first().click();
    },
  ],
])('signs in with %s, and hands the session over once', async (_, options, signIn) => {
  const user = await openSignIn(options);
  await signIn(user);
  await expect.poll(user.sessions).toHaveLength(1);
  await expect.element(user.screen.getByRole('progressbar')).not.toBeInTheDocument();
  expect(user.sessions()).toHaveLength(1);
});

test.each<[string, string, (user: SignIn) => Promise<void>]>([
  ['a wrong password', 'Incorrect username or password', user => byPassword(user, undefined, 'nonsense1')],
  ['a locked account', 'Too many failed password attempts', user => byPassword(user, 'locked@example.com')],
  [
    'a lost network',
    'Network unavailable',
    async user => {
      await user.sees('Welcome to');
      user.host.setOnline(false);
      await byPassword(user);
    },
  ],
  [
    'an expired code',
    'Verification code expired or incorrect',
    async user => {
      await user.cloud.answer({ path: '/api/v5/auth/email/login/code', answer: { code: 2018, msg: '' } });
      await byCode(user);
    },
  ],
])('says what to do about %s, and stays usable', async (_, message, attempt) => {
  const user = await openSignIn();
  await attempt(user);
  await user.sees(message);
  await expect.element(user.screen.getByRole('progressbar')).not.toBeInTheDocument();
  expect(user.sessions()).toEqual([]);
});

test('a captcha that is solved after a failure leads to one code page', async () => {
  const user = await openSignIn({ country: 'CN' });
  await user.type(phone, '13800138000');
  await user.agree();
  await user.tap(getCode);
  await user.failCaptcha();
  await user.passCaptcha();
  await user.sees('Verification code sent to');
  user.host.back();
  await user.sees('Welcome to');
  await expect.element(user.screen.getByText('Verification code sent to')).not.toBeInTheDocument();
});

test('an answer that comes after its page has gone is kept quiet and frees the screen', async () => {
  const user = await openSignIn();
  await user.choosePassword();
  await user.type(email, 'user@example.com');
  await user.tap('Forgot password');
  await user.sees('Recover via email');
  await user.agree();
  await user.cloud.answer({ path: '/api/v5/email/code/send', delay: 700 });
  await user.tap(getCode);
  user.host.back();
  await expect.element(user.screen.getByText('Recover via email')).not.toBeInTheDocument();
  await expect.element(user.screen.getByRole('progressbar')).not.toBeInTheDocument();
  await expect.element(user.screen.getByText('Verification code sent')).not.toBeInTheDocument();
  await user.sees('Welcome to');
});
