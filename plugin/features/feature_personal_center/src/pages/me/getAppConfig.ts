import { recordsIn } from '@norvane/sdk/src/cloud/recordsIn';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { getPlatform } from '@norvane/sdk/src/platform/platform';
import { getObjectFromJson } from '@norvane/sdk/src/text/getObjectFromJson';
import { keepAppConfig, keptAppConfig } from './appConfigCache';

/** A way into the maker's shop. */
export interface AppEntryConfig {
  /** "MEMBER_CENTER" or "SERVICE_CENTER"; others are for other apps. */
  name: string;
  enabled: boolean;
  /** Passed on to the phone app, which opens it. */
  target: string;
}

/** The ways into the shop, which the cloud is asked for once a day. */
export async function getAppConfig(): Promise<AppEntryConfig[]> {
  const now = Date.now();
  const kept = await attempt('getAppConfig', keptAppConfig(now));
  if (Array.isArray(kept)) return recordsIn(kept);
  const list = await askForAppConfig();
  // A list with a damaged entry isn't kept: the user would lack that centre for a day.
  if (list.every(({ name }) => name)) attempt('getAppConfig', keepAppConfig(list, now));
  return list;
}

const systems = { ios: '1', android: '2', harmony: '4', other: '0' };

async function askForAppConfig(): Promise<AppEntryConfig[]> {
  const platform = getPlatform();
  const path = platform === 'harmony' ? '/api/v2/appconfig?type=1' : '/api/v2/appconfig';
  const reply = getObjectFromJson(await full.user.get(path, { type: systems[platform] }));
  return recordsIn((reply as { data?: { entryConfigs?: unknown } } | null)?.data?.entryConfigs);
}
