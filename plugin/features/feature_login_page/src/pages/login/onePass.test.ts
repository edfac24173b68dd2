import { cloudOf } from '@norvane/devhost/cloudOf';
import type { System } from '@norvane/devhost/parameters';
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { quick } from '@norvane/sdk/src/limits/limits';
import { expect, test } from 'vitest';
import { openSignIn } from '../../testing/openSignIn';

const [hide, close] = ['hideOnepassLoginLoading', 'quitOnepassLoginPage'];

test.each<[System, string, string[]]>([
  ['android', '700002', [hide, close]],
  ['ios', '700002', []],
  ['ios', '600011', [hide, close]],
  ['harmony', '600011', [hide]],
])('on %s, the carrier page that failed with %s is left by %j', async (system, code, calls) => {
  const user = await openSignIn({ system });
  const made = () => user.host.calls.map(({ method }) => method);
  await expect.poll(made).toContain('onePass');
  user.host.emit('onAliOnepassTokenFailed', { code });
  expect(made().filter(method => [hide, close].includes(method))).toEqual(calls);
});

test('a carrier that the cloud refuses closes its page and says why, though the host answers nothing', async () => {
  const user = await openSignIn({ country: 'CN', oneClick: '1' }, host =>
    host.answer('QXAuthTurboModule', hide, () => new Promise(() => {})),
  );
  await user.cloud.answer({ path: '/api/v4/auth/onekey/login', answer: { code: 9002, msg: '' } });
  // Whoever waits for the host's answer waits for ever.
  holdTimers(user.window, quick.within);
  await user.screen.getByRole('dialog').getByRole('checkbox').click();
  await user.screen.getByRole('dialog').getByRole('button').first().click();
  await user.sees('Too many requests. Please try again later.');
  await expect.element(user.screen.getByRole('dialog')).not.toBeInTheDocument();
  await user.isFree();
});

test("China's data centre is missed by users in China, and by whoever asks for one-click sign-in", async () => {
  const world = crypto.randomUUID();
  const path = '/api/v4/app/agreement/latest';
  await cloudOf(world).answer({ api: 'cn', path, status: 0, times: 9 });
  const inChina = await openSignIn({ world, country: 'CN' });
  await inChina.sees('Network unavailable');

  const elsewhere = await openSignIn({ world, country: 'US', oneClick: '1' });
  await elsewhere.rests();
  await elsewhere.misses('Network unavailable');
  await elsewhere.tap('Log in using device phone number');
  await elsewhere.sees('Network unavailable');
});

test('the phone is asked for its carrier at the start and after each change of the language', async () => {
  const user = await openSignIn();
  const questions = () => user.calls(/^checkOnepassAvailable$/);
  await expect.poll(questions).toHaveLength(1);
  user.speak('de');
  await expect.poll(questions).toHaveLength(2);
});

test("whoever leaves the carrier's page while it signs in can sign in otherwise", async () => {
  const user = await openSignIn({ country: 'CN', oneClick: '1' });
  const path = '/api/v4/auth/onekey/login';
  await user.cloud.answer({ path, delay: 60_000 });
  await user.screen.getByRole('dialog').getByRole('checkbox').click();
  await user.screen.getByRole('dialog').getByRole('button').first().click();
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  await user.tap('Other log-in methods');
  await user.isFree();
  await user.cloud.release(path);
  await user.choosePassword();
  await user.type('Enter your phone number', '13900139000');
  await user.type('Enter password', 'Passw0rd1');
  await user.agree();
  await user.tap(/^Log in$/);
  await expect.poll(user.sessions).toEqual([[expect.stringContaining('13900139000'), expect.any(String)]]);
});
