export { DevicePluginHostFacade } from './DevicePluginHostFacade';
export { HostHelpers } from './HostHelpers';
export type { InternalBugReport } from './helpers/sendBugToZentao';
export { PluginHostFacade } from './PluginHostFacade';
