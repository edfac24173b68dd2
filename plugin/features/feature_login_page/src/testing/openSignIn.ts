import { expect, onTestFinished, vi } from 'vitest';
import { page } from 'vitest/browser';
import type { Host } from '../../../../../devhost/host';
import { openPlugin, type PhoneOptions } from '../../../../../devhost/testing/phone';

/** Opens the plug-in, with what a person does and sees there. */
export async function openSignIn(options: PhoneOptions = {}, prepare?: (host: Host) => void) {
  const phone = await openPlugin('LoginPage', options, prepare);
  onTestFinished(phone.remove);
  const { frameElement } = phone.window;
  if (!frameElement) throw new Error('The plug-in has no frame');
  const screen = page.frameLocator(page.elementLocator(frameElement));
  const button = (name: string) => screen.getByRole('button', { name, exact: true }).last();
  const captchaPage = () => phone.window.document.querySelector('iframe')?.contentWindow;
  const captcha = () =>
    vi.waitFor(() => {
      const knob = captchaPage()?.document.querySelector('input');
      if (!knob) throw new Error('There is no captcha');
      return knob;
    }, 5000);

  return {
    ...phone,
    screen,
    tap: (name: string) => button(name).click(),
    type: (placeholder: string, text: string) => screen.getByPlaceholder(placeholder).last().fill(text),
    agree: () => screen.getByRole('checkbox').last().click(),
    sees: (text: string) => expect.element(screen.getByText(text).last()).toBeVisible(),
    enterCode: () => screen.getByLabelText('Enter verification code').last().fill('123456'),
    choosePassword: () => screen.getByRole('tab', { name: 'Log in with password' }).click(),
    async failCaptcha() {
      await captcha();
      captchaPage()?.ReactNativeWebView?.postMessage(
        JSON.stringify({ name: 'AFS_ERROR', data: 'Out of order' }),
      );
    },
    /** Draws the captcha's knob to the end. */
    async passCaptcha() {
      const knob = await captcha();
      knob.value = '100';
      knob.dispatchEvent(new Event('input'));
    },
    /** The sessions that the host received. */
    sessions: () =>
      phone.host.calls.filter(({ method }) => method === 'loginSuccess').map(({ args }) => args),
  };
}

export type SignIn = Awaited<ReturnType<typeof openSignIn>>;
