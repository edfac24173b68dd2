import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';

/** What the host allows plug-ins of that scope; an empty text when it says nothing. */
export const getPluginScope = async (scope: string) => (await QXAppSysModule?.getFeatureScope?.(scope)) || '';
