import type { HomeLists } from '../devices/followHome';
import type { IotDevice } from '../devices/HomeDevices';
import { QXLog } from '../log/QXLog';
import { QXProductModel, unknownProduct } from '../products/QXProductModel';
import { QXDeviceShareModel } from './QXDeviceShareModel';
import { ShareStatus } from './ShareStatus';
import type { IotReceivedDevice, IotSharedDevice } from './shareRecords';

export interface Sources extends HomeLists {
  received: IotReceivedDevice[] | null;
  shared: IotSharedDevice[] | null;
}

/** What rows hold where the cloud tells nothing. */
interface RowDefaults {
  share?: Pick<IotReceivedDevice, 'shareType' | 'shareExpiredTime'>;
  product: QXProductModel;
}

export const usualDefaults: RowDefaults = { product: unknownProduct };

/** For the message center, whose rows have all fields. */
export const completeDefaults: RowDefaults = {
  share: { shareType: '', shareExpiredTime: '' },
  product: new QXProductModel(
    { ...unknownProduct.getProduct(), ncMode: '', scope: '', productTags: [] },
    unknownProduct.getCategory(),
  ),
};

const notShared: IotSharedDevice = { duid: '', name: '', productId: '' };

/**
 * The user's own devices and those that others share with them, newest first. Null until the catalogue and either of
 * these lists are known.
 */
export function shareList(
  { products, received, shared, devices, iotProducts }: Sources,
  defaults = usualDefaults,
): QXDeviceShareModel[] | null {
  if (!products || (!received && !(devices && iotProducts))) {
    QXLog.error('Missing required data for device processing');
    return null;
  }
  const catalogue = new Map(products.map(product => [product.getProduct().qxiotid, product]));
  const iot = new Map((iotProducts ?? []).map(product => [product.id, product]));
  const sharedOut = new Map(shared?.map(device => [device.duid, device]));
  const receivedIds = new Set(received?.map(({ duid }) => duid));

  const row = (record: IotReceivedDevice, device: IotDevice | null, sharedDevice = notShared) =>
    new QXDeviceShareModel(
      device,
      iot.get(record.productId) ?? null,
      record,
      sharedDevice,
      catalogue.get(record.productId) ?? defaults.product,
    );
  const own = (devices ?? []).filter(({ duid }) => !receivedIds.has(duid));
  return [
    ...own.map(device =>
      row({ ...ownRecord(device), ...defaults.share }, device, sharedOut.get(device.duid)),
    ),
    ...(received ?? []).map(record => row(record, null)),
  ].sort((one, other) => (other.getShareTime() ?? 0) - (one.getShareTime() ?? 0));
}

const ownRecord = ({ duid, name, productId, activeTime, localKey, share }: IotDevice): IotReceivedDevice => ({
  duid,
  name,
  productId,
  uuid: '',
  nickname: '',
  shareTime: activeTime,
  token: localKey,
  status: share ? ShareStatus.ACCEPTED : 'UNSHARE',
});

/** Whether two rows look the same to the user. */
export function isSameRow(one: QXDeviceShareModel, other: QXDeviceShareModel): boolean {
  const shown = (row: QXDeviceShareModel) => [
    row.getDuid(),
    row.getDeviceName(),
    row.getStatus(),
    row.getShareTime(),
    row.getIsShareDevice(),
    row.getShareDeviceDuid(),
  ];
  const others = shown(other);
  return shown(one).every((value, at) => value === others[at]);
}
