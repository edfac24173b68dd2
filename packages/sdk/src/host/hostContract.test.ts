/*
 * Drives the contract with made-up hosts on a fake clock, to pin down how a question ends. Each
 * reply in the table is asked for twice, once without a fallback and once with the fallback false.
 * A second test covers limits that depend on the arguments and members marked as lacking. Time
 * moves only when a test advances it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { lostConnection } from '../errors/lostConnection';
import { personal, quick } from '../limits/limits';
import { hostContract } from './hostContract';

afterEach(() => void vi.useRealTimers());

const refusal = { code: 7, message: 'no' };

test.each<[string, () => unknown, unknown]>([
  ['that answers', async () => true, true],
  ['that knows nothing', async () => null, null],
  ['that answers another question', async () => 'yes', 'yes'],
  ['that refuses', () => Promise.reject(refusal), refusal],
  [
    'that refuses on the spot',
    () => {
      // Thrown before any promise exists. The contract calls the member inside an async function,
      // which turns this into a rejection like the one above.
      throw refusal;
    },
    refusal,
  ],
  ['that stays silent', () => new Promise(() => {}), lostConnection()],
  [
    'that answers too late',
    () => new Promise(resolve => setTimeout(resolve, quick.within + 1, true)),
    lostConnection(),
  ],
])('a question to a host %s ends, and where it has a fallback, with an answer', async (_, reply, outcome) => {
  vi.useFakeTimers();
  const ask = reply as () => Promise<boolean>;
  const host = hostContract(
    { isKnown: ask, isOffered: ask },
    { isKnown: quick, isOffered: { ...quick, fallback: false } },
  );
  // Caught before the clock moves, so that the rejection becomes a comparable value and is never
  // unhandled.
  const known = host.isKnown().catch(error => error);
  const offered = host.isOffered();
  await vi.advanceTimersByTimeAsync(quick.within);
  // Only true survives with the fallback: 'yes' has another type than false, null counts as no
  // answer, and errors are replaced.
  expect([await known, await offered]).toEqual([outcome, outcome === true]);
});

test('each question has its own limit, and what a system lacks is not there to be asked', async () => {
  vi.useFakeTimers();
  const answer = (ms: number) => new Promise<number>(resolve => setTimeout(resolve, ms, ms));
  const host = hostContract(
    { read: answer, pick: answer, region: answer as typeof answer | undefined },
    { read: ms => (ms > 0 ? personal : quick), pick: personal, region: false },
  );
  // A positive argument makes read choose the limit personal, just as pick has it.
  const answers = Promise.all([host.read(quick.within), host.pick(quick.within)]);
  await vi.advanceTimersByTimeAsync(personal.within);
  expect(await answers).toEqual([quick.within, quick.within]);
  expect(host.region).toBeUndefined();
});
