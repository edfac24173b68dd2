import { expect, test } from 'vitest';
import { PROMOTION_ID, SHARE_ID, SYSTEM_ID } from './channelIds';
import { openMessages } from './testing/openMessages';

const robin = 1000;
const inbox = '/user/inbox';
const deletion = '/user/inbox/delete';
const latestDetail = '/user/inbox/latest/detail';

test.each([
  ['message', SYSTEM_ID, 'system'],
  ['promotion', PROMOTION_ID, 'promotion'],
  ['share', SHARE_ID, 'share'],
  ['warning', 'vacuum-1000', 'vacuum-1000'],
] as const)('a new %s keeps its badge until its list has arrived', async (news, id, badge) => {
  const { phone, unread, titles, asked } = await openMessages();
  expect(await unread()).toEqual([]);
  const before = await titles(id);
  await phone.cloud.tell(robin, news);
  await phone.cloud.answer({ path: inbox, answer: { success: false } });
  await expect(titles(id)).rejects.toMatchObject({ code: 1 });
  expect(await unread()).toEqual([badge]);

  const after = await titles(id);
  expect(after.slice(1)).toEqual(before);
  await expect.poll(unread).toEqual([]);
  const requests = await asked(inbox);
  expect([await titles(id), await asked(inbox)]).toEqual([after, requests]);
});

test('what comes while a list is fetched stays unread', async () => {
  const { phone, unread, titles, asked } = await openMessages();
  await unread();
  await phone.cloud.tell(robin, 'message');
  await phone.cloud.answer({ path: inbox, delay: 60_000 });
  const first = titles(SYSTEM_ID);
  await expect.poll(() => asked(inbox)).toBe(1);
  await phone.cloud.tell(robin, 'message');
  await phone.cloud.release(inbox);
  const shown = await first;
  expect(await unread()).toEqual(['system']);
  expect(await titles(SYSTEM_ID)).toHaveLength(shown.length + 1);
});

test('a list that came before its newest times is kept, and asked for again by its own user', async () => {
  const { phone, messagesUseCase, unread, titles } = await openMessages();
  await unread();
  const result = [{ trigger: 'SYSTEM', duid: null, timestamp: Date.now() + 60_000 }];
  await phone.cloud.answer({ path: latestDetail, delay: 60_000, answer: { success: true, result } });
  const shown = await titles(SYSTEM_ID);
  await phone.cloud.tell(robin, 'message');
  await phone.cloud.release(latestDetail);
  // The list is marked as read meanwhile.
  await unread();
  await expect.poll(() => messagesUseCase.getKept(SYSTEM_ID)).toHaveLength(shown.length);

  phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1003');
  await titles(SYSTEM_ID);
  await expect.poll(() => phone.window.localStorage.getItem(`messageList@1003:${SYSTEM_ID}`)).toBeTruthy();
  phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1000');
  expect(await titles(SYSTEM_ID)).toHaveLength(shown.length + 1);
});

test('a list that arrives after a newer one, or was fetched before a deletion, is not kept', async () => {
  const { phone, messagesUseCase, unread, titles, asked } = await openMessages();
  await unread();
  await phone.cloud.answer({ path: inbox, delay: 60_000 });
  const late = titles(SYSTEM_ID);
  await expect.poll(() => asked(inbox)).toBe(1);
  await phone.cloud.tell(robin, 'message');
  const newest = await titles(SYSTEM_ID);
  await phone.cloud.release(inbox);
  expect(newest).toHaveLength((await late).length + 1);
  expect(await titles(SYSTEM_ID)).toEqual(newest);

  const ids = (await messagesUseCase.fetch(SYSTEM_ID)).map(({ id }) => id);
  await phone.cloud.tell(robin, 'message');
  await phone.cloud.answer({ path: inbox, delay: 60_000 });
  const requests = await asked(inbox);
  const old = titles(SYSTEM_ID);
  await expect.poll(() => asked(inbox)).toBe(requests + 1);
  await messagesUseCase.delete(SYSTEM_ID, ids);
  await phone.cloud.release(inbox);
  expect(await old).toHaveLength(ids.length + 1);
  expect(await titles(SYSTEM_ID)).toEqual(['New version']);
});

test('a refused deletion fails, and leaves the messages', async () => {
  const { phone, messagesUseCase, titles } = await openMessages();
  const messages = await messagesUseCase.fetch(SYSTEM_ID);
  const ids = messages.map(({ id }) => id);
  // The stand-in host returns records as objects and as JSON text in turn, so each case is tried with both.
  for (const _ of ['record', 'text']) {
    await phone.cloud.answer({ path: deletion, answer: { success: false, msg: 'no' } });
    await expect(messagesUseCase.delete(SYSTEM_ID, ids)).rejects.toMatchObject({ msg: 'no' });
  }
  expect(await titles(SYSTEM_ID)).toEqual(messages.map(({ title }) => title));
  expect([await messagesUseCase.delete(SYSTEM_ID, ids), await titles(SYSTEM_ID)]).toEqual([true, []]);
});

/** Opens a list with more messages than the cloud sends at once. */
async function openLongList(id = SYSTEM_ID, news: 'message' | 'warning' = 'message') {
  const messages = await openMessages();
  const { phone, messagesUseCase } = messages;
  const hear = async (count: number) => {
    for (let heard = 0; heard < count; heard += 1) await phone.cloud.tell(robin, news);
  };
  await hear(43);
  const shown = await messagesUseCase.fetch(id);
  return { ...messages, shown, hear, clear: () => messagesUseCase.clear(id, shown) };
}

test.each([
  [SYSTEM_ID, 'message'],
  ['vacuum-1000', 'warning'],
] as const)('clearing %s leaves nothing but what came after the shown messages', async (id, news) => {
  const { messagesUseCase, titles, hear, clear } = await openLongList(id, news);
  await hear(21);
  const cleared = clear();
  // A list that is requested while messages are being deleted arrives after that, with what is left.
  const left = await messagesUseCase.fetch(id);
  expect([await cleared, left.length]).toEqual([true, 20]);
  await messagesUseCase.delete(
    id,
    left.map(message => message.id),
  );
  expect(await titles(id)).toHaveLength(1);
});

test('nothing counts as cleared when the cloud gets lost half-way, or goes on to list what it deleted', async () => {
  const { phone, shown, titles, clear } = await openLongList();
  await phone.cloud.answer({ path: inbox, status: 0 });
  expect([await clear(), (await titles(SYSTEM_ID)).length]).toEqual([false, 20]);
  const list = shown.map(({ id, time }) => ({ id, createTime: time }));
  await phone.cloud.answer({ path: inbox, times: 99, answer: { success: true, result: { list } } });
  expect(await clear()).toBe(false);
});

test('clearing ends with the session: the next user keeps all messages', async () => {
  const { phone, asked, clear } = await openLongList();
  await phone.cloud.answer({ path: inbox, delay: 60_000 });
  const requests = await asked(inbox);
  const cleared = clear();
  await expect.poll(() => asked(inbox)).toBe(requests + 1);
  phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1003');
  await phone.cloud.release(inbox);
  expect([await cleared, await asked(deletion)]).toEqual([false, 1]);
});

test('the list of the next user comes while that of the former one is still being cleared', async () => {
  const { phone, asked, clear, titles } = await openLongList();
  await phone.cloud.answer({ path: deletion, delay: 60_000 });
  clear();
  await expect.poll(() => asked(deletion)).toBe(1);
  phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1003');
  await titles(SHARE_ID);
  expect(await titles(SYSTEM_ID)).toHaveLength(20);
});

test('promotions show and read only what could be had', async () => {
  const { phone, titles, unread } = await openMessages();
  await unread();
  const latest = { code: 200, data: { t: Date.now() } };
  await phone.cloud.answer({ path: '/api/v1/activity/latest', times: 9, answer: latest });
  const all = ['How do you like the app?', 'Spring cleaning', 'Win a summer without mowing.'];
  for (const failure of [{ status: 0 }, { answer: { code: 1000 } }]) {
    await phone.cloud.answer({ path: '/api/v1/activity/recent', ...failure });
    expect(await titles(PROMOTION_ID)).toEqual(['Spring cleaning']);
    expect(await unread()).toEqual(['promotion']);
  }
  expect(await titles(PROMOTION_ID)).toEqual(all);
  await expect.poll(unread).toEqual([]);
});

const activities = '/api/v1/activity/recent';
const [failure, pushes] = ['failure', ['Spring cleaning']];

test('bad luck with an answer or the store is over at the next try', async () => {
  const { phone, titles } = await openMessages();
  const { localStorage } = phone.window;
  const good = new Map([
    [SYSTEM_ID, await titles(SYSTEM_ID)],
    [PROMOTION_ID, await titles(PROMOTION_ID)],
  ]);
  const faults = [
    [SYSTEM_ID, inbox, { status: 0 }, failure],
    [SYSTEM_ID, inbox, { answer: '<html>' }, failure],
    [SYSTEM_ID, inbox, { answer: { success: true, result: { list: {} } } }, failure],
    [SYSTEM_ID, inbox, { answer: { success: true } }, []],
    [SYSTEM_ID, inbox, { answer: { success: true, result: { list: [null, 7, {}] } } }, []],
    [SYSTEM_ID, inbox, { answer: { success: true, result: { list: [{ id: 1, subject: {} }] } } }, ['']],
    [SYSTEM_ID, latestDetail, { answer: '<html>' }, good.get(SYSTEM_ID)],
    [SYSTEM_ID, latestDetail, { answer: { success: true, result: {} } }, good.get(SYSTEM_ID)],
    [SYSTEM_ID, latestDetail, { answer: { success: true, result: [null] } }, good.get(SYSTEM_ID)],
    [PROMOTION_ID, activities, { answer: '<html>' }, pushes],
    [PROMOTION_ID, activities, { answer: { code: 200, data: {} } }, pushes],
    [PROMOTION_ID, activities, { answer: { code: 200, data: [null, {}] } }, pushes],
  ] as const;
  for (const [id, path, fault, outcome] of faults) {
    const key = `messageList@${robin}:${id}`;
    await expect.poll(() => localStorage.getItem(key)).toBeTruthy();
    localStorage.removeItem(key);
    await phone.cloud.answer({ path, ...fault });
    const tries = [await titles(id).catch(() => failure), await titles(id)];
    expect.soft(tries, `${path} ${JSON.stringify(fault)}`).toEqual([outcome, good.get(id)]);
  }
  for (const damaged of ['[{', '{}', 'null', '[]', '[null,{}]', '[{"id":1,"subject":7}]']) {
    localStorage.setItem(`messageList@${robin}:${SYSTEM_ID}`, damaged);
    expect.soft(await titles(SYSTEM_ID), damaged).toEqual(good.get(SYSTEM_ID));
  }
});

test('what arrives after somebody else has signed in is kept for nobody', async () => {
  const { phone, titles, asked } = await openMessages();
  await phone.cloud.answer({ path: inbox, delay: 60_000 });
  const late = titles(SYSTEM_ID);
  await expect.poll(() => asked(inbox)).toBe(1);
  phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1003');
  await phone.cloud.release(inbox);
  await late;
  // By the time that another list has been stored, this one would be stored too.
  await titles(SHARE_ID);
  const kept = (list: string) => phone.window.localStorage.getItem(list);
  await expect.poll(() => kept(`messageList@1003:${SHARE_ID}`)).toBeTruthy();
  expect([kept(`messageList@1003:${SYSTEM_ID}`), kept(`messageCenter@1003:${SYSTEM_ID}`)]).toEqual([
    null,
    null,
  ]);
});

test('each user has lists of their own, kept as the server sent them; a damaged one is fetched again', async () => {
  const { phone, titles } = await openMessages();
  const { localStorage } = phone.window;
  const kept = (user: string) => localStorage.getItem(`messageList@${user}:${SYSTEM_ID}`);
  const shown = await titles(SYSTEM_ID);
  await expect.poll(() => kept('1000')).toContain('"trigger":"SYSTEM"');
  expect(kept('1003')).toBeNull();

  localStorage.setItem(`messageList@1000:${SYSTEM_ID}`, '[{');
  expect(await titles(SYSTEM_ID)).toEqual(shown);
  await expect.poll(() => kept('1000')).toContain('"trigger":"SYSTEM"');
  phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1003');
  await titles(SYSTEM_ID);
  await expect.poll(() => kept('1003')).toBe(kept('1000'));
});

test('while the phone names nobody, the lists of one user are not shown to the next', async () => {
  const { phone, titles, messagesUseCase } = await openMessages(host => {
    host.answer('QXAmbitUserTurboModule', 'getQXUid', '');
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', null);
  });
  const { localStorage } = phone.window;
  await titles(SYSTEM_ID);
  await expect.poll(() => localStorage.getItem(`messageCenter@:${SYSTEM_ID}`)).toBeTruthy();
  const answer = { success: true, result: { list: [{ id: 1, subject: 'For Ada' }] } };
  await phone.cloud.answer({ path: inbox, answer });
  expect([await messagesUseCase.getKept(SYSTEM_ID), await titles(SYSTEM_ID)]).toEqual([
    undefined,
    ['For Ada'],
  ]);
});
