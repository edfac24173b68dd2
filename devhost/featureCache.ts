import type { HomeDevices } from '../packages/sdk/src/devices/HomeDevices';
import type { ProductResponse } from '../packages/sdk/src/products/ProductResponse';
import type { HomeID } from '../packages/sdk/src/session/FeatureCacheService';
import { HostRefusal } from './hostModule';
import { memory } from './memory';
import { askIotApi, askUserApi } from './requestCloud';
import { currentSession } from './session';

interface Entries {
  HomeID: HomeID;
  ProductResponse: ProductResponse;
  HomeDevices: HomeDevices;
}

const sources: { [Type in keyof Entries]: () => Promise<Entries[Type]> } = {
  HomeID: () => askUserApi('/api/v1/getHomeDetail'),
  ProductResponse: () => askUserApi('/api/v5/product'),
  HomeDevices: async () => askIotApi(`/v3/user/homes/${(await keptForPlugins('HomeID')).qxHomeId}`),
};

const keyOf = (type: keyof Entries) => `${currentSession()?.uid}/${type}`;
const underWay = new Map<string, Promise<unknown>>();

/** What the phone app has at this moment. */
export const keptNow = <Type extends keyof Entries>(type: Type) => memory.get<Entries[Type]>(keyOf(type));

/**
 * The data that the phone app caches for all its plug-ins. It loads them when a plug-in starts, and again when it is
 * told of a change. Without a network, it returns the old data and tries again the next time.
 */
export async function keptForPlugins<Type extends keyof Entries>(type: Type): Promise<Entries[Type]> {
  const key = keyOf(type);
  if (!underWay.has(key)) {
    underWay.set(
      key,
      sources[type]().then(
        entry => memory.set(key, entry),
        () => underWay.delete(key),
      ),
    );
  }
  await underWay.get(key);
  const kept = keptNow(type);
  if (kept === undefined) throw new HostRefusal(404, `Nothing is kept under ${type}`);
  return kept;
}

export async function lookAtDevicesAgain(): Promise<void> {
  underWay.delete(keyOf('HomeDevices'));
  await keptForPlugins('HomeDevices');
}
