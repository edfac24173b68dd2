import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { openSignIn } from '../testing/openSignIn';

test('during the login a keyboard reaches nothing, and afterwards it is where it was', async () => {
  const user = await openSignIn();
  await user.choosePassword();
  await user.type('Enter your email address', 'user@example.com');
  await user.type('Enter password', 'Wrong123');
  await user.agree();
  const path = '/api/v5/auth/email/login/pwd';
  await user.cloud.answer({ path, delay: 60_000 });
  const login = user.screen.getByRole('button', { name: 'Log in', exact: true });
  (login.element() as HTMLElement).focus();
  await userEvent.keyboard('{Enter}');
  await expect.element(user.screen.getByRole('progressbar')).toBeVisible();
  for (const key of ['{Tab}', '{Tab}', '{Shift>}{Tab}{/Shift}']) {
    await userEvent.keyboard(key);
    expect(user.window.document.activeElement).toBe(user.window.document.body);
  }
  await user.cloud.release(path);
  await user.isFree();
  await expect.element(login).toHaveFocus();
});
