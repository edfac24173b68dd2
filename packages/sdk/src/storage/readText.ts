import { attempt } from '../log/attempt';
import type { IStorageStore } from './IStorageStore';

/** A text that was kept for convenience. A store that can't be read has none: it must not stop what the text would ease. */
export async function readText(
  store: IStorageStore,
  key: string,
  migrate?: boolean,
): Promise<string | undefined> {
  return (await attempt('readText', store.getStringAsync(key, migrate))) || undefined;
}
