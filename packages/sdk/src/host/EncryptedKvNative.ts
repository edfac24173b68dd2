import { quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

/** Encrypted stores, each with a name. The host creates their keys and keeps them to itself. */
export interface EncryptedKvNativeSpec {
  getString(store: string, key: string): Promise<string | null | undefined>;
  setString(store: string, key: string, value: string): Promise<void>;
  getInt(store: string, key: string): Promise<number | null | undefined>;
  setInt(store: string, key: string, value: number): Promise<void>;
  getBool(store: string, key: string): Promise<boolean | null | undefined>;
  setBool(store: string, key: string, value: boolean): Promise<void>;
  getMap(store: string, key: string): Promise<object | null | undefined>;
  setMap(store: string, key: string, value: object): Promise<void>;
  getArray(store: string, key: string): Promise<unknown[] | null | undefined>;
  setArray(store: string, key: string, value: unknown[]): Promise<void>;
  remove(store: string, key: string): Promise<void>;
  clear(store: string): Promise<void>;
  clearMemoryCache(store: string): unknown;
}

export const EncryptedKvNative = hostContract(registryModule<EncryptedKvNativeSpec>('EncryptedKvNative'), {
  getString: quick,
  setString: quick,
  getInt: quick,
  setInt: quick,
  getBool: quick,
  setBool: quick,
  getMap: { ...quick, isRecord: 'exact' },
  setMap: quick,
  getArray: { ...quick, isRecord: 'exact' },
  setArray: quick,
  remove: quick,
  clear: quick,
});
