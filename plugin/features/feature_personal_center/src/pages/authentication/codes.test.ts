/*
 * Drives the code form through a browser page and a simulated cloud, from the deletion page or
 * straight from the phone app. The tests follow the path of a code: the captcha before sending,
 * the check once six digits are there, and the correction after a refusal. They also pin what
 * happens when the user leaves early, when no page waits for the proof, and when an account has
 * nothing to prove itself with.
 */
import { sliderCaptcha } from '@norvane/devhost/testing/sliderCaptcha';
import { expect, test } from 'vitest';
import { openAccountForm } from '../../testing/openAccountForm';

test('a code is sent behind a captcha, checked when it is whole, and can be mended', async () => {
  const user = await openAccountForm({ name: 'QXDeteleAccountView', signedIn: '13800138000' });
  await user.tap('Confirm and delete');
  await user.tap('Phone Number Verification');
  await user.sees('Phone number linked: ');
  await user.sees('+86 138*****000');
  // Typed before any code was sent, so that the test can see the send button drop it.
  await user.enterCode('12');
  await user.tap('Get verification code');
  (await sliderCaptcha(user)).pass();
  await user.sees('Verification code sent to: ');
  await expect.element(user.screen.getByLabelText('Verification code input box')).toHaveValue('');
  // Five digits are not a whole code and cause no request; the sixth digit below does.
  await user.enterCode('12345');
  await user.enterCode('123450');
  await user.sees('Invalid or incorrect verification code');
  await user.enterCode('123451');
  await expect.poll(() => user.cloud.requests('/api/v4/sms/code/validate')).toHaveLength(2);
  // Shortening the refused code and completing it again leads to a third check, this time with
  // 123456.
  await user.enterCode('12345');
  await user.enterCode();
  await user.sees('Be Cautious');
  const checks = await user.cloud.requests('/api/v4/sms/code/validate');
  // Three whole codes make three requests, in the order of typing; 12 and 12345 never reached the
  // cloud.
  expect(checks.map(({ fields }) => fields.code)).toEqual(['123450', '123451', '123456']);
});

test('whoever leaves before the captcha comes never meets it', async () => {
  const user = await openAccountForm({ name: 'QXDeteleAccountView', signedIn: '13800138000' });
  await user.tap('Confirm and delete');
  await user.tap('Phone Number Verification');
  const path = '/api/v4/key/captcha';
  // Holds the captcha data back long enough for the user to leave; release lets the answer through
  // later.
  await user.cloud.answer({ path, delay: 60_000 });
  await user.tap('Get verification code');
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  user.host.back();
  await user.cloud.release(path);
  // Time for a captcha that must not come.
  await new Promise(resolve => setTimeout(resolve, 500));
  expect(user.window.document.querySelector('iframe')).toBeNull();
  // The abandoned request must not block a second visit, which gets its captcha and its code.
  await user.tap('Phone Number Verification');
  await user.tap('Get verification code');
  (await sliderCaptcha(user)).pass();
  await user.sees('Verification code sent to: ');
});

test('opened by the phone app alone, a check changes nothing and gives the screen back', async () => {
  const user = await openAccountForm({ name: 'QXAuthenticationByPasswordView' });
  await user.enterPassword();
  await expect.poll(() => user.host.closed).toBe(true);
  expect(await user.changes()).toEqual([]);
});

test('without any way to prove who one is, an e-mail address comes first', async () => {
  const mika = await openAccountForm({ name: 'QXAuthenticationView', signedIn: '1007' });
  await mika.sees('Link your email address');
});
