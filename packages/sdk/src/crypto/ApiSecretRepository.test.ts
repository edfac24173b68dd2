/*
 * Checks how `ApiSecretRepository` issues, reuses and drops sign keys, using the real local source
 * and a mocked server. The mock puts the seed into the key it returns, so a test can tell which
 * seed a key belongs to. Each test starts with an empty repository.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ApiSecretLocalSource } from './ApiSecretLocalSource';
import { ApiSecretRepository } from './ApiSecretRepository';

const requestSignKey = vi.fn<(ks: string, address?: string) => Promise<{ k?: string } | undefined>>();
let repository: ApiSecretRepository;

beforeEach(() => {
  // Only `Date` is faked: the clock stands still until a test moves it, while promises and timers
  // run as usual.
  vi.useFakeTimers({ toFake: ['Date'] });
  requestSignKey.mockReset().mockImplementation(async ks => ({ k: `key of ${ks}` }));
  repository = new ApiSecretRepository(new ApiSecretLocalSource(), { requestSignKey });
});
afterEach(() => void vi.useRealTimers());

test('a key serves for five minutes', async () => {
  const first = await repository.getSerial();
  expect(first).toEqual({ k: `key of ${first.ks}`, ks: expect.stringMatching(/^\w{16}$/), ts: Date.now() });
  // The last valid millisecond: at an age of 299,999 the same object comes back, at 300,000 a new
  // key is requested.
  vi.setSystemTime(first.ts + 299_999);
  expect(await repository.getSerial()).toBe(first);
  vi.setSystemTime(first.ts + 300_000);
  expect((await repository.getSerial()).ks).not.toBe(first.ks);
});

test('a key is given up when the server refuses it, or when its age is unknown', async () => {
  const first = await repository.getSerial();
  const refuse = (code: unknown) => () => Promise.reject({ code });
  // Other codes, or none at all, say nothing against the key, so it has to survive both failures.
  for (const code of [2016, undefined]) await repository.withSerial(refuse(code)).catch(() => {});
  expect(await repository.getSerial()).toBe(first);
  await expect(repository.withSerial(refuse(1003))).rejects.toEqual({ code: 1003 });
  const second = await repository.getSerial();
  expect(second.ks).not.toBe(first.ks);
  // A clock set back by one millisecond makes the key's age negative, which counts as expired.
  vi.setSystemTime(second.ts - 1);
  expect((await repository.getSerial()).ks).not.toBe(second.ks);
});

// Neither call finds a stored key, so both send a request. Each must get its own pair back,
// although the store holds only one.
test('requests at the same time keep each key with its own seed', async () => {
  const [one, other] = await Promise.all([repository.getSerial(), repository.getSerial()]);
  expect(one.ks).not.toBe(other.ks);
  expect([one.k, other.k]).toEqual([`key of ${one.ks}`, `key of ${other.ks}`]);
});

test('a key of the data centre that was left is not kept', async () => {
  const underWay = repository.getSerial();
  // The reset comes while the request is under way. The caller still gets a usable pair, but the
  // next call has to request another.
  repository.resetSerial();
  const old = await underWay;
  expect(old.k).toBe(`key of ${old.ks}`);
  expect((await repository.getSerial()).ks).not.toBe(old.ks);
});

test('each data centre gets a key of its own', async () => {
  repository.resetSerial('us');
  repository.resetSerial('cn');
  // The first call names 'us' although 'cn' was chosen last; the second falls back to 'cn'. The
  // 'us' key is stored by then but has another issuer, so it isn't reused, which makes two
  // requests.
  const [old, current] = [await repository.getSerial('us'), await repository.getSerial()];
  expect(await repository.getSerial('cn')).toBe(current);
  expect(requestSignKey.mock.calls).toEqual([
    [old.ks, 'us'],
    [current.ks, 'cn'],
  ]);
});

test('an answer without a key fails and leaves nothing behind', async () => {
  for (const answer of [{}, { k: '' }, undefined]) {
    requestSignKey.mockResolvedValueOnce(answer);
    await expect(repository.getSerial()).rejects.toMatchObject({ type: 2, code: 9000 });
  }
  expect((await repository.getSerial()).k).toMatch('key of');
});
