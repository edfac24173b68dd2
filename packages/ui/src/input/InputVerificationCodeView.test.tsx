import { holdDown } from '@norvane/devhost/testing/finger';
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import Clipboard from '@react-native-clipboard/clipboard';
import { useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { copiedText } from './copiedText';
import { InputVerificationCodeView } from './InputVerificationCodeView';

const field = page.getByRole('textbox', { name: 'Verification code input box' });

function Owner() {
  const [code, setCode] = useState('12');
  return <InputVerificationCodeView authCode={code} setAuthCode={setCode} layoutStyle={{ marginTop: 100 }} />;
}

test.each([
  ['typed, without letters', '12a3', '123'],
  ['typed in Arabic digits', '١٢٣', '123'],
  ['filled in with blanks', '123 456', '123456'],
  ['too long', '1234567', '123456'],
])('a code that is %s keeps its digits', async (_, typed, code) => {
  drawKit(<Owner />);
  await field.fill(typed);
  await expect.element(field).toHaveValue(code);
});

test.each([
  ['its first six digits', 'Your code: 987 654 32', '987654'],
  ['nothing, without digits', 'Hello', ''],
])('pasting a text enters %s', async (_, copied, code) => {
  vi.spyOn(Clipboard, 'getString').mockResolvedValue(copied);
  drawKit(<Owner />);
  // The cells cover the field.
  await holdDown(field.element().nextElementSibling as Element);
  await page.getByRole('button', { name: 'Paste' }).click();
  await expect.element(field).toHaveValue(code);
  await expect.element(page.getByRole('button', { name: 'Paste' })).not.toBeInTheDocument();
});

test.each([
  ['a slow tap', '123456'],
  ['a long press without a copied text', ''],
])('%s opens the keyboard', async (_, copied) => {
  vi.spyOn(Clipboard, 'getString').mockResolvedValue(copied);
  drawKit(<Owner />);
  // A press is long after this time, which doesn't pass during the slow tap.
  if (copied) onTestFinished(holdTimers(window, 500));
  const cells = field.element().nextElementSibling as HTMLElement;
  await holdDown(cells);
  // Browsers tell this after each press, also after a long one.
  cells.click();
  await expect.element(field).toHaveFocus();
  expect(page.getByRole('button', { name: 'Paste' }).elements()).toEqual([]);
});

test('a copied picture is no text, though Android calls it “null”', async () => {
  vi.spyOn(Clipboard, 'getString').mockResolvedValue('null');
  expect(await copiedText()).toBe('');
});

test.each([true, false])('the phone’s own menu can paste, too, when VoiceOver is on: %s', async isOn => {
  const { OS } = Platform;
  Platform.OS = 'ios';
  onTestFinished(() => {
    Platform.OS = OS;
  });
  vi.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(isOn);
  drawKit(<Owner />);
  const opensMenu = () =>
    field.element().dispatchEvent(new MouseEvent('contextmenu', { bubbles: true, cancelable: true }));
  await expect.poll(opensMenu).toBe(isOn);
});
