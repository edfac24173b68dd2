import { QXLog } from '../log/QXLog';
import type { IStorageStore } from './IStorageStore';
import { readText } from './readText';

/** A record kept as JSON text. A damaged one counts as absent: it must not block every later start. */
export async function readRecord<Kept extends object>(
  store: IStorageStore,
  key: string,
  migrate?: boolean,
): Promise<Kept | undefined> {
  const text = await readText(store, key, migrate);
  if (!text) return undefined;
  try {
    const kept: unknown = JSON.parse(text);
    if (typeof kept === 'object' && kept !== null && !Array.isArray(kept)) return kept as Kept;
  } catch {
    // Told below, without the text: it may be private.
  }
  QXLog.warn('readRecord', `the entry ${key.replace(/_.*/, '_…')} is damaged`);
  return undefined;
}
