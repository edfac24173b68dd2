/*
 * Checks in a browser where a dialog's buttons stand and what name the dialog gets. The button
 * tests compare the rectangles of the drawn buttons, which they find by their titles.
 */
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { DefaultConfirmCancelDialog } from './Dialog';

/**
 * A button with a title but no callback isn't drawn, so both buttons get this one.
 */
const callback = { clickEvent: { key: 'K' }, onPress: () => {} };

const dialog = (primaryButtonTitle?: string) => (
  <DefaultConfirmCancelDialog
    visible
    primaryButtonTitle={primaryButtonTitle}
    primaryButtonCallback={callback}
    secondaryButtonTitle="No"
    secondaryButtonCallback={callback}
  />
);

const place = (name: string) =>
  page.getByRole('button', { name, exact: true }).element().getBoundingClientRect();

test.each([
  ['en', 'right'],
  ['ar', 'left'],
])('in %s the main button stands at the %s', async (language, side) => {
  await useLanguageStore.getState().setLanguage(language);
  // The language store outlives a test, so English is set again for the next one.
  onTestFinished(() => useLanguageStore.getState().setLanguage('en'));
  drawKit(dialog('Yes'));
  expect(place('Yes').left > place('No').left ? 'right' : 'left').toBe(side);
  expect(place('Yes').top).toBe(place('No').top);
});

test('a title that needs two lines stacks the buttons, and a shorter one leaves them so', async () => {
  const long = 'Save all of my settings now';
  const { redraw } = drawKit(dialog(long));
  // At first the two share a row: stacking waits until the dialog has opened, hence the poll after
  // this.
  expect(place(long).top).toBe(place('No').top);
  await expect.poll(() => place(long).bottom < place('No').top).toBe(true);
  redraw(dialog('Yes'));
  expect(place('Yes').bottom).toBeLessThan(place('No').top);
  expect(place('Yes').width).toBe(place('No').width);
});

test('a dialog without a title is called by its text', async () => {
  drawKit(<DefaultConfirmCancelDialog visible content="Log out?" />);
  await expect.element(page.getByRole('dialog', { name: 'Log out?' })).toBeVisible();
});
