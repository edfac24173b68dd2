import { keyboardHeight } from '@norvane/devhost/react-native/keyboardHeight';
import { expect, test } from 'vitest';
import { openSignIn } from '../../testing/openSignIn';

const region = /Change region button$/;

test('a country is found by letter, by name and by dial code, and asks for consent anew', async () => {
  const user = await openSignIn();
  await user.agree();
  await user.screen.getByRole('button', { name: region }).click();
  await user.tap('Go to N');
  await user.screen.getByText('Norway').click();
  await user.sees('Norway');
  await expect.element(user.screen.getByRole('checkbox')).not.toBeChecked();

  await user.screen.getByRole('button', { name: region }).click();
  const search = user.screen.getByPlaceholder('Search');
  await search.fill('ger');
  await expect.element(user.screen.getByText('Algeria')).toBeVisible();
  await expect.element(user.screen.getByText('Germany')).not.toBeInTheDocument();
  await search.fill('United k');
  await expect.element(user.screen.getByText('United Kingdom')).toBeVisible();
  await search.fill('٤٩');
  await expect.element(user.screen.getByText('Germany')).toBeVisible();
  await search.fill('86');
  await user.screen.getByText('Chinese Mainland').last().click();
  await user.sees('+86');
  await expect.element(user.screen.getByRole('button', { name: 'Log in with WeChat' })).toBeVisible();
});

test('the last match can be scrolled above the keyboard', async () => {
  const user = await openSignIn();
  await user.screen.getByRole('button', { name: region }).click();
  await user.screen.getByPlaceholder('Search').fill('land');
  await user.misses('Norway');
  const last = user.screen.getByRole('button').last();
  const bottom = () => {
    last.element().scrollIntoView({ block: 'nearest' });
    return last.element().getBoundingClientRect().bottom;
  };
  await expect.poll(bottom).toBeLessThanOrEqual(user.window.innerHeight - keyboardHeight(user.window));
});

test('countries are found by the names that their language has, and follow the next one', async () => {
  const user = await openSignIn({ language: 'es' });
  await user.screen.getByText('Estados Unidos').click();
  // Keyboards put a blank after a word that they suggest.
  await user.screen.getByPlaceholder('Buscar').fill('Alemania ');
  await user.sees('+49');
  user.speak('de');
  await user.sees('Deutschland');
});

test('of two quick choices only the last gets the password, whichever is answered first', async () => {
  const user = await openSignIn({ testBuild: '1' });
  await user.sees('Welcome to');
  const answers: ((isTest: boolean) => void)[] = [];
  user.host.answer(
    'QXPluginStateSyncTurboModule',
    'getUseTestEnvironment',
    () => new Promise(resolve => answers.push(resolve)),
  );
  await user.chooseCountry('Germany');
  await user.chooseCountry('Chinese Mainland');
  await user.screen.getByRole('tab', { name: 'Log in with password' }).click();
  await user.type('Enter your phone number', '13800138000');
  await user.type('Enter password', 'Passw0rd1');
  await user.agree();
  await user.tap(/^Log in$/);
  await expect.poll(() => answers.length).toBeGreaterThan(1);
  user.host.answer('QXPluginStateSyncTurboModule', 'getUseTestEnvironment', false);
  for (const answer of answers.reverse()) answer(false);

  await expect.poll(user.sessions).toHaveLength(1);
  const signIns = await user.cloud.requests('/api/v5/auth/mobile/login/pwd');
  expect(signIns.map(({ api }) => api)).toEqual(['cn']);
});
