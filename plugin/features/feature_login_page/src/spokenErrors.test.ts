import { listen } from '@norvane/devhost/testing/listen';
import { expect, test } from 'vitest';
import { openSignIn } from './testing/openSignIn';

test.each([
  ['android', 'Tick to Confirm', 'CAPTCHA error', 'Verification code expired or incorrect'],
  ['ios', 'Tick to Confirm', 'CAPTCHA error', 'Verification code expired or incorrect'],
  ['harmony', '请勾选同意', '人机验证发生错误', '验证码失效或错误'],
] as const)(
  'errors are spoken as they appear, once, on %s',
  async (system, noConsent, noCaptcha, wrongCode) => {
    const user = await openSignIn({ system, country: 'CN', language: 'en' });
    const heard = listen(user.window);
    const hears = async (error: string) => {
      await expect.poll(() => heard).toContain(error);
      expect(heard.filter(text => text === error)).toHaveLength(1);
    };
    const getCode = user.screen.getByRole('button', { name: /^(Get verification code|获取验证码)$/ });
    await user.screen.getByPlaceholder(/phone number|手机号/).fill('13800138000');
    await getCode.click();
    await hears(noConsent);
    await user.agree();
    await getCode.click();
    await user.failCaptcha();
    await hears(noCaptcha);
    await user.passCaptcha();
    await user.enterCode('123450');
    await hears(wrongCode);
  },
);

test.each(['android', 'ios'] as const)('a page that fails says so by itself on %s', async system => {
  const user = await openSignIn({ system });
  const openAgreement = () => user.screen.getByText('User Agreement').click();
  const document = user.screen.getByTitle('Web page');
  // Without its address, which is kept from now on, there would be no page that can fail.
  await openAgreement();
  await expect.element(document).toBeVisible();
  user.host.back();
  await expect.element(document).not.toBeInTheDocument();
  const heard = listen(user.window);
  user.host.setOnline(false);
  await openAgreement();
  await user.sees('Network unavailable');
  await expect.poll(() => heard).toEqual(['Network unavailable']);
});
