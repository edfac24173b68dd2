import { EncryptedKvNative, type EncryptedKvNativeSpec } from '../host/EncryptedKvNative';
import { patiently } from '../host/hostContract';
import type { IStorageStore } from './IStorageStore';
import { logOperation } from './logOperation';
import { PlainStoreImpl } from './PlainStoreImpl';

const log = logOperation('EncryptedStoreImpl');

/** `QXStorage` only makes these stores where the host has the module. */
const host = EncryptedKvNative as EncryptedKvNativeSpec;

/** An encrypted store for each name. */
export class EncryptedStoreImpl implements IStorageStore {
  private plain?: PlainStoreImpl;

  constructor(private readonly name: string) {}

  getAsyncStore(): PlainStoreImpl {
    this.plain ??= new PlainStoreImpl();
    return this.plain;
  }

  clearMemoryCache(): void {
    host.clearMemoryCache(this.name);
  }

  setItemAsync = (key: string, text: string) =>
    this.run('setItem', key, () => host.setString(this.name, key, text));
  getItemAsync = (key: string, migrate?: boolean) => this.readText('getItem', key, migrate);
  setStringAsync = (key: string, text: string) =>
    this.run('setStringAsync', key, () => host.setString(this.name, key, text));
  getStringAsync = (key: string, migrate?: boolean) => this.readText('getStringAsync', key, migrate);
  setIntAsync = (key: string, value: number) =>
    this.run('setIntAsync', key, () => host.setInt(this.name, key, value));
  getIntAsync = (key: string) => this.run('getIntAsync', key, () => host.getInt(this.name, key));
  setBoolAsync = (key: string, value: boolean) =>
    this.run('setBoolAsync', key, () => host.setBool(this.name, key, value));
  getBoolAsync = (key: string) => this.run('getBoolAsync', key, () => host.getBool(this.name, key));
  setMapAsync = (key: string, value: object) =>
    this.run('setMapAsync', key, () => host.setMap(this.name, key, value));
  getMapAsync = (key: string) => this.run('getMapAsync', key, () => host.getMap(this.name, key));
  setArrayAsync = (key: string, value: unknown[]) =>
    this.run('setArrayAsync', key, () => host.setArray(this.name, key, value));
  getArrayAsync = (key: string) => this.run('getArrayAsync', key, () => host.getArray(this.name, key));
  // The plain store keeps its values of these names: they can be those of other parts of the phone app.
  removeItemAsync = (key: string) => this.removeItemsAsync([key]);
  removeItemsAsync = (keys: string[]) =>
    this.run('removeItemsAsync', keys, async () => {
      await Promise.all(keys.map(key => host.remove(this.name, key)));
    });
  // What is ours also goes from there: the next reading could bring it back.
  clearStoreAsync = () =>
    this.run('clearStoreAsync', [], async () => {
      await host.clear(this.name);
      await this.getAsyncStore().clearStoreAsync();
    });

  async whenAwake(): Promise<void> {
    await patiently(host).getString(this.name, 'awake');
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
    const text = await host.getString(this.name, key);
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
    await host.setString(this.name, key, text);
    await this.getAsyncStore().removeItemAsync(key);
    return text;
  }
}
