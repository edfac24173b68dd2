import { tableModule } from '../platform/modules';

/** Services for device plug-ins. Their facades read the members; here only the handles count. */
export type DevicePluginModule = Record<string, unknown>;

export const QXPluginSDK = tableModule<DevicePluginModule>('QXPluginSDK');
export const QXPluginMultiDevice = tableModule<DevicePluginModule>('QXPluginMultiDevice');
export const QXDevicesModule = tableModule<DevicePluginModule>('QXDevicesModule');
