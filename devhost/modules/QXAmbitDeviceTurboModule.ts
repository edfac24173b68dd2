import type { QXAmbitDeviceTurboModuleSpec } from '../../packages/sdk/src/host/QXAmbitDeviceTurboModule';
import { keptForPlugins } from '../featureCache';
import { type Implementation, takes } from '../hostModule';

export const QXAmbitDeviceTurboModule: Implementation<QXAmbitDeviceTurboModuleSpec> = {
  getDevicePictures: takes(1, async duid => {
    const { devices, receivedDevices } = await keptForPlugins('HomeDevices');
    const device = [...(devices ?? []), ...(receivedDevices ?? [])].find(known => known.duid === duid);
    const { categoryDetailList } = await keptForPlugins('ProductResponse');
    const product = categoryDetailList
      .flatMap(({ productList = [] }) => productList)
      .find(({ qxiotid }) => qxiotid === device?.productId);
    if (!product) return null;
    const { picurl, cardpicurl } = product;
    return { picurl, cardpicurl, pluginPicUrl: JSON.stringify({ pluginPic: picurl, pluginPicWithDock: '' }) };
  }),
};
