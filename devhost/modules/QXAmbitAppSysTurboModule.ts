/*
 * Answers for the phone app around the plug-ins: its insets, its list of plug-ins, log uploads and
 * live chat. The list itself is constant. Clearing a plug-in only stores its key in memory, and
 * the next `getPluginList` works out from the stored keys which patches are gone, so a cleared
 * plug-in stays cleared after a reload.
 */
import type {
  HostPluginInfo,
  PluginType,
  QXAmbitAppSysTurboModuleSpec,
} from '../../packages/sdk/src/host/QXAmbitAppSysTurboModule';
import { HostRefusal, type Implementation, sync, takes } from '../hostModule';
import { insets } from '../insets';
import { memory } from '../memory';
import { network } from '../network';
import { recall } from '../recall';
import { uploadLogs } from './uploadLogs';

/** The type is written as text, because the enum's module may only be loaded by the plug-ins later. */
const plugin = (type: `${PluginType}`, pluginKey: string, builtInVersion: string): HostPluginInfo => ({
  pluginType: type as PluginType,
  pluginKey,
  builtInVersion,
});

const installed = [
  plugin('APP_FEATURE', 'AUTH', '84'),
  plugin('APP_FEATURE', 'MESSAGE_CENTER', '84'),
  plugin('APP_FEATURE', 'PERSONAL_CENTER', '84'),
  plugin('CATEGORY', 'robot.vacuum.cleaner', '120'),
  { ...plugin('DEVICE', '101', '31'), patchVersion: '33', activeVersion: '33' },
];

const cleared = () => memory.get<string[]>('clearedPlugins') ?? [];

/** A plug-in after its patch was removed: it runs in the version that is built into the phone app. */
const withoutPatch = ({ patchVersion, ...plugin }: HostPluginInfo): HostPluginInfo => ({
  ...plugin,
  activeVersion: plugin.builtInVersion,
});

export const QXAmbitAppSysTurboModule: Implementation<QXAmbitAppSysTurboModuleSpec> = {
  getSystemInsets: sync(0, () => insets),
  getAppBuildConfig: () => ({ androidIsPlay: false }),
  uploadAppLog: takes(3, uploadLogs),
  // Once '101' is cleared, its entry has no `patchVersion` and its `activeVersion` goes from 33
  // back to 31.
  getPluginList: () =>
    installed.map(plugin => (cleared().includes(plugin.pluginKey) ? withoutPatch(plugin) : plugin)),
  clearPluginCache: takes(1, ({ pluginKey }) => {
    if (!installed.some(plugin => plugin.pluginKey === pluginKey)) return false;
    // Clearing a plug-in twice stores its key twice, which makes no difference to `includes`.
    memory.set('clearedPlugins', [...cleared(), pluginKey]);
    return true;
  }),
  gotoLiveChat() {
    // Being offline is checked first, so it gives -1009 even when the chat is closed too.
    if (!network.isOnline()) throw new HostRefusal(-1009, 'The phone is offline');
    if (recall('isChatClosed')) throw new HostRefusal(503, 'Nobody is there to chat');
  },
  isSupportLiveChat: () => true,
};
