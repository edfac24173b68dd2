import { quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

/** An encrypted store. The host creates the key and keeps it to itself. */
export interface EncryptedKvInstance {
  getString(key: string): Promise<string | null | undefined>;
  setString(key: string, value: string): Promise<void>;
  getInt(key: string): Promise<number | null | undefined>;
  setInt(key: string, value: number): Promise<void>;
  getBool(key: string): Promise<boolean | null | undefined>;
  setBool(key: string, value: boolean): Promise<void>;
  getMap(key: string): Promise<object | null | undefined>;
  setMap(key: string, value: object): Promise<void>;
  getArray(key: string): Promise<unknown[] | null | undefined>;
  setArray(key: string, value: unknown[]): Promise<void>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
  clearMemoryCache(): unknown;
}

export interface EncryptedKvNativeSpec {
  open(name: string): EncryptedKvInstance;
}

const kv = registryModule<EncryptedKvNativeSpec>('EncryptedKvNative');

export const EncryptedKvNative: EncryptedKvNativeSpec | undefined = kv && {
  open: name =>
    hostContract(kv.open(name), {
      getString: quick,
      setString: quick,
      getInt: quick,
      setInt: quick,
      getBool: quick,
      setBool: quick,
      getMap: quick,
      setMap: quick,
      getArray: quick,
      setArray: quick,
      remove: quick,
      clear: quick,
    }),
};
