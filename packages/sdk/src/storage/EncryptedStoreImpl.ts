import { type EncryptedKvInstance, EncryptedKvNative } from '../host/EncryptedKvNative';
import { patiently } from '../host/hostContract';
import type { IStorageStore } from './IStorageStore';
import { logOperation } from './logOperation';
import { PlainStoreImpl } from './PlainStoreImpl';

const log = logOperation('EncryptedStoreImpl');

/**
 * An encrypted store for each name. The host creates the key and keeps it to itself. If the store can't be opened, its
 * operations fail, but not its constructor.
 */
export class EncryptedStoreImpl implements IStorageStore {
  private opened?: EncryptedKvInstance;
  private plain?: PlainStoreImpl;

  constructor(private readonly name: string) {}

  private get instance(): EncryptedKvInstance {
    this.opened ??= EncryptedKvNative?.open(this.name);
    if (!this.opened) throw new Error('The host has no encrypted store');
    return this.opened;
  }

  getAsyncStore(): PlainStoreImpl {
    this.plain ??= new PlainStoreImpl();
    return this.plain;
  }

  clearMemoryCache(): void {
    this.instance.clearMemoryCache();
  }

  setItemAsync = (key: string, text: string) =>
    this.run('setItem', key, () => this.instance.setString(key, text));
  getItemAsync = (key: string, migrate?: boolean) => this.readText('getItem', key, migrate);
  setStringAsync = (key: string, text: string) =>
    this.run('setStringAsync', key, () => this.instance.setString(key, text));
  getStringAsync = (key: string, migrate?: boolean) => this.readText('getStringAsync', key, migrate);
  setIntAsync = (key: string, value: number) =>
    this.run('setIntAsync', key, () => this.instance.setInt(key, value));
  getIntAsync = (key: string) => this.run('getIntAsync', key, () => this.instance.getInt(key));
  setBoolAsync = (key: string, value: boolean) =>
    this.run('setBoolAsync', key, () => this.instance.setBool(key, value));
  getBoolAsync = (key: string) => this.run('getBoolAsync', key, () => this.instance.getBool(key));
  setMapAsync = (key: string, value: object) =>
    this.run('setMapAsync', key, () => this.instance.setMap(key, value));
  getMapAsync = (key: string) => this.run('getMapAsync', key, () => this.instance.getMap(key));
  setArrayAsync = (key: string, value: unknown[]) =>
    this.run('setArrayAsync', key, () => this.instance.setArray(key, value));
  getArrayAsync = (key: string) => this.run('getArrayAsync', key, () => this.instance.getArray(key));
  removeItemAsync = (key: string) => this.run('removeItemAsync', key, () => this.instance.remove(key));
  clearStoreAsync = () => this.run('clearStoreAsync', [], () => this.instance.clear());
  removeItemsAsync = (keys: string[]) =>
    this.run('removeItemsAsync', keys, async () => {
      await Promise.all(keys.map(key => this.instance.remove(key)));
    });

  async whenAwake(): Promise<void> {
    await patiently(this.instance).getString('awake');
  }

  private async run<Value>(
    operation: string,
    keys: string | string[],
    work: () => Promise<Value | null | undefined>,
  ): Promise<Value | undefined> {
    log(operation, keys);
    return (await work()) ?? undefined;
  }

  private async readText(operation: string, key: string, migrate = false): Promise<string | undefined> {
    const text = await this.instance.getString(key);
    if (migrate && (text === null || text === undefined)) {
      const moved = await this.moveFromPlainStore(key);
      if (moved !== undefined) {
        log(operation, key, 'from the plain store');
        return moved;
      }
    }
    log(operation, key);
    return text ?? undefined;
  }

  /** Writes the text to the encrypted store before it removes it from the plain one, so that it can't get lost. */
  private async moveFromPlainStore(key: string): Promise<string | undefined> {
    const text = await this.getAsyncStore().getItemAsync(key);
    if (text === undefined) return undefined;
    await this.instance.setString(key, text);
    await this.getAsyncStore().removeItemAsync(key);
    return text;
  }
}
