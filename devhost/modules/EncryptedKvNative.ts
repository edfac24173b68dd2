/*
 * Keeps each named store as one JSON record in the phone app's memory, so its entries outlast the
 * page. One function serves the getters and another the setters, since JSON itself keeps text,
 * numbers, booleans, lists and records apart.
 */
import type { EncryptedKvNativeSpec } from '../../packages/sdk/src/host/EncryptedKvNative';
import { type Implementation, takes } from '../hostModule';
import { memory } from '../memory';

const place = (store: string) => `encrypted/${store}`;
const entriesOf = (store: string) => memory.get<Record<string, never>>(place(store)) ?? {};
const get = takes(2, (store: string, key: string) => entriesOf(store)[key]);
/**
 * Writes the whole record back. An undefined value drops out in `JSON.stringify`, which is how
 * `remove` deletes an entry.
 */
const set = takes(3, (store: string, key: string, value: unknown) =>
  memory.set(place(store), { ...entriesOf(store), [key]: value }),
);

/** Replaces the phone's encrypted stores. The entries are separate from the plain store, but not encrypted. */
export const EncryptedKvNative: Implementation<EncryptedKvNativeSpec> = {
  getString: get,
  getInt: get,
  getBool: get,
  getMap: get,
  getArray: get,
  setString: set,
  setInt: set,
  setBool: set,
  setMap: set,
  setArray: set,
  remove: takes(2, (store, key) => set(store, key, undefined)),
  clear: takes(1, store => memory.set(place(store), undefined)),
  clearMemoryCache: takes(1, () => {}),
};
