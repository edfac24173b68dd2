import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXPluginStateSyncTurboModule } from '@norvane/sdk/src/host/QXPluginStateSyncTurboModule';
import { RTNProfileTurboModule } from '@norvane/sdk/src/host/RTNProfileTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { type DebugRights, useInfoStore } from './useInfoStore';

const begin = { isNativeDebug: loadOrder(), isInterDebug: loadOrder() };

/** Asks the phone app what this user may see beyond what all users do. Each right shows when its answer comes. */
export function findDebugRights(): void {
  const developerView = isHarmony() ? undefined : patiently(RTNProfileTurboModule)?.getShowDeveloperView();
  find('isNativeDebug', developerView);
  find('isInterDebug', patiently(QXPluginStateSyncTurboModule)?.getIsTestPermissions());
}

/** Keeps the former answer when the phone app gives none. */
async function find(right: keyof DebugRights, answer: Promise<boolean> | undefined): Promise<void> {
  const isNewest = begin[right]();
  const isGranted = await attempt('findDebugRights', Promise.resolve(answer));
  if (typeof isGranted === 'boolean' && isNewest()) useInfoStore.setState({ [right]: isGranted });
}
