import type { ProductPicture, ProductRecord } from '../products/ProductResponse';
import type { IotDevice } from './HomeDevices';

/** The colour that the device left the factory with. */
export const getColorFromSN = ({ sn = '' }: Pick<IotDevice, 'sn'>): string | undefined => sn[4];

/** The colour that the user chose for the device's picture. */
export function getColorFromSetting({ setting }: Pick<IotDevice, 'setting'>): string | undefined {
  if (!setting) return undefined;
  try {
    return JSON.parse(setting)?.devicePicture?.color || undefined;
  } catch {
    return undefined;
  }
}

export const getShownColor = (device: Pick<IotDevice, 'sn' | 'setting'>) =>
  getColorFromSetting(device) ?? getColorFromSN(device);

const getMatchedPictureByColor = ({ pictures }: ProductRecord, color?: string): ProductPicture | undefined =>
  color ? pictures?.find(({ colors }) => colors?.includes(color)) : undefined;

/** The product's picture in that colour, else its general one; an empty text when it has none. */
export const devicePicture = (product: ProductRecord, color?: string): string =>
  getMatchedPictureByColor(product, color)?.picUrl ?? (product.picurl || '');

/** The same for the large picture on cards. */
export const deviceCardPicture = (product: ProductRecord, color?: string): string =>
  getMatchedPictureByColor(product, color)?.cardPicUrl ?? (product.cardpicurl || '');
