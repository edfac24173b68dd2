import { expect } from 'vitest';
import { page } from 'vitest/browser';
import type { Prepare } from '../host';
import { listen } from './listen';
import { openPlugin, type PhoneOptions } from './phone';

type Role = 'button' | 'switch' | 'checkbox' | 'radio' | 'tab';

/** Opens a plug-in, with helpers for what a person does and sees there. */
export async function openScreen(component: string, options: PhoneOptions = {}, prepare?: Prepare) {
  const phone = await openPlugin(component, options, prepare);
  const { frameElement } = phone.window;
  if (!frameElement) throw new Error('The plug-in has no frame');
  const screen = page.frameLocator(page.elementLocator(frameElement));
  /** The elements with this text. A string has to be the whole text, a pattern only a part of it. */
  const showing = (text: string | RegExp) => screen.getByText(text, { exact: true });
  const calls = (name: RegExp) =>
    phone.host.calls.filter(({ method }) => name.test(method)).map(({ method, args }) => [method, ...args]);

  /** What was said since the last touch. On a busy machine, a toast may be gone before the test looks for it. */
  const said = listen(phone.window);
  const wasSaid = (text: string | RegExp) =>
    said.some(one => (typeof text === 'string' ? one === text : text.test(one)));
  const isShown = (text: string | RegExp) => {
    expect(showing(text).last().element()).toBeVisible();
    return true;
  };

  let pressed = 0;
  const noteTouch = () => {
    said.length = 0;
    // Only noted when the plug-in has handled the touch: a busy machine can need long for that.
    setTimeout(() => {
      pressed = Date.now();
    });
  };
  phone.window.addEventListener('click', noteTouch, { capture: true });
  /**
   * Presses the element with this role and name. The beginning of the name is enough, because screen readers also read
   * a row's other texts.
   */
  const choose = async (role: Role, given: string | RegExp) => {
    // A press within 300 ms after another one is ignored.
    const rest = Math.max(0, pressed + 301 - Date.now());
    await new Promise(resolve => setTimeout(resolve, rest));
    const name = given instanceof RegExp ? given : beginningWith(given);
    const elements = screen.getByRole(role, { name });
    await (role === 'button' ? elements.or(rowAroundSwitch(given)) : elements).last().click();
  };

  return {
    ...phone,
    screen,
    choose,
    tap: (name: string | RegExp) => choose('button', name),
    /** Turns a switch. */
    turn: (name: string) => choose('switch', name),
    /** Expects a text, be it that of a toast which has gone since. */
    sees: (text: string | RegExp) => expect.poll(() => wasSaid(text) || isShown(text)).toBe(true),
    misses: (text: string | RegExp) => expect.element(showing(text)).not.toBeInTheDocument(),
    /** Waits until the plug-in has an answer to all that it has asked. */
    async rests() {
      let before = 0;
      const isAtRest = async () => {
        // An answer that is still being drawn may lead to another question.
        await new Promise(resolve => phone.window.requestIdleCallback(resolve, { timeout: 1000 }));
        const { calls, isAsked } = phone.host;
        const hasAskedMore = calls.length > before;
        before = calls.length;
        // A plug-in that has asked nothing yet has still to begin.
        return before > 0 && !hasAskedMore && !isAsked;
      };
      await expect.poll(isAtRest, { interval: 100 }).toBe(true);
    },
    /** The calls of host methods whose name matches. */
    calls,
    /** The names of the pages that were opened, in their order, as recorded for usage statistics. */
    views: () => calls(/^eventRecordView$/).map(([, , to]) => to),
  };
}

/** A row that can be pressed beside its switch is no button for browsers, where buttons contain no others. */
const rowAroundSwitch = (title: string | RegExp) =>
  page.getByLabelText(title, { exact: true }).filter({ has: page.getByRole('switch') });

const beginningWith = (text: string) => new RegExp(`^${text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}`);
