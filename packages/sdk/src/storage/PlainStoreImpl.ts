/*
 * Keeps texts, numbers, booleans and JSON values as strings in AsyncStorage. Setters turn their
 * value into text and hand it to `write`; getters go through `read`, with `readJson` on top for
 * maps and arrays. Both log the operation and the key, then wait for AsyncStorage under the
 * `quick` limit. Instances hold no state of their own, so they all see the same entries.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { quick } from '../limits/limits';
import { withinLimit } from '../limits/withinLimit';
import type { IStorageStore } from './IStorageStore';
import { isOwnKey } from './isOwnKey';
import { logOperation } from './logOperation';

const log = logOperation('PlainStoreImpl');
/**
 * The AsyncStorage call has already begun when its promise arrives here, so the limit covers only
 * the waiting.
 */
const inTime = <Answer>(answer: Promise<Answer>) => withinLimit(answer, quick);

/** The phone's plain store. The whole phone app shares it, whatever name a store has. */
export class PlainStoreImpl implements IStorageStore {
  setItemAsync = (key: string, text: string) => this.write('setItem', key, text);
  /**
   * Takes the key alone: a migrate flag passed by a caller has no effect, as old entries are in
   * this very store.
   */
  getItemAsync = (key: string) => this.read('getItem', key);
  setStringAsync = (key: string, text: string) => this.write('setStringAsync', key, text);
  getStringAsync = (key: string) => this.read('getStringAsync', key);
  setIntAsync = async (key: string, value: number) => this.write('setIntAsync', key, value.toString());
  setBoolAsync = async (key: string, value: boolean) => this.write('setBoolAsync', key, value.toString());
  setMapAsync = (key: string, value: object) => this.write('setMapAsync', key, JSON.stringify(value));
  setArrayAsync = (key: string, value: unknown[]) => this.write('setArrayAsync', key, JSON.stringify(value));
  getMapAsync = (key: string) => this.readJson<object>('getMapAsync', key);
  getArrayAsync = (key: string) => this.readJson<unknown[]>('getArrayAsync', key);

  async getIntAsync(key: string): Promise<number | undefined> {
    const text = await this.read('getIntAsync', key);
    // Parsing drops a fraction: 3.7 is stored as "3.7" and read as 3. Text that doesn't begin with
    // a number gives NaN.
    return text === undefined ? undefined : Number.parseInt(text, 10);
  }

  async getBoolAsync(key: string): Promise<boolean | undefined> {
    const text = await this.read('getBoolAsync', key);
    return text === undefined ? undefined : text === 'true';
  }

  async removeItemAsync(key: string): Promise<void> {
    log('removeItemAsync', key);
    await inTime(AsyncStorage.removeItem(key));
  }

  async removeItemsAsync(keys: string[]): Promise<void> {
    log('removeItemsAsync', keys);
    await inTime(AsyncStorage.multiRemove(keys));
  }

  /** Removes this system's entries only: other parts of the phone app use the same store. */
  async clearStoreAsync(): Promise<void> {
    log('clearStoreAsync');
    const keys = await inTime(AsyncStorage.getAllKeys());
    // With "mallToken_7" and "int" in the store, only the first passes `isOwnKey` and is removed.
    await inTime(AsyncStorage.multiRemove(keys.filter(isOwnKey)));
  }

  async whenAwake(): Promise<void> {
    // Waits without a time limit, unlike the other calls, and drops the value that it reads.
    await AsyncStorage.getItem('awake');
  }

  private async write(operation: string, key: string, text: string): Promise<void> {
    log(operation, key);
    await inTime(AsyncStorage.setItem(key, text));
  }

  private async read(operation: string, key: string): Promise<string | undefined> {
    log(operation, key);
    // AsyncStorage answers null for a missing key. `??` replaces only that, so an empty text is
    // still returned as a text.
    return (await inTime(AsyncStorage.getItem(key))) ?? undefined;
  }

  private async readJson<Value>(operation: string, key: string): Promise<Value | undefined> {
    const text = await this.read(operation, key);
    if (text === undefined) return undefined;
    try {
      // Only the syntax is checked. `Value` is what the caller expects, not what the entry is
      // known to hold.
      return JSON.parse(text);
    } catch {
      log(operation, key, 'error: no JSON');
      return undefined;
    }
  }
}
