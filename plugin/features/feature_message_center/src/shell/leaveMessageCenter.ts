import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import {
  FeatureName,
  QXPluginStateSyncTurboModule,
} from '@norvane/sdk/src/host/QXPluginStateSyncTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { isHarmony } from '@norvane/sdk/src/platform/platform';

/**
 * Closes the message center. HarmonyOS needs the plug-in's name for that, other systems close the plug-in that is in
 * front.
 */
export function leaveMessageCenter(): void {
  if (isHarmony()) tellHost(() => QXPluginStateSyncTurboModule?.closeFeatureRN(FeatureName.Message, ''));
  else closePlugin();
}
