import { shareFlow } from '@norvane/sdk/src/composition/editions/shareFlow';
import { getDeviceShareService } from '@norvane/sdk/src/composition/getDeviceShareService';
import { getDeviceShareUseCase } from '@norvane/sdk/src/composition/getDeviceShareUseCase';
import { deviceShareStore } from '@norvane/sdk/src/composition/messageCenter/deviceShareStore';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import type { QXDeviceShareModel } from '@norvane/sdk/src/shares/QXDeviceShareModel';
import { useSubscribedDevices } from '@norvane/sdk/src/shares/useSubscribedDevices';
import { useStore } from 'zustand';
import { useIsConnected } from '../../shell/useMessageAppStore';

const TAG = 'DeviceShare';

/** The shared devices by duid, and what the user can answer to an offer. */
export function useDeviceShareViewModel() {
  useSubscribedDevices(deviceShareStore, useIsConnected());
  return { devicesMap: useStore(deviceShareStore, store => store.devicesMap), handleAccept, handleReject };
}

async function handleAccept(share: QXDeviceShareModel): Promise<void> {
  try {
    const service = getDeviceShareService(shareFlow);
    await asShownUser(() =>
      service.acceptShareDevice(share.getReceivedUuid(), share.getReceivedToken() ?? ''),
    );
  } catch (error) {
    QXLog.error(TAG, '接受共享设备失败: ', error);
    return;
  }
  // The phone app has a new device to show.
  tellHost(() => QXProfileTurboModule?.syncDeviceListData());
  showAnswer(share, true);
}

async function handleReject(share: QXDeviceShareModel): Promise<void> {
  try {
    const service = getDeviceShareService(shareFlow);
    await asShownUser(() => service.rejectShareDevice(share.getReceivedToken() ?? ''));
  } catch (error) {
    QXLog.error(TAG, '拒绝共享设备失败: ', error);
    return;
  }
  showAnswer(share, false);
}

function showAnswer(share: QXDeviceShareModel, isAccepted: boolean): void {
  getDeviceShareUseCase(shareFlow).offerAnswered(share.getDuid(), isAccepted);
  deviceShareStore.getState().refreshDevices();
}
