import { firstValueFrom } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { full } from '../composition/editions/full';
import { getDeviceService } from '../composition/getDeviceService';
import { forgetUser } from '../session/signedInUser';

// A question without an answer ends after a while.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  forgetUser();
  vi.useRealTimers();
});

const refuse = () => {
  throw { code: 404, message: '' };
};
const never = () => new Promise(() => {});

test.each([
  ['no home', null, null, true],
  ['no home, in zeros', { homeId: 0, qxHomeId: 7 }, null, true],
  ['refusals', refuse, refuse, true],
  ['no devices, and nothing of a home', never, null, true],
  ['nothing at all', never, never, false],
  ['a home that it has yet to load', { homeId: 1, qxHomeId: 2 }, null, false],
])('a host that answers %s', async (_, home, devices, isWithoutHome) => {
  const service = getDeviceService(full);
  const answers: Record<string, unknown> = { HomeID: home, HomeDevices: devices };
  window.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) => {
    const answer = answers[String(type)];
    return typeof answer === 'function' ? answer() : answer;
  });
  service.loadCache();
  await vi.advanceTimersByTimeAsync(40_000);
  expect(await firstValueFrom(service.isToldObservable)).toBe(isWithoutHome);
});

test('what a host says too late of a former user tells nothing of the next', async () => {
  const service = getDeviceService(full);
  const { promise, resolve } = Promise.withResolvers<null>();
  const asked = vi.fn(() => promise);
  window.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) =>
    type === 'HomeDevices' ? asked() : null,
  );
  const reading = service.getHomeDevicesCacheFirst();
  await expect.poll(() => asked.mock.calls).toHaveLength(1);
  forgetUser();
  resolve(null);
  await reading;
  expect(await firstValueFrom(service.isToldObservable)).toBe(false);
});
