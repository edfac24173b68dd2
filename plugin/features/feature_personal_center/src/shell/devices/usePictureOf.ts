import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { useImages } from '../theme/ThemeStore';

/** Finds the picture of a device. One without a picture gets that of its card, or a general one. */
export function usePictureOf() {
  const { deviceBig } = useImages();
  return (device: Pick<QXDeviceModel, 'getDevicePicture' | 'getProduct'>) => {
    const uri = device.getDevicePicture() || device.getProduct().cardpicurl;
    return uri ? { uri } : deviceBig;
  };
}
