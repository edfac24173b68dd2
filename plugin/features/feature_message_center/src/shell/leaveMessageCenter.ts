import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import {
  FeatureName,
  QXPluginStateSyncTurboModule,
} from '@norvane/sdk/src/host/QXPluginStateSyncTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { isHarmony } from '@norvane/sdk/src/platform/platform';

/** HarmonyOS closes a plug-in by its name, the other systems the one in front. */
export function leaveMessageCenter(): void {
  if (isHarmony()) tellHost(() => QXPluginStateSyncTurboModule?.closeFeatureRN(FeatureName.Message, ''));
  else closePlugin();
}
