import {
  QXFeaturePluginEventModule,
  QXProfilePluginEventModule,
} from '@norvane/sdk/src/host/pageEventModules';
import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';

/** From this API level on, iPhones send the events of the personal center through a module of their own. */
const ownEventsLevel = 10045;

/** Tells when the plug-in comes to the front of the phone app, and when it goes. */
export const pageEventSource =
  (QXAppSysModule?.apiLevel ?? 0) >= ownEventsLevel ? QXProfilePluginEventModule : QXFeaturePluginEventModule;
