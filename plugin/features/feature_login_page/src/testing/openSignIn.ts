import type { Prepare } from '@norvane/devhost/host';
import { openScreen } from '@norvane/devhost/testing/openScreen';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';
import { sliderCaptcha } from '@norvane/devhost/testing/sliderCaptcha';
import { expect } from 'vitest';

/** Opens sign-in, with helpers for what a person does there. */
export async function openSignIn(options: PhoneOptions = {}, prepare?: Prepare) {
  const user = await openScreen('LoginPage', options, prepare);
  const { screen, tap, sees } = user;
  const type = (placeholder: string, text: string) => screen.getByPlaceholder(placeholder).last().fill(text);
  const agree = () => screen.getByRole('checkbox').last().click();
  const choosePassword = () => user.choose('tab', 'Log in with password');

  return {
    ...user,
    type,
    agree,
    choosePassword,
    async byPassword(name = 'user@example.com', password = 'Passw0rd1') {
      await choosePassword();
      await type('Enter your email address', name);
      await type('Enter password', password);
      await agree();
      await tap(/^Log in$/);
    },
    /** Requests a code for an e-mail address. */
    async requestCode(name = 'user@example.com') {
      await type('Enter your email address', name);
      await agree();
      await tap('Get verification code');
      await sees(/^Verification code sent to/);
    },
    /** Opens the page that replaces a forgotten password. */
    async forgetPassword() {
      await choosePassword();
      await type('Enter your email address', 'user@example.com');
      await tap('Forgot password');
      await sees('Recover via email');
    },
    /** Expects that the loading overlay is gone. */
    isFree: () => expect.element(screen.getByRole('progressbar')).not.toBeInTheDocument(),
    enterCode: (code = '123456') =>
      screen
        .getByLabelText(/^(Enter verification code|请输入验证码)$/)
        .last()
        .fill(code),
    async chooseCountry(name: string) {
      await screen.getByRole('button', { name: 'Change region button' }).click();
      await screen.getByPlaceholder('Search').fill(name);
      await screen.getByText(name).last().click();
    },
    /** Changes the phone's language. */
    speak(language: string) {
      user.host.answer('LocalizationModule', 'getLanguage', language);
      user.host.emit('langDidChange');
    },
    failCaptcha: async () => (await sliderCaptcha(user)).fail(),
    passCaptcha: async () => (await sliderCaptcha(user)).pass(),
    /** The sessions that the host received. */
    sessions: () => user.host.calls.filter(({ method }) => method === 'loginSuccess').map(({ args }) => args),
  };
}

export type SignIn = Awaited<ReturnType<typeof openSignIn>>;
