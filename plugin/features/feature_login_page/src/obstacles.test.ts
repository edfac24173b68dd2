/*
 * Puts the sign-in page through failures, slow answers, hasty taps and cramped screens, and checks
 * that it stays usable. Each test opens its own page and mostly judges by what the user sees, by
 * the sessions handed to the host and by the requests that reached the cloud. For slow answers, a
 * test queues one with a long delay, acts while it is pending and then releases it. Layout tests
 * resize the frame that holds the page.
 */
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { lineBreak } from '@norvane/sdk/src/text/breakableAccount';
import { ToastDuration } from '@norvane/ui/src/feedback/useToastStore';
import { expect, onTestFinished, test } from 'vitest';
import { openSignIn, type SignIn } from './testing/openSignIn';

const email = 'Enter your email address';
const getCode = 'Get verification code';

test.each<[string, string, (user: SignIn) => Promise<void>]>([
  ['a wrong password', 'Incorrect username or password', user => user.byPassword(undefined, 'nonsense1')],
  [
    'a locked account',
    'Too many failed password attempts. Please try again later.',
    user => user.byPassword('locked@example.com'),
  ],
  [
    'a lost network',
    'Network unavailable',
    async user => {
      // The page must have loaded first, so that the network is lost for the sign-in and not for
      // the opening.
      await user.sees('Welcome to');
      user.host.setOnline(false);
      await user.byPassword();
    },
  ],
  [
    'an expired code',
    'Verification code expired or incorrect',
    async user => {
      await user.cloud.answer({ path: '/api/v5/auth/email/login/code', answer: { code: 2018, msg: '' } });
      await user.requestCode();
      await user.enterCode();
    },
  ],
])('says what to do about %s, and stays usable', async (_, message, attempt) => {
  const user = await openSignIn();
  await attempt(user);
  await user.sees(message);
  await user.isFree();
  // No failure may hand a session to the host.
  expect(user.sessions()).toEqual([]);
});

/** The host methods that are called up to a sign-in, except the one that hands over the session. */
const questions = [
  ['EncryptedKvNative', 'getString'],
  ['EncryptedKvNative', 'setString'],
  ['LocalizationModule', 'getLanguage'],
  ['QXAmbitAppSysTurboModule', 'getSystemInsets'],
  ['QXAppSysTurboModule', 'getAppBuildConfig'],
  ['QXAuthTurboModule', 'getDefaultRegion'],
  ['QXAuthTurboModule', 'supportsPlatformQuickLogin'],
  ['QXAuthTurboModule', 'checkOnepassAvailable'],
  ['QXPluginDarkMode', 'getColorScheme'],
  ['QXPluginHttpTurboModule', 'updateTimestamp'],
  ['QXPluginStateSyncTurboModule', 'getUseTestEnvironment'],
] as const;

// The replies cover a call that fails, one that succeeds without a value and one that never ends.
// The last would block the page for good wherever it waits for the host without a time limit.
test.each<[string, unknown]>([
  [
    'refuses',
    () => {
      throw { code: 5, message: 'busy' };
    },
  ],
  ['answers null to', null],
  ['leaves open', () => new Promise(() => {})],
])('a phone that %s every question still signs in', async (_, reply) => {
  const user = await openSignIn({}, host => {
    // Set while the phone is being prepared, because some of these questions are asked as soon as
    // the page starts.
    for (const [module, method] of questions) host.answer(module, method, reply);
  });
  await user.byPassword();
  await expect.poll(user.sessions).toHaveLength(1);
  await user.isFree();
});

test('a forgotten password is replaced where its code was asked for, whatever language follows', async () => {
  const user = await openSignIn();
  // Germany belongs to "eu", unlike the USA that the page starts with. The end of the session's
  // address thus tells which country the reset used.
  await user.chooseCountry('Germany');
  await user.forgetPassword();
  await user.agree();
  await user.tap(getCode);
  await user.sees(/^Verification code sent to/);
  // A change of the language resets the country on the sign-in page below.
  user.speak('de');
  await user.screen.getByLabelText('Bestätigungscode eingeben').last().fill('123456');
  await user.type('Passwort', 'N3wPassword');
  await user.tap('Fertig');
  // The reset has to keep the data centre that sent the code, although the country on the page
  // below has changed since.
  await expect.poll(user.sessions).toEqual([[expect.any(String), expect.stringMatching(/\/eu$/)]]);
});

test('a message stays in sight above an open keyboard', async () => {
  const user = await openSignIn();
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 320px; height: 312px');
  // Keeps the message from vanishing by its own timer before its place has been measured.
  holdTimers(user.window, ToastDuration.Short);
  await user.byPassword(undefined, 'nonsense1');
  const message = user.screen.getByText('Incorrect username or password').first();
  // The copy for screen readers is below the visible area.
  const isInSight = () => {
    const { top, bottom } = message.element().getBoundingClientRect();
    // 312 is the height of the frame set above, so the message has to lie wholly inside it.
    return top > 0 && bottom < 312;
  };
  await expect.poll(isInSight).toBe(true);
});

test('a second tap that comes before the screen could react sends nothing', async () => {
  const user = await openSignIn();
  await user.choosePassword();
  await user.type(email, 'user@example.com');
  await user.type('Enter password', 'Passw0rd1');
  await user.agree();
  const button = user.screen.getByRole('button', { name: 'Log in', exact: true }).element() as HTMLElement;
  // Both clicks run in the same turn, with no chance to render between them. A button that is
  // merely drawn as disabled would come too late, so the first tap itself must block the second.
  button.click();
  button.click();
  await expect.poll(user.sessions).toHaveLength(1);
  await user.isFree();
  expect(await user.cloud.requests('/api/v5/auth/email/login/pwd')).toHaveLength(1);
});

test('two quick taps on the back arrow close one page', async () => {
  const user = await openSignIn();
  await user.choosePassword();
  await user.tap('Forgot password');
  await user.type(email, 'user@example.com');
  await user.agree();
  await user.tap(getCode);
  await user.sees(/^Verification code sent to/);
  // Fetched once, so that both clicks hit the arrow of the code page. A new search after the first
  // click could find the arrow of the page below.
  const arrow = user.screen
    .getByRole('button', { name: 'Back', exact: true })
    .last()
    .element() as HTMLElement;
  arrow.click();
  arrow.click();
  await expect.element(user.screen.getByText('Verification code sent to')).not.toBeInTheDocument();
  // If the second tap counted as well, this page would be closed too.
  await user.sees('Recover via email');
});

test('a captcha that is solved after a failure leads to one code page, and the user waits for it', async () => {
  const user = await openSignIn({ country: 'CN' });
  const path = '/api/v4/sms/code/send';
  // The long delay keeps the request pending until `release`, so the progress bar can be seen
  // while the user waits.
  await user.cloud.answer({ path, delay: 60_000 });
  await user.type('Enter your phone number', '13800138000');
  await user.agree();
  await user.tap(getCode);
  await user.failCaptcha();
  await user.passCaptcha();
  // The failed captcha must leave nothing behind that sends a second request once the next one is
  // solved.
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  await expect.element(user.screen.getByRole('progressbar')).toBeVisible();
  await user.cloud.release(path);
  await user.sees(/^Verification code sent to/);
  // Going back once has to lead to the sign-in page. A second code page underneath would still
  // show its heading.
  user.host.back();
  await user.sees('Welcome to');
  await expect.element(user.screen.getByText('Verification code sent to')).not.toBeInTheDocument();
});

test('an answer that comes after its page has gone is kept quiet and frees the screen', async () => {
  const user = await openSignIn();
  await user.forgetPassword();
  await user.agree();
  const path = '/api/v5/email/code/send';
  await user.cloud.answer({ path, delay: 60_000 });
  await user.tap(getCode);
  // The user leaves while the code is still being requested.
  user.host.back();
  await expect.element(user.screen.getByText('Recover via email')).not.toBeInTheDocument();
  await user.cloud.release(path);
  await user.isFree();
  // The late success must neither open the code page nor show a message, as nobody waits for it
  // any more.
  await expect.element(user.screen.getByText('Verification code sent')).not.toBeInTheDocument();
  await user.sees('Welcome to');
});

// Each row has the request that is held back and the steps that lead to it. All three requests
// would end in a session if the user stayed.
test.each<[string, string, (user: SignIn) => Promise<unknown>]>([
  ['a password', '/api/v5/auth/email/login/pwd', user => user.byPassword()],
  [
    'a code',
    '/api/v5/auth/email/login/code',
    async user => {
      await user.requestCode();
      await user.enterCode();
    },
  ],
  [
    'a new password',
    '/api/v5/user/password/email/reset',
    async user => {
      await user.forgetPassword();
      await user.agree();
      await user.tap(getCode);
      await user.sees(/^Verification code sent to/);
      await user.enterCode();
      await user.sees('Set login password');
      await user.type('Enter password', 'N3wPassword');
      await user.tap('Done');
    },
  ],
])('whoever leaves while %s is being checked is not signed in for the next user', async (_, path, signIn) => {
  const user = await openSignIn();
  await user.cloud.answer({ path, delay: 60_000 });
  await signIn(user);
  // Leaving earlier could prevent the request altogether, and then no late answer would be tested.
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  user.host.back();
  user.window.reopen?.();
  await user.sees('USA');
  await user.cloud.release(path);
  // The next user has another address, so the session shows whose sign-in it came from.
  await user.byPassword('bound@example.com');
  await expect.poll(user.sessions).toHaveLength(1);
  // The former user's answer was released before this sign-in, yet the one session must be the new
  // user's.
  expect(user.sessions()).toEqual([[expect.stringContaining('bound@example.com'), expect.any(String)]]);
});

test('everything on the highest page can be reached on the smallest phone', async () => {
  const user = await openSignIn({ country: 'KR', language: 'de' });
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 320px; height: 480px');
  await user.screen.getByRole('tab', { name: 'Mit Passwort' }).click();
  await user.type('E-Mail-Adresse', 'user@example.com');
  await user.type('Passwort', 'Passw0rd1');
  await user.screen.getByRole('checkbox').first().click();
  await user.tap('Anmelden');
  await expect.poll(user.sessions).toHaveLength(1);
  await user.isFree();
  // The tap works only if the button can be scrolled into view, which is the point of the small
  // frame and the long German labels.
  await user.tap('Mit Telefonnummer anmelden');
  await expect.element(user.screen.getByPlaceholder('Telefonnummer')).toBeVisible();
});

test("in Korea, the page's last line stands above the phone's bar", async () => {
  const { style } = document.documentElement;
  // The phone in the frame takes over what covers it.
  style.setProperty('--navigation-bar', '48px');
  // Registered before anything can fail, so that the bar never leaks into later tests.
  onTestFinished(() => void style.removeProperty('--navigation-bar'));
  const user = await openSignIn({ country: 'KR' });
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 390px; height: 844px');
  const tip = user.screen.getByText(/^Verifying an unregistered/);
  await expect.element(tip).toBeVisible();
  // With a frame 844 pixels high and a bar of 48, the line has to end at 796: neither behind the
  // bar nor higher than needed.
  await expect.poll(() => 844 - tip.element().getBoundingClientRect().bottom).toBe(48);
});

test('a phone that is turned and turned back shows the form where it was', async () => {
  const user = await openSignIn();
  const turn = (width: number, height: number) =>
    user.window.frameElement?.setAttribute('style', `border: 0; width: ${width}px; height: ${height}px`);
  const field = user.screen.getByPlaceholder('Enter your email address');
  const top = () => field.element().getBoundingClientRect().top;
  turn(360, 740);
  // The layout must be complete before the field is measured, as a button that appears later could
  // still move it.
  await expect.element(user.screen.getByRole('button', { name: 'Log in with Google' })).toBeVisible();
  const before = top();
  turn(740, 360);
  await expect.poll(top).toBeLessThan(before);
  turn(360, 740);
  // Exact equality, because even a small shift left over from the turn would add up with each
  // further one.
  await expect.poll(top).toBe(before);
});

/** The text as it is broken into lines on the screen. */
function linesOf(element: Element): string[] {
  const letters = document.createRange();
  const text = element.firstChild as Text;
  // Letters with the same bottom edge share a line. The map keeps the order in which the edges
  // first occur, which is the order of reading.
  const lines = new Map<number, string>();
  // The index is used as an offset into the text, which fits as long as each letter takes one
  // UTF-16 unit, as in the address tested here.
  for (const [at, letter] of [...text.data].entries()) {
    letters.setStart(text, at);
    letters.setEnd(text, at + 1);
    const { bottom } = letters.getBoundingClientRect();
    // Break marks are left out, or they could count as the last letter of a line.
    if (!lineBreak.includes(letter)) lines.set(bottom, (lines.get(bottom) ?? '') + letter);
  }
  return [...lines.values()];
}

test('no word of a long address is torn apart on the smallest phone', async () => {
  const user = await openSignIn();
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 320px; height: 568px');
  // This answer leads to a page that has the address as its title.
  await user.cloud.answer({ path: '/api/v5/auth/email/login/pwd', answer: { code: 2031, msg: '' } });
  const address = 'christopherjohnson@verwaltungsgesellschaft.example.com';
  await user.byPassword(address);
  const title = user.screen.getByLabelText(address);
  await expect.element(title).toBeVisible();
  const ends = linesOf(title.element()).map(line => line.slice(-1));
  // Lines may end only after "@" or a dot, except the last. The lines "christopherjohnson@",
  // "verwaltungsgesellschaft." and "example.com" give "@.m", which matches. A torn word would add
  // another letter.
  expect(ends.join('')).toMatch(/^@\.+m$/);
});
