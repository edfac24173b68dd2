import { getAppSystemRepository } from '@norvane/sdk/src/composition/getAppSystemRepository';
import { getProductRepository } from '@norvane/sdk/src/composition/getProductRepository';
import type { HostPluginInfo } from '@norvane/sdk/src/host/QXAmbitAppSysTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { useEffect } from 'react';
import { createStore, useStore } from 'zustand';
import { type NamedPlugin, namePlugins } from './namePlugins';

/** What the phone app has installed. */
const pluginStore = createStore<{ plugins: NamedPlugin[] }>()(() => ({ plugins: [] }));

const beginLoad = loadOrder();

/** Without an answer of the phone app, the list stays as it is. */
async function getPluginList(): Promise<void> {
  const takeOver = beginLoad();
  const [plugins, catalogue] = await Promise.all([
    attempt('getPluginList', getAppSystemRepository().getPluginList()),
    attempt('get product list error', getProductRepository().getProducts()),
  ]);
  if (!plugins || !takeOver()) return;
  const products = catalogue?.categoryDetailList.flatMap(({ productList }) => productList ?? []);
  pluginStore.setState({ plugins: namePlugins(plugins, products ?? []) });
}

/** The installed plug-ins, read anew at every visit, and a way to clear the cache of one. */
export function useGetPluginList() {
  const runTask = usePageTask();
  useEffect(() => {
    getPluginList();
  }, []);
  return {
    plugins: useStore(pluginStore, store => store.plugins),
    clearCache: (plugin: HostPluginInfo) =>
      runTask(async () => {
        await attempt('clearPluginCache', getAppSystemRepository().clearPluginCache(plugin));
        await getPluginList();
      }),
  };
}
