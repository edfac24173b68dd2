import type { Host } from '@norvane/devhost/host';
import { openPlugin, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect } from 'vitest';
import { page } from 'vitest/browser';

/** Opens the personal center of a user, with what a person does and sees there. `name` is the page to begin with. */
export async function openPersonalCenter(options: PhoneOptions = {}, prepare?: (host: Host) => void) {
  const phone = await openPlugin('ProfilePage', { signedIn: '1', ...options }, prepare);
  const { frameElement } = phone.window;
  if (!frameElement) throw new Error('The plug-in has no frame');
  const screen = page.frameLocator(page.elementLocator(frameElement));
  const calls = (name: RegExp) =>
    phone.host.calls.filter(({ method }) => name.test(method)).map(({ method, args }) => [method, ...args]);
  let pressed = 0;
  phone.window.addEventListener('click', () => (pressed = Date.now()), { capture: true });
  const press = async (role: 'button' | 'switch' | 'checkbox' | 'radio', name: string) => {
    // A press soon after another is dropped.
    const rest = Math.max(0, pressed + 301 - Date.now());
    await new Promise(resolve => setTimeout(resolve, rest));
    // Rows speak more than their title.
    const start = new RegExp(`^${name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}`);
    await screen.getByRole(role, { name: start }).last().click();
  };

  return {
    ...phone,
    screen,
    /** What the phone app was asked, by the name of the method. */
    calls,
    tap: (name: string) => press('button', name),
    /** Turns a switch. */
    turn: (name: string) => press('switch', name),
    choose: press,
    sees: (text: string) => expect.element(screen.getByText(text, { exact: true }).last()).toBeVisible(),
    misses: (text: string) => expect.element(screen.getByText(text, { exact: true })).not.toBeInTheDocument(),
    /** The pages as statistics know them, in the order in which they came to the front. */
    views: () => calls(/^eventRecordView$/).map(([, , to]) => to),
  };
}
