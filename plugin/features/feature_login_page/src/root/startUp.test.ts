import type { Prepare } from '@norvane/devhost/host';
import { expect, test } from 'vitest';
import { openSignIn, type SignIn } from '../testing/openSignIn';

test('the last account is offered again, and a new language reaches the open page', async () => {
  const world = crypto.randomUUID();
  const before = await openSignIn({ world });
  await before.tap('Log in with phone number');
  await before.screen.getByRole('tab', { name: 'Log in with verification code' }).click();
  await before.type('Enter your phone number', '5550100');
  await before.agree();
  await before.tap('Get verification code');
  await before.sees('Verification code sent to +1 5550100');
  before.speak('de');
  await before.sees('Bestätigungscode gesendet an +1 5550100');
  await before.screen.getByLabelText('Bestätigungscode eingeben').fill('123456');
  await expect.poll(before.sessions).toHaveLength(1);
  before.remove();

  const user = await openSignIn({ world });
  await expect.element(user.screen.getByPlaceholder('Enter your phone number')).toHaveValue('5550100');
  user.speak('de');
  await expect.element(user.screen.getByPlaceholder('Telefonnummer')).toHaveValue('5550100');
});

const theirs = 'user@example.com';
const failure = 'Incorrect username or password';

test.each<[string, (user: SignIn) => Promise<unknown>, string]>([
  [
    'what was left half done',
    async user => {
      await user.chooseCountry('Germany');
      await user.choosePassword();
      await user.type('Enter your email address', theirs);
      await user.type('Enter password', 'Passw0rd1');
      await user.agree();
    },
    '',
  ],
  [
    'a sign-in but for the account',
    async user => {
      await user.byPassword(theirs);
      await expect.poll(user.sessions).toHaveLength(1);
      await user.isFree();
      // Until the page closes, the phone may offer to save it.
      await expect.element(user.screen.getByPlaceholder('Enter password')).toHaveValue('Passw0rd1');
    },
    theirs,
  ],
  ['a sign-in that failed', user => user.byPassword(theirs, 'nonsense1').then(() => user.sees(failure)), ''],
])('opened again in the same program, nothing is left of %s', async (_, use, account) => {
  const user = await openSignIn();
  await use(user);
  user.window.reopen?.();
  await user.sees('USA');
  expect(user.window.document.getElementById('root')?.textContent).not.toContain(failure);
  await expect.element(user.screen.getByPlaceholder('Enter your email address')).toHaveValue(account);
  await expect.element(user.screen.getByRole('checkbox')).not.toBeChecked();
  await user.choosePassword();
  await expect.element(user.screen.getByPlaceholder('Enter password')).toHaveValue('');
  await user.screen.getByText('USA').click();
  await expect.element(user.screen.getByPlaceholder('Search')).toHaveValue('');
});

/** Lets all requests to the cloud wait forever. */
const silenceCloud: Prepare = (_, phone) => {
  phone.fetch = () => new Promise(() => {});
};

test('the first page takes text without any answer of the cloud', async () => {
  const user = await openSignIn({}, silenceCloud);
  await user.type('Enter your email address', 'user@example.com');
});

test("the first form is already that of the phone's country", async () => {
  const fields = new Set<string | undefined>();
  const user = await openSignIn({ country: 'CN' }, (_, { document }) => {
    const look = () => fields.add(document.querySelector('input')?.placeholder);
    new MutationObserver(look).observe(document, { subtree: true, childList: true, attributes: true });
  });
  await user.sees('+86');
  fields.delete(undefined);
  expect([...fields]).toEqual(['Enter your phone number']);
});

test.each([
  ['on a low phone', 'en', 640],
  ['in Arabic', 'ar', 844],
])('%s, what the first page shows stays where it is', async (_, language, height) => {
  const places = new Map<string | null, Set<string>>();
  const user = await openSignIn({ language }, (_, { document, frameElement: frame }) => {
    frame?.setAttribute('style', `border: 0; width: 360px; height: ${height}px`);
    const look = () => {
      for (const element of document.querySelectorAll('input, [role=tab], [role=link]')) {
        const { left, top } = element.getBoundingClientRect();
        const seen = places.get(element.textContent) ?? new Set();
        places.set(element.textContent, seen.add(`${left} ${top}`));
      }
      if (frame?.isConnected) requestAnimationFrame(look);
    };
    look();
  });
  await user.agree();
  const moved = [...places].filter(([, { size }]) => size > 1);
  expect(moved).toEqual([]);
  expect(places.size).toBe(5);
});

test('a captcha that is open follows the language of the phone', async () => {
  const user = await openSignIn({ country: 'CN' });
  await user.type('Enter your phone number', '13800138000');
  await user.agree();
  await user.tap('Get verification code');
  await user.sees('Please verify');
  const questions = () => user.host.calls.filter(({ method }) => method === 'getLanguage').length;
  const before = questions();
  user.speak('de');
  await user.sees('Bitte bestätigen');
  await user.sees('Abbrechen');
  expect(questions() - before).toBe(1);
  user.speak('zh-Hans');
  await user.sees('请完成验证');
  const slider = () => user.window.document.querySelector('iframe')?.contentDocument?.body.textContent;
  await expect.poll(slider).toContain('请向右滑动');
});

test('a new language brings the usual country back, without the number typed for another', async () => {
  const user = await openSignIn();
  await user.chooseCountry('Germany');
  await user.tap('Log in with phone number');
  await user.type('Enter your phone number', '0171555');
  user.speak('zh-Hans');
  await user.sees('美国');
  await user.tap('手机号登录');
  await expect.element(user.screen.getByPlaceholder('请输入手机号')).toHaveValue('');
});

test('testers of a test build switch to the cloud for testing', async () => {
  const user = await openSignIn({ testBuild: '1' });
  await user.tap('Developer settings');
  await user.tap('当前在正式环境');
  await user.sees('当前在测试环境');
  user.host.back();
  await user.byPassword();
  await expect.poll(user.sessions).toEqual([[expect.any(String), expect.stringMatching(/\/test$/)]]);
});

test('testers whom the host gives no more see the builds alone', async () => {
  const user = await openSignIn({ testBuild: '1', without: 'QXProfileTurboModule' }, host =>
    host.answer('QXAppSysTurboModule', 'getAppBuildConfig', { testMode: true, versionCode: 7 }),
  );
  await user.tap('Developer settings');
  await user.sees('插件版本：324');
  expect(user.screen.getByText(/环境|app版本/).elements()).toEqual([]);
});

test.each([
  ['android', 'Log in with password', 'Forgot password', 'Recover via email'],
  ['harmony', '密码登录', '忘记密码', '通过手机号找回'],
] as const)(
  'on %s, the back key closes the page on top, and then the plug-in',
  async (system, tab, link, page) => {
    const user = await openSignIn({ system });
    await user.choose(system === 'android' ? 'tab' : 'button', tab);
    await user.tap(link);
    await user.sees(page);
    expect(user.host.back()).toBe(false);
    await expect.element(user.screen.getByText(page)).not.toBeInTheDocument();
    expect(user.host.back()).toBe(true);
  },
);
