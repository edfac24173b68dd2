import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { quick } from '../limits/limits';
import { hurry } from '../testing/hurry';

const sdk = '/packages/sdk/src/session';

/** A phone on which the user Robin has signed in and a value of Robin's is loaded. It can start with another `id`. */
async function openHolding(id?: unknown) {
  const phone = await openPhone({ signedIn: '1' });
  const answerId = (answer: unknown) => phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', answer);
  if (id !== undefined) {
    hurry(phone.window, quick);
    answerId(id);
  }
  const { userValue } = await phone.load<typeof import('./userValue')>(`${sdk}/userValue.ts`);
  const { noticeUser, sessionEndObservable } = await phone.load<typeof import('./signedInUser')>(
    `${sdk}/signedInUser.ts`,
  );
  const ends: string[] = [];
  sessionEndObservable.subscribe(() => ends.push('end'));
  const value = userValue('nothing');
  await value.load(async () => "Robin's");
  const answerSession = (session: unknown) =>
    phone.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', session);
  return { phone, value, ends, noticeUser, answerId, answerSession };
}

const refuse = () => Promise.reject({ code: 404, message: 'none' });
const stayUnanswered = () => new Promise(() => {});

test.each<[string, unknown, unknown, boolean]>([
  ['nothing', null, undefined, false],
  ['an empty text', '', undefined, false],
  ['an empty text, and no session in time', '', stayUnanswered, false],
  ['a record', { uid: '1000' }, undefined, false],
  ["a record's JSON text", '{"uid":"1000"}', undefined, false],
  ['a list', ['1000'], undefined, false],
  ['a number', 7, undefined, false],
  ['a refusal', refuse, undefined, false],
  ['no answer', stayUnanswered, undefined, false],
  ['nothing, and keeps no session', null, null, true],
  ['an empty text, and refuses the session', '', refuse, true],
  ['another id', '2000', undefined, true],
  ['nothing, but the session of the same account', null, { uid: 7, qxuid: '1000' }, false],
  ['nothing, and the session of somebody else', null, { uid: 2000 }, true],
  ['a refusal, and the session of somebody else', refuse, { uid: 2000 }, true],
])('asked who is signed in, the phone app has %s', async (_, id, session, isOver) => {
  const { phone, value, ends, answerId, answerSession } = await openHolding();
  hurry(phone.window, quick);
  answerId(id);
  if (session !== undefined) answerSession(session);
  const nothingNew = async () => undefined;
  await value.load(nothingNew);
  await value.load(nothingNew);
  expect([value.value, ends]).toEqual(isOver ? ['nothing', ['end']] : ["Robin's", []]);

  answerId('1000');
  await value.load(nothingNew);
  expect(ends).toHaveLength(isOver ? 2 : 0);
});

test('the first load after a change of user counts, one that began before it does not', async () => {
  const { value, answerId } = await openHolding();
  const late = value.load(async () => {
    answerId('2000');
    return "Robin's, again";
  });
  expect([await late, value.value]).toEqual([undefined, 'nothing']);

  answerId('3000');
  await value.load(async () => 'of the third');
  expect(value.value).toBe('of the third');
});

test.each([
  ['a refusal', refuse],
  ['an empty text', ''],
  ['no answer for long', stayUnanswered],
])('a phone app that only names its user after %s costs the user nothing', async (_, id) => {
  const { value, ends, answerId, noticeUser } = await openHolding(id);
  answerId('1000');
  expect(await noticeUser()).toBe(true);
  expect([value.value, ends]).toEqual(["Robin's", []]);
});

test('what the phone app tells within its limit counts, whoever its session still names', async () => {
  const { value, answerId, answerSession, noticeUser } = await openHolding();
  answerSession({ uid: 1000 });
  answerId(() => new Promise(tell => setTimeout(tell, 700, '2000')));
  await noticeUser();
  expect(value.value).toBe('nothing');
});

test('where the session names nobody either, a late answer still counts', async () => {
  const { phone, value, answerId, answerSession, noticeUser } = await openHolding();
  const late = Promise.withResolvers();
  hurry(phone.window, quick);
  answerId(() => late.promise);
  answerSession(null);
  expect(await noticeUser()).toBe(false);
  expect(value.value).toBe("Robin's");
  late.resolve('2000');
  await expect.poll(() => value.value).toBe('nothing');
});
