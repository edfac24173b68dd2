import {
  QXFeaturePluginEventModule,
  QXProfilePluginEventModule,
} from '@norvane/sdk/src/host/pageEventModules';
import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';

/** Phone apps from this level on have a source of their own for them. */
const ownEventsLevel = 10045;

/** Tells when the plug-in comes to the front of the phone app, and when it goes. */
export const pageEventSource =
  (QXAppSysModule?.apiLevel ?? 0) >= ownEventsLevel ? QXProfilePluginEventModule : QXFeaturePluginEventModule;
