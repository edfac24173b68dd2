import { cloudOf } from '@norvane/devhost/cloudOf';
import type { Host } from '@norvane/devhost/host';
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { ToastDuration } from '@norvane/ui/src/feedback/useToastStore';
import { expect, onTestFinished, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const messenger = '/user/config/messenger';
const consent = '/api/v1/recommendation/agreement/update';

/** `first` is what the cloud does with the first question for the configuration. */
async function openMessageSettings({ first = {} } = {}, prepare?: (host: Host) => void) {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: messenger, ...first });
  const user = await openPersonalCenter({ name: 'QXMessageSet', world }, prepare);
  const state = (name: string) => user.screen.getByRole('switch', { name: new RegExp(`^${name}`) });
  return {
    ...user,
    isOn: (name: string) => expect.element(state(name)).toBeChecked(),
    isOff: (name: string) => expect.element(state(name)).not.toBeChecked(),
    /** What the cloud was told to keep, request by request. */
    async saved() {
      const requests = await user.cloud.requests(messenger);
      return requests.filter(({ method }) => method === 'PUT').map(({ fields }) => fields);
    },
  };
}

/** A device of another home is muted. */
const keptElsewhere = {
  answer: {
    success: true,
    result: {
      systemSwitch: true,
      shareSwitch: true,
      marketingSwitch: true,
      forbiddenDeviceDuids: '["elsewhere"]',
    },
  },
};

const allOn = {
  deviceNotificationSwitch: 'true',
  deviceWarningSwitch: 'true',
  systemSwitch: 'true',
  shareSwitch: 'true',
  marketingSwitch: 'true',
  forbiddenDeviceDuids: ['elsewhere'],
};

test.each([
  ['System Message', { systemSwitch: 'false', marketingSwitch: 'false' }],
  ['Sharing Message', { shareSwitch: 'false' }],
  ['Garden', { forbiddenDeviceDuids: ['elsewhere', 'mower-1000'] }],
])('%s turned off leaves all else as it was', async (name, change) => {
  const user = await openMessageSettings({ first: keptElsewhere });
  await user.isOn('System Message');
  await user.isOn(name);
  await user.turn(name);
  await user.isOff(name);
  await expect.poll(user.saved).toEqual([{ ...allOn, ...change }]);
});

test('what is chosen while the cloud is busy follows in one request, as the screen shows it', async () => {
  const user = await openMessageSettings({ first: keptElsewhere });
  await user.isOn('System Message');
  const answers: (() => void)[] = [];
  const waits = () => new Promise(resolve => answers.push(() => resolve({ success: true, result: true })));
  user.host.answer('QXPluginHttpTurboModule', 'iotPutJson', waits);
  const sent = () => user.calls(/^iotPutJson$/).map(([, , settings]) => settings);
  for (const name of ['System Message', 'Garden', 'Kitchen', 'Garden']) await user.turn(name);
  await user.isOff('System Message');
  await user.isOn('Garden');
  await user.isOff('Kitchen');
  const first = { ...allOn, systemSwitch: 'false', marketingSwitch: 'false' };
  expect(sent()).toEqual([first]);
  answers[0]?.();
  await expect
    .poll(sent)
    .toEqual([first, { ...first, forbiddenDeviceDuids: ['elsewhere', 'wetdryvac-1000'] }]);
});

test.each([
  ['no answer', { status: 0 }],
  ['a success without data', { answer: { success: true } }],
  ['a record that cannot be read', { answer: { success: true, result: { systemSwitch: 'partly' } } }],
])('%s instead of what is kept: nothing is written over it', async (_, bad) => {
  const user = await openMessageSettings({ first: { ...bad, times: 99 } });
  await user.sees('Network unavailable');
  await user.isOff('System Message');
  await user.turn('System Message');
  await user.tap('OK');
  await user.isOff('System Message');
  expect(await user.saved()).toEqual([]);
});

test('what the cloud leaves out is off, and the rest can be changed', async () => {
  const result = { shareSwitch: true };
  const user = await openMessageSettings({ first: { answer: { success: true, result } } });
  await user.isOn('Sharing Message');
  await user.isOff('System Message');
  await user.turn('Garden');
  const off = { systemSwitch: 'false', marketingSwitch: 'false', forbiddenDeviceDuids: ['mower-1000'] };
  await expect.poll(user.saved).toEqual([{ ...allOn, ...off }]);
});

test('what could not be read once shows with the next news of the devices', async () => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: '/api/v1/checkAppAgreement', status: 0 });
  const user = await openPersonalCenter({ name: 'QXMessageSet', world });
  await user.sees('Network unavailable');
  await expect.element(user.screen.getByRole('switch').last()).toBeChecked();
});

test('while all messages are off, the news of the devices is worth another look', async () => {
  const user = await openMessageSettings({ first: { answer: { success: true, result: {} } } });
  await user.isOn('System Message');
});

test('a choice after a read that failed is saved with what the cloud holds', async () => {
  const user = await openMessageSettings({ first: { status: 0 } });
  await user.sees('Network unavailable');
  await user.turn('Garden');
  await user.isOn('System Message');
  await expect
    .poll(user.saved)
    .toMatchObject([{ systemSwitch: 'true', forbiddenDeviceDuids: ['mower-1000'] }]);
});

test('what could not be had comes with the network', async () => {
  const user = await openMessageSettings({}, host => host.setOnline(false));
  await user.sees('Network unavailable');
  await user.isOff('System Message');
  user.host.setOnline(true);
  await user.isOn('System Message');
  await user.isOn('Events and Promotions');
  await user.isOn('Garden');
});

test('what was lost while the user was in another app comes at the return', async () => {
  const http = ['QXPluginHttpTurboModule', 'iotGet'] as const;
  const user = await openMessageSettings({}, host =>
    host.answer(...http, () => {
      throw new Error('lost');
    }),
  );
  await user.sees('Network unavailable');
  await user.rests();
  await user.isOff('System Message');
  user.host.answer(...http, keptElsewhere.answer);
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await user.isOn('System Message');
});

test('what is known stays uncovered while it is read again at a return', async () => {
  const user = await openMessageSettings();
  await user.isOn('Events and Promotions');
  await user.isOn('System Message');
  await user.rests();
  const questions = async () => (await user.cloud.requests(messenger)).length;
  const before = await questions();
  await user.cloud.answer({ path: messenger, delay: 60_000 });
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await expect.poll(questions).toBe(before + 1);
  await expect.element(user.screen.getByRole('progressbar')).not.toBeInTheDocument();
});

test('what is known goes on showing at a return without connection, and nothing is said', async () => {
  const user = await openMessageSettings();
  await user.isOn('System Message');
  await user.isOn('Events and Promotions');
  await user.rests();
  onTestFinished(holdTimers(user.window, ToastDuration.Short));
  user.host.setOnline(false);
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await user.rests();
  await user.misses('Network unavailable');
  await user.isOn('System Message');
});

test.each([
  ['System Message', messenger],
  ['Garden', messenger],
  ['Events and Promotions', consent],
])('%s turns back when the cloud refuses, and can be tried again', async (name, path) => {
  const user = await openMessageSettings();
  await user.isOn('Events and Promotions');
  await user.isOn('System Message');
  await user.cloud.answer({ path, answer: { success: false, code: 500 } });
  await user.turn(name);
  await user.sees('Network unavailable');
  await user.tap('OK');
  await user.isOn(name);
  await user.turn(name);
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(path === consent ? 2 : 4);
  await user.isOff(name);
});

test('a choice that the cloud refuses is told also to whoever has left the page', async () => {
  const user = await openPersonalCenter({ name: 'QXMoreSet' });
  await user.tap('Message Settings');
  await user.cloud.answer({ path: consent, answer: { code: 9002 }, delay: 60_000 });
  await user.turn('Events and Promotions');
  await expect.poll(() => user.cloud.requests(consent)).toHaveLength(1);
  user.host.back();
  await user.misses('Events and Promotions');
  await user.cloud.release(consent);
  await user.sees('Too many request; please try again later');
});

test('nothing can be chosen before the cloud has told what is on', async () => {
  const user = await openMessageSettings({ first: { ...keptElsewhere, delay: 60_000 } });
  const garden = user.screen.getByRole('switch', { name: /^Garden/ });
  await expect.element(garden).toBeDisabled();
  await user.cloud.release(messenger);
  await expect.element(garden).toBeEnabled();
  await user.isOn('System Message');
});

test('a switch says what it is about, its state and its place', async () => {
  const user = await openMessageSettings();
  await user.isOn('Events and Promotions');
  const spoken = () => user.screen.getByRole('switch').last().element().ariaLabel;
  await expect
    .poll(spoken)
    .toMatch(/^Events and Promotions\s+Switch button, on\s+Item (\d+) of \1 on the list$/);
  // The help beside the title is read before the switch, and after what it explains.
  const before = user.screen.getByText(/^(Events and Promotions|Sharing Message)$/).elements();
  expect(before.map(title => title.matches('[aria-hidden]'))).toEqual([true, false]);
});

test('the tip leads to the settings of the phone, and goes once the app may notify', async () => {
  const tip = 'Turn on Norvane notifications to receive notifications promptly.';
  const user = await openMessageSettings({}, host =>
    host.answer('QXProfileTurboModule', 'getNotifiEnable', false),
  );
  await user.sees(tip);
  await user.tap(tip);
  await expect
    .poll(() => user.calls(/^openSystemSettings$/))
    .toEqual([['openSystemSettings', 'app_details']]);

  user.host.answer('QXProfileTurboModule', 'getNotifiEnable', true);
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await user.misses(tip);
});

test('opened by the message center, the page closes the plug-in', async () => {
  const user = await openMessageSettings();
  await user.isOn('System Message');
  await user.tap('Back');
  await expect.poll(() => user.host.closed).toBe(true);
});

test('an explanation that shows stays open in another language', async () => {
  const user = await openMessageSettings();
  await user.tap('Question mark');
  await user.sees(/^By turning this on/);
  user.host.answer('LocalizationModule', 'getLanguage', 'de');
  user.host.emit('langDidChange');
  await user.sees(/^Mit dem Einschalten/);
});
