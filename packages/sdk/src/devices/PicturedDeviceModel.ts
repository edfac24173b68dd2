import { QXDeviceModel } from './QXDeviceModel';

/** A device that shows the card's picture where its product has no other. */
export class PicturedDeviceModel extends QXDeviceModel {
  override getDevicePicture(): string {
    return super.getDevicePicture() || this.getProduct().cardpicurl;
  }
}
