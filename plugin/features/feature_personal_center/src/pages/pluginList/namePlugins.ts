import { type HostPluginInfo, PluginType } from '@norvane/sdk/src/host/QXAmbitAppSysTurboModule';
import type { ProductRecord } from '@norvane/sdk/src/products/ProductResponse';
import { localizationStrings, type TextKey } from '../../shell/strings/localizationStrings';

export interface NamedPlugin {
  pluginName: string;
  pluginInfo: HostPluginInfo;
}

const { APP_FEATURE, CATEGORY, DEVICE } = PluginType;

const names = new Map<string, TextKey>([
  ['AUTH', 'u_plugin_list_app_login'],
  ['MESSAGE_CENTER', 'u_plugin_list_app_message'],
  ['PERSONAL_CENTER', 'u_plugin_list_app_personal'],
  ['DEVICE_PAIRING', 'u_plugin_list_app_device'],
  ['ASSISTANT', 'u_plugin_list_app_assistant'],
  ['robot.vacuum.cleaner', 'u_plugin_list_category_cleaner'],
  ['norvane.wetdryvac', 'u_plugin_list_category_wetdryvac'],
  ['norvane.cd', 'u_plugin_list_category_cd'],
  ['norvane.wm', 'u_plugin_list_category_wm'],
  ['norvane.mower', 'u_plugin_list_category_mower'],
]);

/** The plug-ins that have a name, by type, and of each type as the phone app lists them. */
export function namePlugins(plugins: HostPluginInfo[], products: ProductRecord[]): NamedPlugin[] {
  return [APP_FEATURE, CATEGORY, DEVICE]
    .flatMap(type => plugins.filter(({ pluginType }) => pluginType === type))
    .map(pluginInfo => ({ pluginInfo, pluginName: nameOf(pluginInfo, products) }))
    .filter((plugin): plugin is NamedPlugin => Boolean(plugin.pluginName));
}

function nameOf({ pluginType, pluginKey }: HostPluginInfo, products: ProductRecord[]): string | undefined {
  if (pluginType === DEVICE) return products.find(({ id }) => String(id) === pluginKey)?.name;
  const key = names.get(pluginKey);
  return key && localizationStrings[key];
}
