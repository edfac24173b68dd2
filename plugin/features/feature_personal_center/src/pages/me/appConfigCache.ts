import { getPlatformStorage } from '@norvane/sdk/src/composition/getPlatformStorage';
import { QXAppSysTurboModule } from '@norvane/sdk/src/host/QXAppSysTurboModule';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { isFresh } from '@norvane/sdk/src/storage/isFresh';
import { getObjectFromJson } from '@norvane/sdk/src/text/getObjectFromJson';

const listKey = 'mallEntryConfigs';
const timeKey = 'mallEntryConfigs_timestamp';
const lifetimeMs = 24 * 60 * 60 * 1000;

/** On iOS, the phone app stores the list for the plug-in. A phone app without these methods keeps nothing. */
const store = isIOS()
  ? {
      read: async (key: string): Promise<unknown> => (await QXAppSysTurboModule?.getPluginStore?.())?.[key],
      write: async (key: string, text: string) => QXAppSysTurboModule?.savePluginStatus?.(key, text),
    }
  : {
      read: (key: string): Promise<unknown> => getPlatformStorage().getStringAsync(key),
      write: (key: string, text: string) => getPlatformStorage().setStringAsync(key, text),
    };

/** The list as it was kept less than a day ago, which may be an empty one. */
export async function keptAppConfig(now: number): Promise<unknown> {
  if (!isFresh(Number(await store.read(timeKey)), lifetimeMs, now)) return undefined;
  return getObjectFromJson(await store.read(listKey));
}

export async function keepAppConfig(list: unknown[], now: number): Promise<void> {
  await store.write(listKey, JSON.stringify(list));
  await store.write(timeKey, String(now));
}
