import { QXDeviceModel } from './QXDeviceModel';

/** A device that falls back to its product's card picture. */
export class PicturedDeviceModel extends QXDeviceModel {
  override getDevicePicture(): string {
    return super.getDevicePicture() || this.getProduct().cardpicurl;
  }
}
