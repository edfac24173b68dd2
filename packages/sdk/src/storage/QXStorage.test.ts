/*
 * Tests `QXStorage` on a simulated phone, with the encrypted store and without it. Entries are put
 * straight into the phone's localStorage, which stands for the plain store, and are then read,
 * moved or cleared through `QXStorage`. Each test opens a phone of its own, so no entries carry
 * over.
 */
import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

const path = '/packages/sdk/src/storage/QXStorage.ts';

/**
 * Opens a phone, lacking the host module named in `without`, and only then loads `QXStorage` from
 * it, since that module decides which store is used.
 */
async function storageOn(without?: string) {
  const phone = await openPhone({ without });
  const { QXStorage } = await phone.load<typeof import('./QXStorage')>(path);
  return { plain: phone.window.localStorage, open: (name: string) => new QXStorage(name) };
}

test('a key moves from the plain into the encrypted store when asked to, and only then', async () => {
  const { plain, open } = await storageOn();
  const store = open('a');
  plain.setItem('old', 'text');
  // Without the flag, the plain entry is neither returned nor moved; the next line still finds it.
  expect(await store.getItemAsync('old')).toBeUndefined();
  expect(await store.getItemAsync('old', true)).toBe('text');
  expect([plain.getItem('old'), await store.getStringAsync('old')]).toEqual([null, 'text']);

  // An entry that the encrypted store already has wins over the plain one, which is then left
  // alone.
  await store.setItemAsync('empty', '');
  plain.setItem('empty', 'older');
  expect([await store.getItemAsync('empty', true), plain.getItem('empty')]).toEqual(['', 'older']);
  // Store names separate the entries: what moved into "a" can't be read from "b".
  expect(await open('b').getItemAsync('old')).toBeUndefined();
});

test('what was cleared does not come back from the plain store, which keeps what others have there', async () => {
  const { plain, open } = await storageOn();
  const store = open('a');
  // `isOwnKey` knows "regionList" but not "theirs", so clearing treats the two plain entries
  // differently.
  for (const key of ['regionList', 'theirs']) {
    plain.setItem(key, 'old');
    await store.setItemAsync(key, 'new');
  }
  await store.removeItemAsync('theirs');
  await store.clearStoreAsync();
  // Asking for migration would bring the old text back if clearing had left "regionList" in the
  // plain store.
  expect(await store.getItemAsync('regionList', true)).toBeUndefined();
  expect(plain.getItem('theirs')).toBe('old');
});

test('a key that the encrypted store refuses stays where it was', async () => {
  const phone = await openPhone();
  // The write into the encrypted store fails, so the plain entry may be removed only after a
  // successful write. In the other order, the text would be lost.
  phone.host.answer('EncryptedKvNative', 'setString', () => Promise.reject(new Error('full')));
  const { QXStorage } = await phone.load<typeof import('./QXStorage')>(path);
  phone.window.localStorage.setItem('old', 'text');
  await expect(new QXStorage('a').getItemAsync('old', true)).rejects.toThrow('full');
  expect(phone.window.localStorage.getItem('old')).toBe('text');
});

test('the plain store keeps texts, and clears only what is ours', async () => {
  const { plain, open } = await storageOn('EncryptedKvNative');
  const store = open('a');
  expect(store.isEncrypted).toBe(false);
  await store.setIntAsync('int', 3.7);
  await store.setBoolAsync('bool', true);
  await store.setMapAsync('map', { a: 1 });
  plain.setItem('broken', '{');
  expect([
    await store.getIntAsync('int'),
    await store.getBoolAsync('bool'),
    await store.getMapAsync('map'),
    await store.getMapAsync('broken'),
    await store.getArrayAsync('none'),
  ]).toEqual([3, true, { a: 1 }, undefined, undefined]);

  await store.setItemAsync('mallToken_7', '{}');
  await store.clearStoreAsync();
  // Of the five entries, only "mallToken_7" has a prefix from `isOwnKey`. The others survive,
  // although this store wrote three of them.
  expect(Object.keys(plain).sort()).toEqual(['bool', 'broken', 'int', 'map']);
  expect(() => open('')).toThrow('storageName is required');
});
