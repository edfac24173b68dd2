import { announce } from '@norvane/sdk/src/common/announce';
import { useAppReturn } from '@norvane/sdk/src/common/useAppReturn';
import { shareFlow } from '@norvane/sdk/src/composition/editions/shareFlow';
import { getDeviceShareService } from '@norvane/sdk/src/composition/getDeviceShareService';
import { getDeviceShareUseCase } from '@norvane/sdk/src/composition/getDeviceShareUseCase';
import { deviceShareStore } from '@norvane/sdk/src/composition/messageCenterShareStore';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import type { QXDeviceShareModel } from '@norvane/sdk/src/shares/QXDeviceShareModel';
import { useSubscribedDevices } from '@norvane/sdk/src/shares/useSubscribedDevices';
import { DeviceEventEmitter } from 'react-native';
import { useStore } from 'zustand';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useIsConnected } from '../../shell/useIsConnected';

const TAG = 'DeviceShare';

/**
 * The shared devices by duid, and the functions for accepting and refusing one. What lets the list of messages fail mostly
 * keeps the devices away too, so these are asked for again whenever `hasFailed` changes.
 */
export function useDeviceShareViewModel(hasFailed: boolean) {
  useSubscribedDevices(deviceShareStore, useIsConnected(), hasFailed);
  // An offer may have been answered on another phone.
  useAppReturn(() => deviceShareStore.getState().refreshDevices());
  return { devicesMap: useStore(deviceShareStore, store => store.devicesMap), handleAccept, handleReject };
}

async function handleAccept(share: QXDeviceShareModel): Promise<void> {
  const { acceptShareDevice } = getDeviceShareService(shareFlow);
  const accept = () => acceptShareDevice(share.getReceivedUuid(), share.getReceivedToken() ?? '');
  if (!(await isTaken(accept, '接受共享设备失败:'))) return;
  // The phone app has to load its list of devices again, which has a new one now. The main page may have asked before.
  tellHost(() => QXProfileTurboModule?.syncDeviceListData()).then(() =>
    DeviceEventEmitter.emit('QXDeviceShareUpdateDataListEvent', {}),
  );
  showAnswer(share, true);
  announce(localizationStrings.accepted);
}

async function handleReject(share: QXDeviceShareModel): Promise<void> {
  const { rejectShareDevice } = getDeviceShareService(shareFlow);
  const reject = () => rejectShareDevice(share.getReceivedToken() ?? '');
  if (!(await isTaken(reject, '拒绝共享设备失败:'))) return;
  showAnswer(share, false);
  // Both buttons are gone, and nothing to be seen says more.
  announce(localizationStrings.successful);
}

async function isTaken(send: () => Promise<unknown>, failure: string): Promise<boolean> {
  try {
    await asShownUser(send);
    return true;
  } catch (error) {
    QXLog.error(TAG, failure, error);
    // Whoever doesn't see that the buttons stay would take silence for success.
    announce(localizationStrings.no_network_available);
    // The share may no longer be offered, or the cloud carried out the request and only its answer was lost. Without a
    // refresh, the buttons would stay but do nothing.
    deviceShareStore.getState().refreshDevices();
    return false;
  }
}

function showAnswer(share: QXDeviceShareModel, isAccepted: boolean): void {
  getDeviceShareUseCase(shareFlow).offerAnswered(share.getDuid(), isAccepted);
  deviceShareStore.getState().refreshDevices();
}
