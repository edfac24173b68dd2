import { personal } from '@norvane/sdk/src/limits/limits';
import { hurry } from '@norvane/sdk/src/testing/hurry';
import { expect, test } from 'vitest';
import { openSignIn } from '../../testing/openSignIn';

/** The answer of each platform for the user Sam, whose third-party accounts are all linked already. */
function authoriseSam(platform: unknown) {
  const proof = `${platform === 'Huawei' ? 'harmony' : String(platform).toLowerCase()}-sam`;
  return { code: proof, token: proof, jwt: proof, authCode: 'apple-code' };
}

test.each([
  [
    'CN',
    [
      'Log in with WeChat',
      'Log in with Apple',
      'Log in with national network identity',
      'Log in with Huawei',
    ],
  ],
  ['US', ['Log in with Google', 'Log in with Facebook', 'Log in with Apple']],
])('accounts of all platforms of %s sign in at once', async (country, platforms) => {
  const user = await openSignIn({ country }, host =>
    host.answer('QXAuthTurboModule', 'getThirdPartyAuthToken', authoriseSam),
  );
  for (const [index, platform] of platforms.entries()) {
    await user.agree();
    await user.tap(platform);
    await expect.poll(user.sessions).toHaveLength(index + 1);
    await user.isFree();
  }
});

test('on the narrowest phone, six methods stand in one row, clear of its edges', async () => {
  const user = await openSignIn({ country: 'CN', oneClick: '1' });
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 320px; height: 640px');
  const places = () =>
    [...user.window.document.querySelectorAll('[role=button][aria-label^="Log in "]')].map(icon =>
      icon.getBoundingClientRect(),
    );
  await expect.poll(places).toHaveLength(6);
  expect(new Set(places().map(({ top }) => top)).size).toBe(1);
  expect(Math.min(...places().map(({ left, right }) => Math.min(left, 320 - right)))).toBeGreaterThan(8);
});

test('a platform that is tapped twice signs in once', async () => {
  const tapped = Promise.withResolvers<void>();
  const user = await openSignIn({ system: 'ios' }, host =>
    host.answer('QXAuthTurboModule', 'getThirdPartyAuthToken', async (platform: unknown) => {
      await tapped.promise;
      return authoriseSam(platform);
    }),
  );
  await user.agree();
  await user.screen.getByRole('button', { name: 'Log in with Google' }).dblClick();
  tapped.resolve();
  await expect.poll(user.sessions).toHaveLength(1);
  await user.isFree();
  expect(user.sessions()).toHaveLength(1);
});

test.each([
  ['counts', false],
  ['is dropped once something else was begun', true],
])('whoever is back without an answer can go on, and a late one %s', async (_, signsInOtherwise) => {
  const decided = Promise.withResolvers<void>();
  const user = await openSignIn({}, host =>
    host.answer('QXAuthTurboModule', 'getThirdPartyAuthToken', async (platform: unknown) => {
      await decided.promise;
      return authoriseSam(platform);
    }),
  );
  await user.agree();
  await user.tap('Log in with Google');
  await expect.element(user.screen.getByRole('progressbar')).toBeVisible();
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await user.isFree();
  if (signsInOtherwise) {
    // These steps expect that the box isn't ticked yet, so untick it.
    await user.agree();
    await user.byPassword();
    await expect.poll(user.sessions).toHaveLength(1);
  }
  decided.resolve();
  const google = '/api/v3/third/GOOGLE/login';
  // Time for a request that must not come.
  if (signsInOtherwise) await new Promise(resolve => setTimeout(resolve, 500));
  await expect.poll(() => user.cloud.requests(google)).toHaveLength(signsInOtherwise ? 0 : 1);
  await expect.poll(user.sessions).toHaveLength(1);
});

test('the page is busy until the phone has found the app of a platform', async () => {
  const found = Promise.withResolvers<boolean>();
  const user = await openSignIn({ system: 'ios' }, host => {
    host.answer('QXAuthTurboModule', 'isPlatformAppInstalled', () => found.promise);
    host.answer('QXAuthTurboModule', 'getThirdPartyAuthToken', authoriseSam);
  });
  await user.agree();
  await user.tap('Log in with Google');
  await expect.element(user.screen.getByRole('progressbar')).toBeVisible();
  found.resolve(true);
  await expect.poll(user.sessions).toHaveLength(1);
});

test('a platform that never answers is given up without a word', async () => {
  const user = await openSignIn({}, host =>
    host.answer('QXAuthTurboModule', 'getThirdPartyAuthToken', () => new Promise(() => {})),
  );
  hurry(user.window, personal);
  await user.agree();
  await user.tap('Log in with Google');
  await user.isFree();
  // Time for a message that must not come.
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(user.screen.getByText('Authorization failed').elements()).toEqual([]);
});

test('what a platform refuses after the plug-in was closed is no news for the next user', async () => {
  const decided = Promise.withResolvers<never>();
  const user = await openSignIn({ system: 'ios' }, host =>
    host.answer('QXAuthTurboModule', 'getThirdPartyAuthToken', () => decided.promise),
  );
  await user.agree();
  await user.tap('Log in with Google');
  await expect.poll(() => user.calls(/^getThirdPartyAuthToken$/)).toHaveLength(1);
  user.window.reopen?.();
  await user.sees('USA');
  decided.reject({ code: 1, message: 'Refused' });
  // Time for a message that must not come.
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(user.screen.getByText('Authorization failed').elements()).toEqual([]);
});

const refuse = () => {
  throw { code: 'C0412001', message: 'Refused' };
};

test.each([
  ['whose app is missing', 'isPlatformAppInstalled', false, 'WeChat is not installed.'],
  ['that refuses', 'getThirdPartyAuthToken', refuse, 'Authorization failed'],
  ['that says nothing', 'getThirdPartyAuthToken', null, 'Authorization failed'],
  ['that vouches for nobody', 'getThirdPartyAuthToken', { displayName: 'Sam' }, 'Authorization failed'],
])('a platform %s says so', async (_, method, reply, message) => {
  const user = await openSignIn({ country: 'CN' }, host => host.answer('QXAuthTurboModule', method, reply));
  await user.tap('Log in with WeChat');
  await user.sees('Tick to Confirm');
  await user.agree();
  await user.tap('Log in with WeChat');
  await user.sees(message);
  await user.isFree();
});
