import { draw } from '@norvane/devhost/testing/draw';
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { AlertView } from './AlertView';
import { alertView } from './alertView';

const button = (name: string) => page.getByRole('button', { name, exact: true });

beforeEach(() => {
  alertView.hide();
  draw(<AlertView />);
});

test('a dialog follows another, and the second of two quick taps doesn’t answer it', async () => {
  const deletes = vi.fn();
  alertView.customAlert({
    title: 'Delete?',
    message: 'All is lost.',
    onConfirm: () => alertView.customAlert({ title: 'Really?', message: 'For ever.', onConfirm: deletes }),
  });
  await button('OK').dblClick();
  await expect.element(page.getByText('For ever.', { exact: true })).toBeVisible();
  await expect.element(page.getByText('All is lost.')).not.toBeInTheDocument();
  expect(deletes).not.toHaveBeenCalled();
  await new Promise(resolve => setTimeout(resolve, 301));
  await button('OK').click();
  expect(deletes).toHaveBeenCalledOnce();
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
});

test.each([
  ['cancels', {}, ['cancelled']],
  ['does what its caller says', { onRequestClose: 'closed' }, ['closed']],
  ['only closes a dialog that can’t be cancelled', { shouldShowCancel: false }, []],
])('the back key %s', async (_, { onRequestClose, ...content }: Record<string, unknown>, expected) => {
  const told: unknown[] = [];
  alertView.customAlert({
    title: 'Sure?',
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
  alertView.alert('Terms', 'One more paragraph. '.repeat(300));
  await expect.element(button('OK')).toBeInViewport({ ratio: 0.99 });
  await expect.element(button('Cancel')).not.toBeInTheDocument();
});
