/*
 * Checks what plug-ins get from the host about devices, stored values and files. The facade tests
 * load the SDK inside an opened phone and collect its answers in one mock, while the others start
 * the Vacuum plug-in and read its globals or its screen.
 */
import { expect, test, vi } from 'vitest';
import { openScreen } from './testing/openScreen';
import { openPhone, openPlugin, type PhoneOptions } from './testing/phone';

async function openFacade(options: PhoneOptions) {
  // The options come last, so a test can replace the default user.
  const phone = await openPhone({ signedIn: '1', ...options });
  const path = '/packages/qxiot-sdk/src/DevicePluginHostFacade.ts';
  const { DevicePluginHostFacade: facade } =
    await phone.load<typeof import('../packages/qxiot-sdk/src/DevicePluginHostFacade')>(path);
  return facade;
}

test('values belong to a plug-in or to its device, and outlive the page', async () => {
  const world = crypto.randomUUID();
  const first = await openFacade({ world, component: 'First' });
  await first.setValue('mode', { quiet: true });
  await first.saveDeviceExtraValue('name', 'Robbie');
  first.saveInfo('seen');

  // One mock takes both callbacks and awaited values, so the list below also fixes their order.
  const told = vi.fn();
  for (const component of ['First', 'Second']) {
    const facade = await openFacade({ world, component });
    facade.loadInfoCallback(told);
    told(await facade.getValue('mode'), await facade.getDeviceExtraInfoForKey('name'));
  }
  const mower = await openFacade({ world, component: 'First', duid: 'mower-1000' });
  told(await mower.getValue('mode'), await mower.getDeviceExtraInfoForKey('name'));
  // Values and info follow the component: "Second" finds null for both. The extra value follows
  // the device: the mower lacks "Robbie", though its component is "First".
  expect(told.mock.calls).toEqual([
    ['seen'],
    [{ quiet: true }, 'Robbie'],
    [null],
    [null, 'Robbie'],
    [{ quiet: true }, null],
  ]);
});

test('whoever asks a device or reads a file is told how it went', async () => {
  const [vacuum, washer] = [await openFacade({}), await openFacade({ duid: 'washer-1000' })];
  await vacuum.writeFileToPath('maps/home', 'rooms');
  expect(await vacuum.readFileListAtPath('maps')).toEqual(['home']);
  const told = vi.fn();
  const isTold = async (...outcome: unknown[]) => {
    // Comparing the whole list also fails if a callback comes twice.
    await expect.poll(() => told.mock.calls).toEqual([outcome]);
    told.mockClear();
  };
  vacuum.readFile('maps/home', told);
  await isTold(true, 'rooms');
  vacuum.readFile('maps/garden', told);
  await isTold(false, expect.objectContaining({ code: 404 }));
  vacuum.callMethod('start', { room: 1 }, null, told);
  await isTold(true, 'ok');
  washer.localPingWithCallback(told);
  // 503 is the code with which tellDevice refuses a device out of reach.
  await isTold(false, expect.objectContaining({ code: 503 }));
});

test.each(['ios', 'android'] as const)(
  'on %s, the plug-in of a device learns its direction',
  async system => {
    const { window } = await openPlugin('Vacuum', { signedIn: '1', system, language: 'he' });
    // Polled, because the globals are set only after the device lookup.
    await expect.poll(() => Reflect.get(window, 'isRTL')).toBe(true);
  },
);

test('a plug-in that starts offline gets its device once the phone is online', async () => {
  const user = await openScreen('Vacuum', { signedIn: '1' }, host => host.setOnline(false));
  const clean = user.screen.getByRole('switch', { name: 'Clean' });
  await expect.element(clean).toBeDisabled();
  // Going online makes the host look the device up again, which enables the switch without a
  // restart.
  user.host.setOnline(true);
  await expect.element(clean).toBeEnabled();
  await user.sees('Living room');
  await expect.poll(() => Reflect.get(user.window, 'deviceModel')).toBe('norvane.vacuum.one');
});
