import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { InputView } from './InputView';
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
  // A press soon after another is dropped.
  await new Promise(resolve => setTimeout(resolve, 301));
  const clear = page.getByRole('button', { name: 'Clear password field' });
  await clear.click();
  await expect.element(field).toHaveValue('');
  await expect.element(clear).not.toBeInTheDocument();
});
