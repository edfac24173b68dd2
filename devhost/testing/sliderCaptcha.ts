import { expect } from 'vitest';
import type { Phone } from './phone';

/** Waits for the slider captcha of a plug-in, and returns functions that solve it or let it fail. */
export async function sliderCaptcha({ window }: Pick<Phone, 'window'>) {
  const page = () => window.document.querySelector('iframe')?.contentWindow;
  const knob = () => page()?.document.querySelector('input');
  await expect.poll(knob).toBeTruthy();
  return {
    /** Drags the knob to the end. */
    pass() {
      const input = knob() as HTMLInputElement;
      input.value = '100';
      input.dispatchEvent(new Event('input'));
    },
    fail: () =>
      page()?.ReactNativeWebView?.postMessage(JSON.stringify({ name: 'AFS_ERROR', data: 'Out of order' })),
  };
}
