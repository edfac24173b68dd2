import { attempt } from '../log/attempt';
import type { IStorageStore } from './IStorageStore';

/** Reads a text that callers can do without. Undefined when it is missing or the store fails. */
export async function readText(
  store: IStorageStore,
  key: string,
  migrate?: boolean,
): Promise<string | undefined> {
  return (await attempt('readText', store.getStringAsync(key, migrate))) || undefined;
}
