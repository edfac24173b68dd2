/*
 * Opens dialogs through `alertView`, as callers do, and checks what the mounted `AlertView` shows
 * and calls back. The store outlives a test, so each one begins by hiding what the former left
 * open.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { flushSync } from 'react-dom';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { say } from '../strings/localizationStrings';
import { AlertView } from './AlertView';
import { alertView } from './alertStore';
import { ProfileToast } from './ProfileToast';
import { showToast } from './showToast';

const button = (name: string) => page.getByRole('button', { name, exact: true });

beforeEach(() => {
  alertView.hide();
  draw(<AlertView />);
});

test('a dialog follows another, and the second of two quick taps doesn’t answer it', async () => {
  const deletes = vi.fn();
  alertView.customAlert({
    title: say(() => 'Delete?'),
    message: say(() => 'All is lost.'),
    onConfirm: () =>
      alertView.customAlert({
        title: say(() => 'Really?'),
        message: say(() => 'For ever.'),
        onConfirm: deletes,
      }),
  });
  // Both taps come from here: through the browser's driver, a busy machine can take too long between them.
  const tap = () => (button('OK').last().element() as HTMLElement).click();
  await expect.element(button('OK')).toBeVisible();
  // React has to draw the second dialog before the next tap. Otherwise both taps would meet the
  // first one, and the test would show nothing about the second.
  flushSync(tap);
  tap();
  await expect.element(page.getByText('For ever.', { exact: true })).toBeVisible();
  await expect.element(page.getByText('All is lost.')).not.toBeInTheDocument();
  expect(deletes).not.toHaveBeenCalled();
  // The tap that came too soon was ignored, but after this pause a tap on the same button counts.
  await new Promise(resolve => setTimeout(resolve, 301));
  await button('OK').click();
  expect(deletes).toHaveBeenCalledOnce();
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
});

// Without a handler of its own, the back key falls back to `onCancel`, but not where the cancel
// button is hidden. The dialog closes in all three cases.
test.each([
  ['cancels', {}, ['cancelled']],
  ['does what its caller says', { onRequestClose: 'closed' }, ['closed']],
  ['only closes a dialog that can’t be cancelled', { shouldShowCancel: false }, []],
])('the back key %s', async (_, { onRequestClose, ...content }: Record<string, unknown>, expected) => {
  const told: unknown[] = [];
  alertView.customAlert({
    title: say(() => 'Sure?'),
    onConfirm: () => told.push('confirmed'),
    onCancel: () => told.push('cancelled'),
    ...(onRequestClose ? { onRequestClose: () => told.push(onRequestClose) } : {}),
    ...content,
  });
  await expect.element(page.getByText('Sure?', { exact: true })).toBeVisible();
  window.host.back();
  expect(told).toEqual(expected);
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
});

test('a text of any length leaves the buttons in view', async () => {
  // 300 times 20 characters make 6000, far more than a screen holds, so the text has to give way
  // to the buttons.
  alertView.alert(say(() => 'One more paragraph. '.repeat(300)));
  await expect.element(button('OK')).toBeInViewport({ ratio: 0.99 });
  await expect.element(button('Cancel')).not.toBeInTheDocument();
});

test('an open question and a toast speak the language of the moment', async () => {
  // The language store is shared, so German would otherwise stay on for later tests.
  onTestFinished(() => useLanguageStore.getState().setLanguage('en'));
  draw(
    <>
      <AlertView />
      <ProfileToast />
    </>,
  );
  alertView.customAlert({ message: say('qx_feedback_history_delete_tip') });
  // Ten minutes, so that the toast can't vanish before the language has changed.
  showToast(say('u_cleared'), { duration: 600_000 });
  const sees = async (...texts: string[]) => {
    for (const text of texts)
      await expect.element(page.getByText(text, { exact: true }).first()).toBeVisible();
  };
  await sees('Are you sure you want to delete the selected record?', 'Cancel', 'Cleared');
  // Nothing is opened anew here: the texts already on show have to change by themselves.
  useLanguageStore.getState().setLanguage('de');
  await sees('Möchten Sie den ausgewählten Eintrag löschen?', 'Abbrechen', 'Cache geleert');
});
