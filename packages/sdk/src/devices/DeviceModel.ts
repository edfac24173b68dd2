import type { CategoryRecord, ProductPicture, ProductRecord } from '../products/ProductResponse';
import type { QXProductModel } from '../products/QXProductModel';
import type { IotDevice, IotProduct } from './HomeDevices';

/** A device together with its product, which provides its pictures. */
export abstract class DeviceModel<Device extends IotDevice | null, Kind extends IotProduct | null> {
  constructor(
    readonly iotDevice: Device,
    readonly iotProduct: Kind,
    readonly productModel: QXProductModel,
  ) {}

  getIotDevice(): Device {
    return this.iotDevice;
  }

  getIotProduct(): Kind {
    return this.iotProduct;
  }

  getProductModel(): QXProductModel {
    return this.productModel;
  }

  getProduct(): ProductRecord {
    return this.productModel.getProduct();
  }

  getCategory(): CategoryRecord {
    return this.productModel.getCategory();
  }

  /** True when the catalogue doesn't know the device's product. */
  isNotProductWhitelisted(): boolean {
    return this.getProduct().model === '';
  }

  /** The product's picture in the device's colour, else its general one. Empty when it has none. */
  getDevicePicture(): string {
    return this.getMatchedPictureByColor(this.getColor())?.picUrl ?? this.getDefaultImageUrl();
  }

  /** The same for the large picture that cards show. */
  getDeviceCardPicUrl(): string {
    return this.getMatchedPictureByColor(this.getColor())?.cardPicUrl ?? this.getDefaultImageUrl(true);
  }

  getMatchedPictureByColor(color: string | null): ProductPicture | null {
    if (!color) return null;
    return this.getProduct().pictures?.find(({ colors }) => colors?.includes(color)) ?? null;
  }

  getDefaultImageUrl(isCard = false): string {
    const { picurl, cardpicurl } = this.getProduct();
    return (isCard ? cardpicurl : picurl) || '';
  }

  /** The colour code that the user chose for the device's picture. */
  getColorFromSetting(): string | null {
    try {
      return JSON.parse(this.iotDevice?.setting || '{}')?.devicePicture?.color || null;
    } catch {
      return null;
    }
  }

  /** The colour code in the serial number, which is that of the device itself. */
  getColorFromSN(): string | null {
    return this.iotDevice?.sn?.[4] ?? null;
  }

  protected getColor(): string | null {
    return this.getColorFromSetting() ?? this.getColorFromSN();
  }
}
