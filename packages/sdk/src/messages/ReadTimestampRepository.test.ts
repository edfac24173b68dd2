import { expect, onTestFinished, test, vi } from 'vitest';
import { PROMOTION_ID, SHARE_ID, SYSTEM_ID } from './channelIds';
import type { InboxLatestEntry } from './inboxRecords';
import { ReadTimestampRepositoryImpl } from './ReadTimestampRepositoryImpl';

const duid = 'vacuum-1';
const activityMark = `${PROMOTION_ID}_Activity`;
const shareMark = `${SHARE_ID}V2`;
const entry = (trigger: string, timestamp: number, of: string | null = null): InboxLatestEntry => ({
  trigger,
  timestamp,
  duid: of,
});

/**
 * A repository with these marks for the user "7". `world` holds the servers' answers and the user's id, and a test may
 * change it.
 */
function repositoryWith(marks: Record<string, string> = {}) {
  const world = {
    latest: [] as InboxLatestEntry[] | undefined,
    activity: undefined as number | undefined,
    user: '7',
  };
  const kept = new Map(Object.entries(marks).map(([mark, text]) => [`messageCenter@7:${mark}`, text]));
  const repository = new ReadTimestampRepositoryImpl(
    { getInboxLatestDetail: async () => world.latest },
    { getPromotionLatest: async () => ({ t: world.activity }) },
    {
      getStringAsync: async key => kept.get(key),
      setStringAsync: async (key, text) => void kept.set(key, text),
    },
    { getQXUid: async () => world.user },
  );
  const isUnread = async (id: string) => (await repository.isUnreadMulti([id])).get(id);
  return { world, repository, kept, isUnread };
}

test.each([
  [
    'news',
    [
      entry('SYSTEM', 20),
      entry('SYSTEM', 90),
      entry('MARKETING', 30),
      entry('SHARE', 50, 'b'),
      entry('SHARE', 40, 'a'),
      entry('WARNING', 60, duid),
      entry('WARNING', 99, 'a'),
    ],
    70,
    [
      '{"trigger":"SYSTEM","timestamp":20,"duid":null}',
      '50',
      '{"trigger":"MARKETING","timestamp":30,"duid":null}',
      '70',
      '{"WARNING":60,"NOTIFICATION":0}',
    ],
  ],
  [
    'nothing',
    [],
    undefined,
    [
      '{"trigger":"SYSTEM","timestamp":0,"duid":null}',
      '0',
      '{"trigger":"MARKETING","timestamp":0,"duid":null}',
      '0',
      '{"WARNING":0,"NOTIFICATION":0}',
    ],
  ],
])(
  'lists with %s start as read, in the form that earlier versions know',
  async (_, latest, activity, texts) => {
    const { world, repository, kept } = repositoryWith();
    Object.assign(world, { latest, activity });
    const flags = await repository.isUnreadMulti([SYSTEM_ID, SHARE_ID, PROMOTION_ID, duid]);
    expect([...flags.values()]).toEqual([false, false, false, false]);
    const marks = [SYSTEM_ID, shareMark, PROMOTION_ID, activityMark, duid];
    expect(marks.map(mark => kept.get(`messageCenter@7:${mark}`))).toEqual(texts);
  },
);

const system = { [SYSTEM_ID]: '{"trigger":"SYSTEM","timestamp":20}' };
const promotion = { [PROMOTION_ID]: '{"trigger":"MARKETING","timestamp":20}', [activityMark]: '20' };
const device = { [duid]: '{"WARNING":20,"NOTIFICATION":50}' };

test.each([
  [true, 'a newer system message', SYSTEM_ID, system, [entry('SYSTEM', 21)]],
  [false, 'the same system message', SYSTEM_ID, system, [entry('SYSTEM', 20)]],
  [false, 'no system message any more', SYSTEM_ID, system, []],
  [true, 'a newer promotion from the inbox', PROMOTION_ID, promotion, [entry('MARKETING', 21)]],
  [true, 'a newer activity', PROMOTION_ID, promotion, [entry('MARKETING', 20)], 21],
  [false, 'no newer promotion', PROMOTION_ID, promotion, [entry('MARKETING', 20)], 20],
  [
    true,
    'a share of any device',
    SHARE_ID,
    { [shareMark]: '20' },
    [entry('SHARE', 5), entry('SHARE', 21, 'a')],
  ],
  [
    true,
    'a newer warning beside an old notification',
    duid,
    device,
    [entry('NOTIFICATION', 50, duid), entry('WARNING', 21, duid)],
  ],
  [true, 'a kind that the mark lacks', duid, { [duid]: '{"WARNING":20}' }, [entry('NOTIFICATION', 1, duid)]],
] as const)('unread is %s for %s', async (isUnread, _, id, marks, latest, activity?: number) => {
  const phone = repositoryWith(marks);
  Object.assign(phone.world, { latest, activity });
  const before = new Map(phone.kept);
  expect([await phone.isUnread(id), await phone.isUnread(id)]).toEqual([isUnread, isUnread]);
  expect(phone.kept).toEqual(before);
});

test.each([
  [SYSTEM_ID, SYSTEM_ID, '{'],
  [duid, duid, 'null'],
  [SHARE_ID, shareMark, 'NaN'],
  [PROMOTION_ID, activityMark, ''],
])('a damaged mark of %s counts as never seen, and is replaced', async (id, mark, damaged) => {
  const { world, isUnread } = repositoryWith({ ...promotion, [mark]: damaged });
  const newest = (time: number) => ({
    latest: [entry('SYSTEM', time), entry('WARNING', time, duid), entry('SHARE', time)],
    activity: time,
  });
  Object.assign(world, newest(30));
  const first = await isUnread(id);
  Object.assign(world, newest(31));
  expect([first, await isUnread(id)]).toEqual([false, true]);
});

test('to open a list marks it read for this user, unless the server does not tell', async () => {
  const { world, repository, kept } = repositoryWith();
  const news = [entry('SYSTEM', 20), entry('SHARE', 20), entry('WARNING', 20, duid)];
  const open = (id: string, latest?: InboxLatestEntry[]) => {
    world.latest = latest;
    return repository.isUnread(id);
  };
  // In the end, the server lists no messages any more. The cached ones were cleared on another phone, so the list has to
  // be fetched.
  for (const id of [SYSTEM_ID, SHARE_ID, duid]) {
    expect([await open(id, news), await open(id, news), await open(id, [])]).toEqual([true, false, true]);
  }

  const before = new Map(kept);
  expect([await open(duid), (await repository.isUnreadMulti([duid])).size]).toEqual([true, 0]);
  expect(kept).toEqual(before);
  world.user = '8';
  expect(await open(duid, news)).toBe(true);
});

test('what another page has read meanwhile stays read', async () => {
  const { world, repository, isUnread } = repositoryWith(system);
  world.latest = [entry('SYSTEM', 21)];
  const early = await repository.openInbox(SYSTEM_ID);
  world.latest = [entry('SYSTEM', 22)];
  const late = await repository.openInbox(SYSTEM_ID);
  await late.markRead();
  await early.markRead();
  expect(await isUnread(SYSTEM_ID)).toBe(false);
});

test('one message dated ahead hides none that come after it', async () => {
  const { world, repository, isUnread } = repositoryWith({ ...system, ...device });
  const open = async (time: number) => {
    world.latest = [entry('SYSTEM', time), entry('WARNING', time, duid), entry('NOTIFICATION', 50, duid)];
    const hasDot = await isUnread(SYSTEM_ID);
    return [hasDot, await repository.isUnread(SYSTEM_ID), await repository.isUnread(duid)];
  };
  expect(await open(90)).toEqual([true, true, true]);
  // The list is asked for, since its newest message is another than the one that was read.
  expect(await open(30)).toEqual([false, true, true]);
  expect(await open(30)).toEqual([false, false, false]);
  expect(await open(31)).toEqual([true, true, true]);
  const ahead = Date.now() + 60_000;
  expect(await open(ahead)).toEqual([true, true, true]);
  // By now there may be others, of which this time tells nothing.
  expect(await open(ahead)).toEqual([false, true, true]);
});

test('a server that tells late holds up no list, and what it tells still counts as read', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { world, repository, isUnread } = repositoryWith(system);
  const news = [entry('SYSTEM', 21)];
  Object.assign(world, { latest: new Promise(tell => setTimeout(tell, 20_000, news)) });
  const opening = repository.openInbox(SYSTEM_ID);
  await vi.advanceTimersByTimeAsync(3000);
  const { isUnread: mustLoad, markRead } = await opening;
  expect(mustLoad).toBe(true);
  await vi.runAllTimersAsync();
  await markRead();
  expect(await isUnread(SYSTEM_ID)).toBe(false);
});
