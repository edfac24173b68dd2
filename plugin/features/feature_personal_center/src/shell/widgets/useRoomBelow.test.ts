/*
 * Opens pages with a simulated system bar at the bottom and measures how far their last button
 * stays above the window's edge.
 */
import { expect, onTestFinished, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const data = '{"duid":"vacuum-1000"}';

test.each([
  ['QXDeteleAccountView', 'Confirm and delete'],
  ['QXDeviceShareDetail', 'Share to Other Users'],
  ['QXFirewareUpdateDetail', 'Update Now'],
  ['QXBindEmailView', 'Get verification code'],
])('the last button of %s ends above the three buttons of an Android phone', async (name, title) => {
  const { style } = document.documentElement;
  // The phone in the frame takes over what covers it.
  style.setProperty('--navigation-bar', '48px');
  // The property sits on the test's own document, so it would carry over to the next case.
  onTestFinished(() => void style.removeProperty('--navigation-bar'));
  const { window, screen } = await openPersonalCenter({ name, data });
  const button = screen.getByRole('button', { name: title });
  const spaceBelow = () => {
    // While somebody types, a form's button stands above the keyboard.
    window.document.querySelector<HTMLElement>(':focus')?.blur();
    return window.innerHeight - button.element().getBoundingClientRect().bottom;
  };
  // The bar takes 48 of these, which leaves a gap of 10 between it and the button.
  await expect.poll(spaceBelow).toBe(58);
});
