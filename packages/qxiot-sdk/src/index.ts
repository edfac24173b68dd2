/** Texts and text fields that follow `adjustDefaultFont` and `adjustDefaultTextAlign`. Those of React Native don't. */
export { Text } from '@norvane/sdk/src/common/Text';
export { GlobalTextInput } from '@norvane/ui/src/input/GlobalTextInput';
export { DevicePluginHostFacade } from './DevicePluginHostFacade';
export { HostHelpers } from './HostHelpers';
export type { InternalBugReport } from './helpers/sendBugToZentao';
export { PluginHostFacade } from './PluginHostFacade';
