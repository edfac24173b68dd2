/** A home's devices, as the cloud sends them and the host caches them. */
export interface HomeDevices {
  devices?: IotDevice[] | null;
  /** Devices that others share with the user. */
  receivedDevices?: IotDevice[] | null;
  products?: IotProduct[] | null;
}

export interface IotDevice {
  duid: string;
  name: string;
  online: boolean;
  /** The `id` of its `IotProduct`. */
  productId: string;
  /** The fifth character of a serial number is the device's colour. */
  sn?: string;
  localKey?: string;
  /** True for a device that another user shares. */
  share?: boolean;
  /** Firmware version. */
  fv?: string;
  /** Protocol version. */
  pv?: string;
  /** The device's features, a bit for each, as a hexadecimal number. */
  newFeatureSet?: string;
  silentOtaSwitch?: boolean;
  /** The user's settings for the device, as JSON text. */
  setting?: string;
  /** All times are seconds since 1970. */
  createTime?: number;
  activeTime?: number;
  shareTime?: number;
  /** The time by which devices are sorted. It isn't part of the cloud's answer. */
  sortTime?: number;
}

export interface IotProduct {
  id: string;
  /** The `model` of its product in the catalogue. */
  model: string;
}
