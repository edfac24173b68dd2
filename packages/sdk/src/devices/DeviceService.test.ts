/*
 * Plays a phone app that answers, refuses, hangs or answers late, and checks what `homeObservable`
 * tells, after how many seconds, and how often the app is asked. A `Reply` runs anew at every
 * question, so its answer can change with time. `follow` hands the replies to the host before it
 * gets the service, which may ask at once, and then moves the fake clock by 40 s.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { full } from '../composition/editions/full';
import { getDeviceService } from '../composition/getDeviceService';
import { forgetUser } from '../session/signedInUser';

// The phone app is asked again after some time, and questions without an answer end after a while.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  forgetUser();
  vi.useRealTimers();
});

type Reply = () => unknown;

const refuse: Reply = () => {
  throw { code: 404, message: '' };
};
const never: Reply = () => new Promise(() => {});
const none: Reply = () => null;
const late = (ms: number, reply: Reply) => () => new Promise(resolve => setTimeout(resolve, ms)).then(reply);
const home = () => ({ homeId: 1, qxHomeId: 2 });
const devices = () => ({ devices: [{ duid: 'a', productId: 'p' }] });
/** The phone app has the devices after some time. */
const afterAll = (before: Reply, ms = 3_000): Reply => {
  // Counts from the first question. The table's rows are built before `beforeEach` fakes the
  // clock, so a start noted there would be too early.
  let begin: number | undefined;
  return () => {
    begin ??= Date.now();
    return Date.now() - begin >= ms ? devices() : before();
  };
};

/** Follows the home for 40 s, and returns what was told of it and how often the phone app was asked for the devices. */
async function follow(ofHome: Reply, ofDevices: Reply) {
  const asked = vi.fn(ofDevices);
  window.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1000');
  window.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) => {
    if (type === 'HomeDevices') return asked();
    return type === 'HomeID' ? ofHome() : null;
  });
  const service = getDeviceService(full);
  const told: string[] = [];
  const begin = Date.now();
  const following = service.homeObservable.subscribe(home => {
    const what = typeof home === 'string' ? home : home.devices.map(({ duid }) => duid).join() || 'none';
    told.push(`${what} after ${Math.floor((Date.now() - begin) / 1000)} s`);
  });
  await vi.advanceTimersByTimeAsync(40_000);
  following.unsubscribe();
  // The first value is the 'loading' that a subscriber gets at once.
  return { told: told.slice(1), questions: asked.mock.calls.length };
}

// Questions come every 2 s, which sets the times: devices present after 3 s are found by the
// question at 4 s, those after 33 s by the one at 34 s. The 'unknown' at 30 s comes from a timer
// and doesn't end the questions, so devices can still follow.
test.each<[string, Reply, Reply, string[]]>([
  ['tells all', home, devices, ['a after 0 s']],
  ['tells the devices, not the home', never, devices, ['a after 0 s']],
  ['tells the devices and refuses the home', refuse, devices, ['a after 0 s']],
  ['has no home', none, none, ['none after 0 s']],
  ['has no home, in zeros', () => ({ homeId: 0, qxHomeId: 7 }), none, ['none after 0 s']],
  ['has no home and refuses its devices', none, refuse, ['none after 0 s']],
  ['tells late that there is no home', late(5_000, none), none, ['none after 5 s']],
  ['is still loading the home', home, afterAll(none), ['a after 4 s']],
  ['is still loading it, and tells its id late', late(100, home), afterAll(none), ['a after 4 s']],
  ['never has it', home, none, ['unknown after 30 s']],
  ['has it after all', home, afterAll(none, 33_000), ['unknown after 30 s', 'a after 34 s']],
  ['never answers', never, never, ['unknown after 30 s']],
  ['refuses', refuse, refuse, ['unknown after 0 s']],
  ['refuses the home and has no devices', refuse, none, ['unknown after 0 s']],
  ['refuses the devices for a while', home, afterAll(refuse), ['unknown after 0 s', 'a after 4 s']],
  ['refuses them for long', home, afterAll(refuse, 33_000), ['unknown after 0 s', 'a after 34 s']],
])('a phone app that %s', async (_, ofHome, ofDevices, told) => {
  expect((await follow(ofHome, ofDevices)).told).toEqual(told);
});

test('whoever has no home is asked about once', async () => {
  // A told home, even the empty one, ends the looking, so the 40 s add no question to the first.
  expect((await follow(none, none)).questions).toBe(1);
});

test('a question that gets lost is asked again soon, though the clock is set back meanwhile', async () => {
  // Its call also marks that the first question was asked: that one hangs, and later ones get the
  // devices.
  const setBack = vi.fn(() => vi.setSystemTime(Date.now() - 3_600_000));
  const { told } = await follow(home, () => {
    if (setBack.mock.calls.length > 0) return devices();
    setBack();
    return never();
  });
  // Only the name is compared, as the seconds depend on the clock that was set back. The single
  // entry shows that no 'unknown' came first.
  expect(told).toEqual([expect.stringMatching(/^a /)]);
});

test('whatever a phone app answers, it is asked again after a while only', async () => {
  let answers = 0;
  const changing = () => {
    answers += 1;
    // Two nulls, then a refusal: the home changes between 'loading' and 'unknown', and each change
    // starts the looking anew.
    return answers % 3 ? null : refuse();
  };
  // One question in 2 s makes about 20 in 40 s. Asking at once after each change would make far
  // more.
  expect((await follow(home, changing)).questions).toBeLessThan(30);
});

test('whether somebody has signed in is asked for half a minute only', async () => {
  window.host.answer('QXAmbitUserTurboModule', 'getQXUid', '');
  window.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', refuse);
  const following = getDeviceService(full).homeObservable.subscribe();
  const questionsWithin = async (ms: number) => {
    const before = window.host.calls.length;
    await vi.advanceTimersByTimeAsync(ms);
    return window.host.calls.length - before;
  };
  expect(await questionsWithin(29_000)).toBeGreaterThan(10);
  // The last question may fall at about 30 s, so this stretch isn't counted.
  await questionsWithin(2_000);
  expect(await questionsWithin(60_000)).toBe(0);
  following.unsubscribe();
});
