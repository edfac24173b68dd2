/** A named store on the phone. Each operation rejects when the phone's own store fails. */
export interface IStorageStore {
  setItemAsync(key: string, text: string): Promise<void>;
  /** With `migrate`, a text that is only in the plain store is moved to the encrypted one. */
  getItemAsync(key: string, migrate?: boolean): Promise<string | undefined>;
  setStringAsync(key: string, text: string): Promise<void>;
  getStringAsync(key: string, migrate?: boolean): Promise<string | undefined>;
  setIntAsync(key: string, value: number): Promise<void>;
  getIntAsync(key: string): Promise<number | undefined>;
  setBoolAsync(key: string, value: boolean): Promise<void>;
  getBoolAsync(key: string): Promise<boolean | undefined>;
  setMapAsync(key: string, value: object): Promise<void>;
  getMapAsync(key: string): Promise<object | undefined>;
  setArrayAsync(key: string, value: unknown[]): Promise<void>;
  getArrayAsync(key: string): Promise<unknown[] | undefined>;
  removeItemAsync(key: string): Promise<void>;
  removeItemsAsync(keys: string[]): Promise<void>;
  clearStoreAsync(): Promise<void>;
  /** Resolves when the phone's store answers, however long that takes. All other operations have a time limit. */
  whenAwake(): Promise<void>;
}
