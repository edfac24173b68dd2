/** A home's appliances, as the cloud answers them and the host keeps them. */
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
  /** The device reached the user through a share. */
  share?: boolean;
  /** Firmware version. */
  fv?: string;
  /** Protocol version. */
  pv?: string;
  /** Features by bit, in hexadecimal digits. */
  newFeatureSet?: string;
  silentOtaSwitch?: boolean;
  /** What the user has set, as JSON text. */
  setting?: string;
  /** Times are seconds since 1970. */
  createTime?: number;
  activeTime?: number;
  shareTime?: number;
  /** By which devices of one list are sorted. */
  sortTime?: number;
}

export interface IotProduct {
  id: string;
  /** The `model` of its product in the catalogue. */
  model: string;
}
