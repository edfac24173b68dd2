/** A named store on the phone. Every operation fails with the failure of the platform's own store. */
export interface IStorageStore {
  setItemAsync(key: string, text: string): Promise<void>;
  /** With `migrate`, a text that only the plain store holds moves into the encrypted one. */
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
  /** Fulfilled once the phone's store answers, however late: all else gives up before. */
  whenAwake(): Promise<void>;
}
