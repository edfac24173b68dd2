import { expect, test } from 'vitest';
import { openAccountForm } from '../../testing/openAccountForm';

test.each([
  ['QXBindMobileView', 'android'],
  ['UIBindMobileNavigationPage', 'ios'],
] as const)('%s links a phone number on %s, and closes', async (name, system) => {
  const ada = await openAccountForm({ name, system, signedIn: 'ada@example.com' });
  await ada.sees('+46');
  // As phones fill it in from an address book.
  await ada.type('Enter your phone number', '+46 70-123 45 67');
  await ada.tap('Get verification code');
  await ada.enterCode();
  await ada.sees('Successfully linked.');
  await expect.poll(() => ada.host.closed).toBe(true);
  expect(await ada.changes()).toMatchObject([{ countryCode: '46', mobile: '701234567', code: '123456' }]);
});

test("a phone number needs nothing of the profile but the user's country", async () => {
  const kept = { country: 'SE', countrycode: '46' };
  const ada = await openAccountForm({ name: 'QXBindMobileView' }, host =>
    host.answer('QXAmbitUserTurboModule', 'getUserInfo', (fromCloud: boolean) =>
      fromCloud ? new Promise(() => {}) : kept,
    ),
  );
  await ada.sees('+46');
});

test("an address of somebody else's is refused, and a wrong code can be mended", async () => {
  const jo = await openAccountForm({ name: 'QXBindEmailView', signedIn: '7700900123' });
  await jo.type('Email', 'user@example');
  await expect.element(jo.screen.getByRole('button', { name: 'Get verification code' })).toBeDisabled();
  await jo.type('Email', 'user@example.com');
  await jo.tap('Get verification code');
  await jo.sees('This Email is linked to another Norvane account.');

  await jo.type('Email', 'jo@example.com ');
  await jo.tap('Get verification code');
  await jo.enterCode('123450');
  await jo.sees('Invalid or incorrect verification code');
  await jo.enterCode('12345');
  await jo.enterCode();
  await jo.sees('Successfully linked.');
  // The pages before it are gone: nothing can be linked twice.
  expect(jo.host.back()).toBe(true);
});

test('whoever leaves while an address is linked hears no more of it, and finds it linked', async () => {
  const ada = await openAccountForm({ name: 'QXProfileDetail', signedIn: 'ada@example.com' });
  await ada.tap('Phone Number');
  await ada.type('Enter your phone number', '701234567');
  await ada.tap('Get verification code');
  await ada.sees('Enter code');
  const path = '/api/v4/user/account/mobile/bind';
  await ada.cloud.answer({ path, delay: 60_000 });
  await ada.enterCode();
  await expect.poll(() => ada.cloud.requests(path)).toHaveLength(1);
  ada.host.back();
  await ada.cloud.release(path);
  await expect.element(ada.screen.getByLabelText(/^Phone Number 7/)).toBeVisible();
  await ada.misses('Successfully linked.');
});

test('Android phones hand on the code of a refusal as a text, which says the same', async () => {
  const jo = await openAccountForm({ name: 'QXBindEmailView', signedIn: '7700900123', system: 'android' });
  await jo.type('Email', 'jo@example.com');
  jo.host.answer('QXPluginHttpTurboModule', 'userPostJsonV3', () => {
    throw { code: '2007', message: 'The user exists' };
  });
  await jo.tap('Get verification code');
  await jo.sees('This Email is linked to another Norvane account.');
});

test('a page for a code that was sent nowhere asks for the address first', async () => {
  const jo = await openAccountForm({ name: 'QXBindEmailVerificationCodeView', signedIn: '7700900123' });
  await jo.sees('Link your email address');
});
