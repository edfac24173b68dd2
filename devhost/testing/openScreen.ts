import { expect } from 'vitest';
import { page } from 'vitest/browser';
import type { Host } from '../host';
import { openPlugin, type PhoneOptions } from './phone';

type Role = 'button' | 'switch' | 'checkbox' | 'radio' | 'tab';

/** Enough for a busy machine. Unless it is told, vitest waits for the rest of the test's time. */
const patience = { timeout: 30_000 };

/** Opens a plug-in with what a person does and sees there. */
export async function openScreen(
  component: string,
  options: PhoneOptions = {},
  prepare?: (host: Host) => void,
) {
  const phone = await openPlugin(component, options, prepare);
  const { frameElement } = phone.window;
  if (!frameElement) throw new Error('The plug-in has no frame');
  const screen = page.frameLocator(page.elementLocator(frameElement));
  /** What shows a text: the whole of it, or what a pattern finds. */
  const showing = (text: string | RegExp) => screen.getByText(text, { exact: true });
  const calls = (name: RegExp) =>
    phone.host.calls.filter(({ method }) => name.test(method)).map(({ method, args }) => [method, ...args]);

  let pressed = 0;
  phone.window.addEventListener('click', () => (pressed = Date.now()), { capture: true });
  /** Presses what has that role and name. Rows speak more than their title, which is enough to name them. */
  const choose = async (role: Role, name: string | RegExp) => {
    // A press soon after another is dropped.
    const rest = Math.max(0, pressed + 301 - Date.now());
    await new Promise(resolve => setTimeout(resolve, rest));
    await screen
      .getByRole(role, { name: name instanceof RegExp ? name : beginningWith(name) })
      .last()
      .click(patience);
  };

  return {
    ...phone,
    screen,
    choose,
    tap: (name: string | RegExp) => choose('button', name),
    /** Turns a switch. */
    turn: (name: string) => choose('switch', name),
    sees: (text: string | RegExp) => expect.element(showing(text).last(), patience).toBeVisible(),
    misses: (text: string | RegExp) => expect.element(showing(text), patience).not.toBeInTheDocument(),
    /** What the phone app was asked, by the name of the method. */
    calls,
    /** The pages as statistics know them, in the order in which they came to the front. */
    views: () => calls(/^eventRecordView$/).map(([, , to]) => to),
  };
}

const beginningWith = (text: string) => new RegExp(`^${text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}`);
