import type { Host } from '@norvane/devhost/host';
import { openPlugin, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { sliderCaptcha } from '@norvane/devhost/testing/sliderCaptcha';
import { expect } from 'vitest';
import { page } from 'vitest/browser';

/** Opens the plug-in, with what a person does and sees there. */
export async function openSignIn(options: PhoneOptions = {}, prepare?: (host: Host) => void) {
  const phone = await openPlugin('LoginPage', options, prepare);
  const { frameElement } = phone.window;
  if (!frameElement) throw new Error('The plug-in has no frame');
  const screen = page.frameLocator(page.elementLocator(frameElement));
  const button = (name: string) => screen.getByRole('button', { name, exact: true }).last();

  const tap = (name: string) => button(name).click();
  const type = (placeholder: string, text: string) => screen.getByPlaceholder(placeholder).last().fill(text);
  const agree = () => screen.getByRole('checkbox').last().click();
  const sees = (text: string) => expect.element(screen.getByText(text).last()).toBeVisible();
  const choosePassword = () => screen.getByRole('tab', { name: 'Log in with password' }).click();

  return {
    ...phone,
    screen,
    ...{ tap, type, agree, sees, choosePassword },
    async byPassword(name = 'user@example.com', password = 'Passw0rd1') {
      await choosePassword();
      await type('Enter your email address', name);
      await type('Enter password', password);
      await agree();
      await tap('Log in');
    },
    /** Has a code sent to an e-mail address. */
    async requestCode(name = 'user@example.com') {
      await type('Enter your email address', name);
      await agree();
      await tap('Get verification code');
      await sees('Verification code sent to');
    },
    /** Nothing covers the page. */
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
    /** The phone is set to another language. */
    speak(language: string) {
      phone.host.answer('LocalizationModule', 'getLanguage', language);
      phone.host.emit('langDidChange');
    },
    failCaptcha: async () => (await sliderCaptcha(phone)).fail(),
    passCaptcha: async () => (await sliderCaptcha(phone)).pass(),
    /** The sessions that the host received. */
    sessions: () =>
      phone.host.calls.filter(({ method }) => method === 'loginSuccess').map(({ args }) => args),
  };
}

export type SignIn = Awaited<ReturnType<typeof openSignIn>>;
