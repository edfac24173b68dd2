/*
 * Checks in real layouts that headings stay readable and uncut, even with the keyboard open. One
 * test takes three pages through several screen sizes, the other looks at an Arabic heading on a
 * small phone. Both poll their measurements, since the layout needs time to follow a new size.
 */
import { keyboardHeight } from '@norvane/devhost/react-native/keyboardHeight';
import { layoutFaults } from '@norvane/devhost/testing/layoutFaults';
import { expect, test } from 'vitest';
import type { Locator } from 'vitest/browser';
import { openSignIn, type SignIn } from './testing/openSignIn';

async function openNewPassword(user: SignIn) {
  await user.forgetPassword();
  await user.agree();
  await user.tap('Get verification code');
  await user.sees(/^Verification code sent to/);
  await user.enterCode();
  await user.sees(/^Set login password/);
}

test.each<[string, RegExp, (user: SignIn) => Promise<void>]>([
  ['Enter verification code', /^Verification code sent to/, user => user.requestCode()],
  ['Recover via email', /^Recover via email/, user => user.forgetPassword()],
  ['Set login password', /^Set login password/, openNewPassword],
])('while somebody types, "%s" can be read, and no line is cut', async (heading, needed, open) => {
  const user = await openSignIn();
  // On its way, a page passes places where everything looks right.
  const { prototype } = (user.window as Window & typeof globalThis).Element;
  const { scroll } = prototype;
  // Makes every scroll arrive at once, so that a poll cannot succeed at a place that the page
  // merely passes.
  prototype.scroll = function (place?: ScrollToOptions | number) {
    Reflect.apply(scroll, this, [{ ...(place as ScrollToOptions), behavior: 'instant' }]);
  };
  await open(user);
  // Pages below stay in the document, so the last field belongs to the page on top. Its focus
  // brings up the keyboard.
  const field = [...user.window.document.querySelectorAll('input')].at(-1);
  field?.focus();
  const back = user.screen.getByRole('button', { name: 'Back', exact: true }).last();
  const parts = [back, user.screen.getByText(needed).last()];
  const middleOf = (part: Locator) => {
    const { top, bottom } = part.element().getBoundingClientRect();
    return (top + bottom) / 2;
  };
  for (const [width = 0, height = 0] of [
    [844, 390],
    [360, 640],
    [740, 360],
    [320, 568],
    [932, 430],
  ]) {
    user.window.frameElement?.setAttribute('style', `border: 0; width: ${width}px; height: ${height}px`);
    const faults = () => {
      const keyboardTop = user.window.innerHeight - keyboardHeight(user.window);
      // A part counts as hidden if it starts within the top 20 pixels or reaches below the upper
      // edge of the keyboard.
      const hidden = parts
        .map(part => part.element().getBoundingClientRect())
        .filter(({ top, bottom }) => top < 20 || bottom > keyboardTop);
      return [...hidden, ...layoutFaults(user.window.document)];
    };
    await expect.poll(faults, { message: `${width}×${height}` }).toEqual([]);
    // Only on a phone held sideways must the title share a line with the back arrow.
    if (width < height) continue;
    const title = user.screen.getByText(heading).last();
    // The precision of -1 allows a difference of just under 5 pixels between the two middles.
    await expect.poll(() => middleOf(title) - middleOf(back)).toBeCloseTo(0, -1);
  }
});

test('on a small phone, what stands above the letters of an Arabic heading shows', async () => {
  const user = await openSignIn({ language: 'ar' });
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 320px; height: 568px');
  await user.type('أدخل بريدك الإلكتروني', 'user@example.com');
  await user.agree();
  await user.tap('الحصول على رمز التحقق');
  const heading = user.screen.getByText('أدخل رمز التحقق').last();
  await expect.element(heading).toBeVisible();
  const cutHeight = () => {
    let page = heading.element();
    // Climbs to the nearest ancestor that scrolls, as that is what cuts off its content.
    while (page.parentElement && getComputedStyle(page).overflowY !== 'auto') page = page.parentElement;
    // Positive when the heading begins above the visible area: a page top of 60 and a heading top
    // of 52 mean 8 hidden pixels.
    return page.getBoundingClientRect().top - heading.element().getBoundingClientRect().top;
  };
  await expect.poll(cutHeight).toBeLessThanOrEqual(0);
});
