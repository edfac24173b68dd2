import { Alert } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

const dialog = page.getByRole('alertdialog');

test('the back key closes a dialog that may be left, and nothing but the dialog', async () => {
  const [onDismiss, confirmed] = [vi.fn(), vi.fn()];
  const buttons = [{ text: 'Delete', onPress: confirmed }];
  Alert.alert('First', 'Stays', buttons);
  Alert.alert('Second', 'Goes', buttons, { cancelable: true, onDismiss });
  await expect.element(dialog.getByText('Goes')).toBeVisible();

  expect(window.host.back()).toBe(false);
  expect(onDismiss).toHaveBeenCalledOnce();
  expect(window.host.back()).toBe(false);
  await expect.element(dialog.getByText('Stays')).toBeVisible();
  await dialog.getByRole('button', { name: 'Delete' }).click();
  expect(confirmed).toHaveBeenCalledOnce();
  expect(document.querySelector('dialog')).toBeNull();
});
