import { useRef, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { InputPhoneView } from './InputPhoneView';
import { type FocusHandle, InputView } from './InputView';
import { PasswordInputView } from './PasswordInputView';

function Name({ isLimited }: { isLimited: boolean }) {
  const [text, setText] = useState('');
  return <InputView text={text} onTextChanged={setText} maxTextLength={3} limitTextLength={isLimited} />;
}

test.each([
  [true, '3/3'],
  [false, '4/3'],
])('a field whose limit holds (%s) counts %s', async (isLimited, count) => {
  drawKit(<Name isLimited={isLimited} />);
  await page.getByRole('textbox').fill('Anna');
  await expect.element(page.getByText(count)).toBeVisible();
});

function Password() {
  const [password, setPassword] = useState('Passw0rd1');
  const [isMasked, setIsMasked] = useState(true);
  return (
    <PasswordInputView
      password={password}
      onPasswordClear={() => setPassword('')}
      passwordMasked={isMasked}
      onPasswordMaskSwitch={() => setIsMasked(!isMasked)}
    />
  );
}

test('a password is shown and cleared by its owner', async () => {
  drawKit(<Password />);
  const field = page.getByPlaceholder('Enter');
  await expect.element(field).toHaveAttribute('type', 'password');
  await page.getByRole('button', { name: 'Show password, toggle button, off' }).click();
  await expect.element(field).not.toHaveAttribute('type', 'password');
  // A press within 300 ms after another is ignored.
  await new Promise(resolve => setTimeout(resolve, 301));
  const clear = page.getByRole('button', { name: 'Clear password field' });
  await clear.click();
  await expect.element(field).toHaveValue('');
  await expect.element(clear).not.toBeInTheDocument();
});

function Form({ submit }: { submit: () => void }) {
  const [phone, password] = [useRef<FocusHandle>(null), useRef<FocusHandle>(null)];
  const next = (field: typeof phone) =>
    ({ returnKeyType: 'next', onSubmitEditing: () => field.current?.focus() }) as const;
  return (
    <>
      <InputView text="" accessibilityLabel="Name" {...next(phone)} />
      <InputPhoneView ref={phone} countryNumber="49" phoneNumber="" {...next(password)} />
      <PasswordInputView ref={password} password="" returnKeyType="done" onSubmitEditing={submit} />
    </>
  );
}

test('the return key leads from field to field and submits the last', async () => {
  const submit = vi.fn();
  drawKit(<Form submit={submit} />);
  await page.getByRole('textbox', { name: 'Name' }).click();
  for (const name of ['Enter your phone number', 'Enter password']) {
    await userEvent.keyboard('{Enter}');
    await expect.element(page.getByLabelText(name)).toHaveFocus();
  }
  expect(submit).not.toHaveBeenCalled();
  await userEvent.keyboard('{Enter}');
  expect(submit).toHaveBeenCalledOnce();
});
