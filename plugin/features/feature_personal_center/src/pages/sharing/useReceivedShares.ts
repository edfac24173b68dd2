import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceShareService } from '@norvane/sdk/src/composition/getDeviceShareService';
import { getDeviceShareUseCase } from '@norvane/sdk/src/composition/getDeviceShareUseCase';
import { deviceShareStore } from '@norvane/sdk/src/composition/personalCenterShareStore';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { QXDeviceShareModel } from '@norvane/sdk/src/shares/QXDeviceShareModel';
import { useShareChange } from './useShareChange';

const { refreshDevices } = deviceShareStore.getState();

/** What the user can do with a device that somebody else shares. */
export function useReceivedShares() {
  const change = useShareChange();
  const service = getDeviceShareService(full);
  const shares = getDeviceShareUseCase(full);
  // The phone app has a list of its own, which is renewed first. If that fails, ours is loaded all the same.
  const renewAll = () => tellHost(() => QXProfileTurboModule?.syncDeviceListData()).then(refreshDevices);
  return {
    accept: (share: QXDeviceShareModel) =>
      change({
        failure: ['DeviceShare', '接受共享设备失败:'],
        send: () => service.acceptShareDevice(share.getReceivedUuid(), share.getReceivedToken() ?? ''),
        onSuccess() {
          shares.offerAnswered(share.getDuid(), true);
          refreshDevices();
        },
        onFailure: refreshDevices,
      }),

    refuse: (share: QXDeviceShareModel) =>
      change({
        failure: ['DeviceShare', '拒绝共享设备失败:'],
        send: () => service.rejectShareDevice(share.getReceivedToken() ?? ''),
        onSuccess() {
          shares.offerAnswered(share.getDuid(), false);
          refreshDevices();
        },
        onFailure: refreshDevices,
      }),

    leave: (share: QXDeviceShareModel) =>
      change({
        failure: ['DeviceShare', '删除共享设备失败:'],
        send: () => service.removeDeviceShare(share.getDuid()),
        onSuccess() {
          shares.offerAnswered(share.getDuid(), false);
          QXLog.info('DeviceShare', '删除共享设备成功:', share.getDeviceName());
          renewAll();
        },
        onFailure: renewAll,
      }),
  };
}
