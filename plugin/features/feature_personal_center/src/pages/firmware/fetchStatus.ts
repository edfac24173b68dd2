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
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { firewareDetailStore, type News } from './firewareDetailStore';
import { updateTag } from './logTags';
import { isOtaUpgradeStatus, isUnderWay } from './upgradeStep';

const begin = loadOrder();

/**
 * A device is "IDLE" before an update, after it, and after a cancelled one. What the cloud offers meanwhile tells which:
 * - Nothing: the device is up to date.
 * - The same as before, although an update was started or under way: the cloud lags behind. The page goes on saying
 *   "Please wait…" or "Installing…" and soon asks again, for as many answers as this.
 * - Anything else, or the same after so many answers: an update can be started.
 */
const longestLag = 5;

/** Drops the answers to all questions that are under way: they are older than what has just happened. */
export const overtakeFetches = () => void dropLoads(begin);

/**
 * Asks how far the update of the open device is, and what is offered now. False when there was no answer. After an
 * event, which tells the status itself, only the offer is asked for.
 */
export async function fetchStatus(device: QXOtaFirmwareModel, event?: News): Promise<boolean> {
  const { command } = firewareDetailStore.getState();
  // The command that starts an update is still under way. Its answer will be newer than this one.
  if (command && !command.isTaken) return true;
  const takeOver = begin();
  const duid = device.getDuid();
  const service = getFirewareUpdateService(full);
  try {
    const [versions, statuses] = await Promise.all([
      service.getFirmwareUpdateResponse(duid, localizationStrings.language),
      event ? [] : service.getFirmwareUpdateStatus(duid),
    ]);
    if (!takeOver()) return true;
    const offer = versions?.find(isOf(duid))?.firmwareUpdateResponse;
    const status = statuses?.find(isOf(duid))?.upgradeStatusResponse;
    QXLog.log('updateResponse:', offer);
    logStatus(event ?? status);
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
    QXLog.error(updateTag, '初始状态获取失败：', error);
    // Keeps what is known, but lets the button be pressed again instead of waiting for ever.
    if (takeOver()) firewareDetailStore.setState({ command: undefined });
    return false;
  }
}

/**
 * The status in the list of devices, which counts until the cloud has answered: so an update that is under way can't be
 * started again. A failure is left out until the cloud has confirmed it.
 */
export function newsInList(device: QXOtaFirmwareModel): News | undefined {
  const { status, ...others } = device.getUpgradeStatusResponse();
  return status && status !== 'FAILED' && isOtaUpgradeStatus(status) ? { ...others, status } : undefined;
}

/** The status in an answer of the cloud. Without one that is known here, the former status stays. */
function newsIn(answer: UpgradeStatusResponse | undefined, former: News | undefined): News | undefined {
  const { status, ...others } = { ...noUpgradeStatus, ...answer };
  if (!answer || !isOtaUpgradeStatus(status)) return former;
  // A failure that the user has read isn't shown again each time that the cloud is asked.
  return { ...others, status, isRead: former?.isRead && former.status === status };
}

function logStatus(status: UpgradeStatusResponse | undefined): void {
  QXLog.log('setOtaStatus:', status);
  if (status?.status === 'DOWNLOADING') QXLog.log('下载中...', status.progress);
}

/** Takes over the status in an event of the phone app, if the event is about that device. */
export function hearOfUpdate(device: QXOtaFirmwareModel, event: HostEvents['otaUpgradeEvent']): void {
  const params = event?.params;
  QXLog.info(updateTag, '收到升级事件：', params);
  if (params?.duid !== device.getDuid()) {
    QXLog.error(updateTag, '不是当前设备的事件，忽略');
    return;
  }
  const { status, progress, errMsg, errorCode } = params;
  if (!isOtaUpgradeStatus(status) || typeof progress !== 'number') {
    QXLog.error(updateTag, '事件参数无效：', params);
    return;
  }
  const news: News = {
    status,
    progress: String(progress),
    errMsg: errMsg ?? '',
    errCode: String(errorCode ?? ''),
    isEvent: true,
  };
  // Only what the cloud offers tells what that means.
  if (status === 'IDLE') fetchStatus(device, news);
  else {
    overtakeFetches();
    logStatus(news);
    firewareDetailStore.setState({ news, command: undefined });
  }
}
