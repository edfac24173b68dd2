import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXPluginStateSyncTurboModule } from '@norvane/sdk/src/host/QXPluginStateSyncTurboModule';
import { RTNProfileTurboModule } from '@norvane/sdk/src/host/RTNProfileTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { type DebugRights, useInfoStore } from './useInfoStore';

const begin = { isNativeDebug: loadOrder(), isInterDebug: loadOrder() };

/** Asks the phone app what this user may see beyond what all users do. Each right shows when its answer comes. */
export function findDebugRights(): void {
  if (!isHarmony())
    find('isNativeDebug', async () => patiently(RTNProfileTurboModule)?.getShowDeveloperView());
  find('isInterDebug', async () => patiently(QXPluginStateSyncTurboModule)?.getIsTestPermissions());
}

/** Keeps the former answer when the phone app gives none. */
async function find(right: keyof DebugRights, ask: () => Promise<boolean | undefined>): Promise<void> {
  const takeOver = begin[right]();
  const isGranted = await attempt('findDebugRights', loadForUser(ask));
  if (typeof isGranted === 'boolean' && takeOver()) useInfoStore.setState({ [right]: isGranted });
}
