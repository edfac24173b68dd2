import type {
  HostPluginInfo,
  PluginType,
  QXAmbitAppSysTurboModuleSpec,
} from '../../packages/sdk/src/host/QXAmbitAppSysTurboModule';
import { type Implementation, sync, takes } from '../hostModule';

/** Plug-ins load the contracts themselves later: only their types are there yet. */
const plugin = (type: `${PluginType}`, pluginKey: string, builtInVersion: string): HostPluginInfo => ({
  pluginType: type as PluginType,
  pluginKey,
  builtInVersion,
});

const plugins = [
  plugin('APP_FEATURE', 'AUTH', '84'),
  plugin('APP_FEATURE', 'MESSAGE_CENTER', '84'),
  plugin('APP_FEATURE', 'PERSONAL_CENTER', '84'),
  plugin('CATEGORY', 'robot.vacuum.cleaner', '120'),
  { ...plugin('DEVICE', '101', '31'), patchVersion: '33', activeVersion: '33' },
];

export const QXAmbitAppSysTurboModule: Implementation<QXAmbitAppSysTurboModuleSpec> = {
  getSystemInsets: sync(0, () => ({ top: 0, bottom: 0, left: 0, right: 0 })),
  getAppBuildConfig: () => ({ androidIsPlay: false }),
  uploadAppLog: takes(3, () => true),
  getPluginList: () => plugins,
  clearPluginCache: takes(1, ({ pluginKey }) => {
    const plugin = plugins.find(candidate => candidate.pluginKey === pluginKey);
    if (!plugin) return false;
    // Without its patch a plug-in runs as it was built in.
    delete plugin.patchVersion;
    plugin.activeVersion = plugin.builtInVersion;
    return true;
  }),
  gotoLiveChat: () => undefined,
  isSupportLiveChat: () => true,
};
