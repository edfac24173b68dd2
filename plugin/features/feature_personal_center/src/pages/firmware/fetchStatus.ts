import { full } from '@norvane/sdk/src/composition/editions/full';
import { getFirewareUpdateService } from '@norvane/sdk/src/composition/getFirewareUpdateService';
import {
  isOf,
  noFirmwareUpdate,
  noUpgradeStatus,
  type UpgradeStatusResponse,
} from '@norvane/sdk/src/firmware/otaRecords';
import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import type { HostEvents } from '@norvane/sdk/src/host/hostEvents';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { logFailure } from '../../shell/errors/logFailure';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { firewareDetailStore, type News } from './firewareDetailStore';
import { isOtaUpgradeStatus, isUnderWay } from './upgradeStep';

const TAG = '固件升级';

const begin = loadOrder();

/** So often the cloud may call a device at rest that has yet to begin, or whose new version it has yet to hear of. */
const longestLag = 5;

/** Whatever the cloud was asked before is older than what happens now. */
export const overtakeFetches = () => void dropLoads(begin);

/**
 * Asks how far the update of the open device is, and what is offered now. False when there was no answer. After an
 * event, which tells the status itself, only the offer is asked for.
 */
export async function fetchStatus(device: QXOtaFirmwareModel, event?: News): Promise<boolean> {
  const { command } = firewareDetailStore.getState();
  // The answer to the command is on its way, and newer.
  if (command && !command.isTaken) return true;
  const isNewest = begin();
  const duid = device.getDuid();
  const service = getFirewareUpdateService(full);
  try {
    const [versions, statuses] = await Promise.all([
      service.getFirmwareUpdateResponse(duid, localizationStrings.language),
      event ? [] : service.getFirmwareUpdateStatus(duid),
    ]);
    if (!isNewest()) return true;
    const offer = versions?.find(isOf(duid))?.firmwareUpdateResponse;
    const status = statuses?.find(isOf(duid))?.upgradeStatusResponse;
    firewareDetailStore.setState(former => {
      const known = former.version ?? device.getFirmwareUpdateResponse();
      // A device for which the cloud knows no firmware is up to date.
      const version = offer ? { ...noFirmwareUpdate, ...offer } : known;
      const before = former.news ?? newsInList(device);
      const news = event ?? newsIn(status, before);
      const isStillOffered = version.updatable && version.version === known.version;
      const lag = (before?.lag ?? 0) + 1;
      if (news?.status === 'IDLE' && isStillOffered && lag <= longestLag) {
        if (former.command) return { version, news: { ...news, lag } };
        if (isUnderWay(before?.status)) {
          return { version, news: { ...news, status: 'INSTALLED', progress: '100', lag } };
        }
      }
      return { version, news, command: undefined };
    });
    return true;
  } catch (error) {
    logFailure(TAG, error);
    // What is known of an update stays. Where nothing is, the next press finds out: the button mustn't wait for ever.
    if (isNewest()) firewareDetailStore.setState({ command: undefined });
    return false;
  }
}

/**
 * What the list knows counts until the cloud has told more: an update that goes on can't be started again. A failure is
 * told when it is sure.
 */
export function newsInList(device: QXOtaFirmwareModel): News | undefined {
  const { status, ...others } = device.getUpgradeStatusResponse();
  return status && status !== 'FAILED' && isOtaUpgradeStatus(status) ? { ...others, status } : undefined;
}

/** Nothing new when the cloud tells no status, or one that nobody knows. */
function newsIn(answer: UpgradeStatusResponse | undefined, former: News | undefined): News | undefined {
  const { status, ...others } = { ...noUpgradeStatus, ...answer };
  if (!answer || !isOtaUpgradeStatus(status)) return former;
  // A failure that the user has read isn't shown again each time that the cloud is asked.
  return { ...others, status, isRead: former?.isRead && former.status === status };
}

/** Takes what the phone app tells of an update, if it is about that device. */
export function hearOfUpdate(device: QXOtaFirmwareModel, event: HostEvents['otaUpgradeEvent']): void {
  const params = event?.params;
  QXLog.info(TAG, '收到升级事件：', params);
  if (params?.duid !== device.getDuid()) return;
  const { status, progress, errMsg, errorCode } = params;
  if (!isOtaUpgradeStatus(status) || typeof progress !== 'number') {
    QXLog.error(TAG, '事件参数无效：', params);
    return;
  }
  const news: News = {
    status,
    progress: String(progress),
    errMsg: errMsg ?? '',
    errCode: String(errorCode ?? ''),
    isEvent: true,
  };
  // A device also rests after an update that was cancelled: only its version tells.
  if (status === 'IDLE') fetchStatus(device, news);
  else {
    overtakeFetches();
    firewareDetailStore.setState({ news, command: undefined });
  }
}
