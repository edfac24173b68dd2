import { QXPluginStateSyncTurboModule } from '@norvane/sdk/src/host/QXPluginStateSyncTurboModule';
import { RTNProfileTurboModule } from '@norvane/sdk/src/host/RTNProfileTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { useInfoStore } from './useInfoStore';

/** Asks the phone app what this user may see beyond what all users do. */
export async function findDebugRights(): Promise<void> {
  const developerView = isHarmony() ? undefined : RTNProfileTurboModule?.getShowDeveloperView();
  const [isNativeDebug = false, isInterDebug = false] = await Promise.all([
    attempt('findDebugRights', Promise.resolve(developerView)),
    attempt('findDebugRights', Promise.resolve(QXPluginStateSyncTurboModule?.getIsTestPermissions())),
  ]);
  useInfoStore.setState({ isNativeDebug, isInterDebug });
}
