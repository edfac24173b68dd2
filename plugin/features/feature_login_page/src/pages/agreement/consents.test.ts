import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { expect, test } from 'vitest';
import { shownMs } from '../../agreement/useConsent';
import { openSignIn, type SignIn } from '../../testing/openSignIn';

test('Korea asks for each consent, and anew after another choice of the country', async () => {
  const user = await openSignIn({ country: 'KR' });
  const boxes = user.screen.getByRole('checkbox');
  const ticked = () => boxes.elements().map(box => box.getAttribute('aria-checked') === 'true');
  const [all, agreement, age] = [0, 1, 2].map(at => boxes.nth(at));
  await agreement?.click();
  await expect.poll(ticked).toEqual([false, true, false]);
  await age?.click();
  await expect.poll(ticked).toEqual([true, true, true]);
  await all?.click();
  await expect.poll(ticked).toEqual([false, false, false]);

  for (const _choice of ['first', 'repeated']) {
    await user.screen.getByText('I agree to all items.').click();
    await expect.poll(ticked).toEqual([true, true, true]);
    await user.chooseCountry('Korea');
    await expect.poll(ticked).toEqual([false, false, false]);
  }
  await user.type('Enter your email address', 'user@example.com');
  await user.tap('Get verification code');
  await user.sees('Tick to Confirm');
  expect(await user.cloud.requests('/api/v5/email/code/send')).toEqual([]);
});

test('the request for consent stays at its box while the form changes, until the box is ticked', async () => {
  const user = await openSignIn();
  holdTimers(user.window, shownMs);
  await user.type('Enter your email address', 'user@example.com');
  await user.misses('Tick to Confirm');
  await user.tap('Get verification code');
  const bubble = user.screen.getByText('Tick to Confirm');
  const box = user.screen.getByRole('checkbox');
  const distance = () =>
    box.element().getBoundingClientRect().top - bubble.element().getBoundingClientRect().bottom;
  const before = distance();
  await user.choosePassword();
  expect(distance()).toBeCloseTo(before);
  await user.agree();
  await expect.element(bubble).not.toBeInTheDocument();

  await user.type('Enter password', 'Passw0rd1');
  await user.tap(/^Log in$/);
  await expect.poll(user.sessions).toHaveLength(1);
  expect(bubble.elements()).toEqual([]);
});

test('an agreement is dressed like the app, and loaded again on request when that failed', async () => {
  const user = await openSignIn({ system: 'ios', colorMode: 'dark' });
  const agreement = () => user.window.document.querySelector('iframe')?.contentDocument;
  const isShown = async () => {
    await expect.poll(() => agreement()?.body.textContent).toContain('Privacy Policy');
    await expect.poll(() => agreement()?.head.innerHTML).toContain('/AppSupport/css/dark.css');
  };
  const link = user.screen.getByRole('link', { name: 'Privacy Policy' });
  await link.click();
  await isShown();
  user.host.back();
  await expect.poll(agreement).toBeUndefined();

  user.host.setOnline(false);
  await link.click();
  await user.sees('Tap to retry');
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 568px; height: 320px');
  const retry = user.screen.getByRole('button', { name: 'Tap to retry' });
  await expect.poll(() => retry.element().getBoundingClientRect().bottom).toBeLessThan(320);
  user.host.setOnline(true);
  await user.tap('Tap to retry');
  await isShown();
});

test('an open agreement follows the language, title and document', async () => {
  const user = await openSignIn();
  const heading = () => user.window.document.querySelector('iframe')?.contentDocument?.body.textContent;
  await user.screen.getByRole('link', { name: 'User Agreement' }).click();
  await expect.poll(heading).toContain('User Agreement');
  user.speak('de');
  await user.sees('Nutzungs\u00advereinbarung');
  await expect.poll(heading).toContain('Nutzungsvereinbarung');
});

test.each<[number, string, (user: SignIn) => Promise<void>]>([
  [3006, '/api/v5/auth/email/login/pwd', user => user.byPassword()],
  [
    3009,
    '/api/v5/auth/email/login/code',
    async user => {
      await user.requestCode();
      await user.enterCode();
    },
  ],
])('agreements that the cloud has renewed (%i) are agreed to anew', async (code, path, signIn) => {
  const user = await openSignIn();
  await user.cloud.answer({ path, answer: { code } });
  await signIn(user);
  await user.sees('Please agree to the User Agreement and Privacy Policy first.');
  await expect.element(user.screen.getByRole('checkbox')).not.toBeChecked();
  await user.screen.getByRole('button', { name: /^(Log in|Get verification code)$/ }).click();
  await user.sees('Tick to Confirm');
  expect(await user.cloud.requests(path)).toHaveLength(1);
});
