import { QXLog } from '../log/QXLog';
import type { IStorageStore } from './IStorageStore';
import { readText } from './readText';

/** Reads a record that is stored as JSON text. A damaged one counts as missing, or it would stop every later start. */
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
    // Reported below, without the text, which may be private.
  }
  QXLog.warn('readRecord', `the entry ${key.replace(/_.*/, '_…')} is damaged`);
  return undefined;
}
