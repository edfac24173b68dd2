/*
 * Finds a device's pictures in two steps, from its id to the device and from there to its product.
 */
import type {
  HostDevicePictures,
  QXAmbitDeviceTurboModuleSpec,
} from '../../packages/sdk/src/host/QXAmbitDeviceTurboModule';
import { deviceOf, productOf } from '../devices';
import { type Implementation, takes } from '../hostModule';

export async function picturesOf(duid: string): Promise<HostDevicePictures | null> {
  const product = await productOf(await deviceOf(duid));
  if (!product) return null;
  const { picurl, cardpicurl } = product;
  // `pluginPicUrl` is JSON text inside the record, so callers parse it separately, even when the
  // record arrives as an object.
  return { picurl, cardpicurl, pluginPicUrl: JSON.stringify({ pluginPic: picurl, pluginPicWithDock: '' }) };
}

export const QXAmbitDeviceTurboModule: Implementation<QXAmbitDeviceTurboModuleSpec> = {
  getDevicePictures: takes(1, picturesOf),
};
