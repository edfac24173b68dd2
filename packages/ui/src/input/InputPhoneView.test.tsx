import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { InputPhoneView } from './InputPhoneView';

test.each(['en', 'ar'])('in %s the dial code stands first', async language => {
  await useLanguageStore.getState().setLanguage(language);
  onTestFinished(() => useLanguageStore.getState().setLanguage('en'));
  drawKit(<InputPhoneView countryNumber="86" phoneNumber="138" />);
  const left = (element: Element) => element.getBoundingClientRect().left;
  const codeIsLeft = left(page.getByText('+86').element()) < left(page.getByRole('textbox').element());
  expect(codeIsLeft).toBe(language === 'en');
  await expect.element(page.getByRole('button')).not.toBeInTheDocument();
});
