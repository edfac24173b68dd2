import type {
  EncryptedKvInstance,
  EncryptedKvNativeSpec,
} from '../../packages/sdk/src/host/EncryptedKvNative';
import { sync } from '../hostModule';
import { memory } from '../memory';

/** Replaces the phone's encrypted stores. The entries are separate from the plain store, but not encrypted. */
export const EncryptedKvNative: EncryptedKvNativeSpec = {
  open: sync(1, (name: string): EncryptedKvInstance => {
    const place = `encrypted/${name}`;
    const entries = () => memory.get<Record<string, never>>(place) ?? {};
    const get = async (key: string) => entries()[key];
    const set = async (key: string, value: unknown) => memory.set(place, { ...entries(), [key]: value });
    return {
      getString: get,
      getInt: get,
      getBool: get,
      getMap: get,
      getArray: get,
      setString: set,
      setInt: set,
      setBool: set,
      setMap: set,
      setArray: set,
      remove: key => set(key, undefined),
      clear: async () => memory.set(place, undefined),
      clearMemoryCache() {},
    };
  }),
};
