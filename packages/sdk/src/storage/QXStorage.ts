/*
 * Chooses between the encrypted and the plain store once, when an instance is made, and passes
 * every storage call on to the chosen one. The choice depends on whether the host offers
 * `EncryptedKvNative`. Callers use the same interface either way and can read `isEncrypted` to
 * learn which they got.
 */
import { EncryptedKvNative } from '../host/EncryptedKvNative';
import { EncryptedStoreImpl } from './EncryptedStoreImpl';
import type { IStorageStore } from './IStorageStore';
import { PlainStoreImpl } from './PlainStoreImpl';

/** A named store that outlives the plug-in. It is encrypted if the host can do that. */
export class QXStorage implements IStorageStore {
  /** False when the store is plain. Don't store credentials then. */
  readonly isEncrypted = Boolean(EncryptedKvNative);
  /**
   * Set once in the constructor, so an instance never changes its store.
   */
  private readonly store: IStorageStore;

  constructor(storageName: string) {
    if (!storageName) throw new Error('storageName is required');
    // Field initialisers run before this body, so `isEncrypted` is already set. The plain store
    // isn't given the name: there, stores "a" and "b" share their entries.
    this.store = this.isEncrypted ? new EncryptedStoreImpl(storageName) : new PlainStoreImpl();
  }

  getStore(): IStorageStore {
    // Runs for each forwarded call too, since they all fetch the store through this method.
    console.debug('QXStorage encrypted', this.isEncrypted);
    return this.store;
  }

  setItemAsync: IStorageStore['setItemAsync'] = (...item) => this.getStore().setItemAsync(...item);
  /**
   * Passes on all arguments, so the optional migrate flag reaches the store as well.
   */
  getItemAsync: IStorageStore['getItemAsync'] = (...key) => this.getStore().getItemAsync(...key);
  setStringAsync: IStorageStore['setStringAsync'] = (...item) => this.getStore().setStringAsync(...item);
  getStringAsync: IStorageStore['getStringAsync'] = (...key) => this.getStore().getStringAsync(...key);
  setIntAsync: IStorageStore['setIntAsync'] = (...item) => this.getStore().setIntAsync(...item);
  getIntAsync: IStorageStore['getIntAsync'] = key => this.getStore().getIntAsync(key);
  setBoolAsync: IStorageStore['setBoolAsync'] = (...item) => this.getStore().setBoolAsync(...item);
  getBoolAsync: IStorageStore['getBoolAsync'] = key => this.getStore().getBoolAsync(key);
  setMapAsync: IStorageStore['setMapAsync'] = (...item) => this.getStore().setMapAsync(...item);
  getMapAsync: IStorageStore['getMapAsync'] = key => this.getStore().getMapAsync(key);
  setArrayAsync: IStorageStore['setArrayAsync'] = (...item) => this.getStore().setArrayAsync(...item);
  getArrayAsync: IStorageStore['getArrayAsync'] = key => this.getStore().getArrayAsync(key);
  removeItemAsync: IStorageStore['removeItemAsync'] = key => this.getStore().removeItemAsync(key);
  removeItemsAsync: IStorageStore['removeItemsAsync'] = keys => this.getStore().removeItemsAsync(keys);
  /**
   * How much is cleared depends on the store: the plain one removes the entries that `isOwnKey`
   * accepts, whatever the name of this instance.
   */
  clearStoreAsync: IStorageStore['clearStoreAsync'] = () => this.getStore().clearStoreAsync();
  whenAwake: IStorageStore['whenAwake'] = () => this.getStore().whenAwake();
}
