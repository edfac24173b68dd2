import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';

/** What the host allows plug-ins with this scope, or an empty text if it doesn't say. */
export const getPluginScope = async (scope: string) => (await QXAppSysModule?.getFeatureScope?.(scope)) || '';
