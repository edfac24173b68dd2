import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceRepository } from '@norvane/sdk/src/composition/getDeviceRepository';
import { getFirewareUpdateService } from '@norvane/sdk/src/composition/getFirewareUpdateService';
import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { ProductTypeEnum } from '@norvane/sdk/src/products/ProductTypeEnum';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { alertView } from '../../shell/overlays/alertStore';
import { fetchStatus, overtakeFetches } from './fetchStatus';
import { firewareDetailStore, type Question } from './firewareDetailStore';
import { deviceTag, forceTag, updateTag } from './logTags';

/** The data point that says how a mower is connected, and its value for mobile data. */
const connection = '145';
const throughMobileData = 3;

/** What the log says of a command. */
interface Report {
  tag: string;
  sent: string;
  failed: string;
}

const start: Report = { tag: updateTag, sent: '开始升级指令发送成功', failed: '升级指令发送失败：' };
const force: Report = { tag: forceTag, sent: '强制升级指令发送成功', failed: '强制升级指令发送失败：' };

/** Starts the update. If the device is connected through mobile data, which costs, the user is asked first. */
export const checkESimAnsStartUpdate = (device: QXOtaFirmwareModel): Promise<void> =>
  command(device, start, async duid => {
    if (device.isProductType(ProductTypeEnum.MOWER)) {
      const { [connection]: connected } = await getDeviceRepository().loadShadow(duid);
      // The rest of a mower's state tells where its garden is.
      QXLog.info(deviceTag, 'loadShadow', { [connection]: connected });
      if (connected === throughMobileData) {
        QXLog.info(deviceTag, 'is esim,show esim tip');
        return 'mobileData';
      }
    }
    return startUpdate(duid);
  });

export const startUpdateAction = (device: QXOtaFirmwareModel): Promise<void> =>
  command(device, start, startUpdate);

async function startUpdate(duid: string): Promise<undefined> {
  await getFirewareUpdateService(full).firmwareStartUpdate(duid);
}

/** Makes the device fetch the newest firmware once more. */
export const forceUpdateAction = (device: QXOtaFirmwareModel): Promise<void> =>
  command(device, force, async duid => {
    await getFirewareUpdateService(full).forceUpgradeToLatestStable(duid);
    return undefined;
  });

/** Sends a command that starts an update. The button is disabled until the device or the cloud reports on it. */
async function command(
  device: QXOtaFirmwareModel,
  { tag, sent, failed }: Report,
  send: (duid: string) => Promise<Question | undefined>,
): Promise<void> {
  const duid = device.getDuid();
  const own = { isTaken: false };
  overtakeFetches();
  firewareDetailStore.setState({ command: own });
  // Leaving the page and a report of the device both replace the command in the store.
  const isAwaited = () => firewareDetailStore.getState().command === own;
  try {
    const question = await send(duid);
    if (!question) QXLog.info(tag, sent);
    if (!isAwaited()) return;
    firewareDetailStore.setState({ question, command: question ? undefined : { isTaken: true } });
  } catch (error) {
    QXLog.log('开始升级err', error);
    QXLog.error(tag, failed, error);
    if (!isAwaited()) return;
    firewareDetailStore.setState({ command: undefined });
    alertView.alert(getErrorMessage(error, 'u_firmware_update_failed'));
    await fetchStatus(device);
  }
}
