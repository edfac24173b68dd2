/**
 * What `adjustDefaultFont` and `adjustDefaultTextAlign` reach: this text, and the size of letters in `GlobalTextInput`.
 * React Native's own texts and text fields stay as they are.
 */
export { Text } from '@norvane/sdk/src/common/Text';
export { DevicePluginHostFacade } from './DevicePluginHostFacade';
export { HostHelpers } from './HostHelpers';
export type { InternalBugReport } from './helpers/sendBugToZentao';
export { PluginHostFacade } from './PluginHostFacade';
export { GlobalTextInput } from './text/GlobalTextInput';
