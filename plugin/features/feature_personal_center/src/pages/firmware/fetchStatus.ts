import { full } from '@norvane/sdk/src/composition/editions/full';
import { getFirewareUpdateService } from '@norvane/sdk/src/composition/getFirewareUpdateService';
import {
  noFirmwareUpdate,
  noUpgradeStatus,
  type UpgradeStatusResponse,
} from '@norvane/sdk/src/firmware/otaRecords';
import type { HostEvents } from '@norvane/sdk/src/host/hostEvents';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { logFailure } from '../../shell/errors/logFailure';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { firewareDetailStore, type News } from './firewareDetailStore';
import { isOtaUpgradeStatus } from './upgradeStep';

const TAG = '固件升级';

const begin = loadOrder();

/** Whatever the cloud was asked before is older than what happens now. */
export const overtakeFetches = (): boolean => begin()();

/**
 * Asks how far the update of the open device is, and what is offered now. False when there was no answer. After an
 * event, which tells the status itself, only the offer is asked for.
 */
export async function fetchStatus(duid: string, event?: News): Promise<boolean> {
  const { command } = firewareDetailStore.getState();
  // The answer to the command is on its way, and newer.
  if (command && !command.isTaken) return true;
  const isNewest = begin();
  const service = getFirewareUpdateService(full);
  try {
    const [versions, statuses] = await Promise.all([
      service.getFirmwareUpdateResponse(duid, localizationStrings.language),
      event ? [] : service.getFirmwareUpdateStatus(duid),
    ]);
    if (!isNewest()) return true;
    const version = versions?.at(-1)?.firmwareUpdateResponse;
    const status = statuses?.at(-1)?.upgradeStatusResponse;
    firewareDetailStore.setState(former => ({
      version: version ? { ...noFirmwareUpdate, ...version } : former.version,
      news: event ?? newsIn(status, former.news),
      command: undefined,
    }));
    return true;
  } catch (error) {
    logFailure(TAG, error);
    // What is known of an update stays. Where nothing is, the next press finds out: the button mustn't wait for ever.
    if (isNewest()) firewareDetailStore.setState({ command: undefined });
    return false;
  }
}

/** Nothing new when the cloud tells no status, or one that nobody knows. */
function newsIn(answer: UpgradeStatusResponse | undefined, former: News | undefined): News | undefined {
  const { status, ...others } = { ...noUpgradeStatus, ...answer };
  if (!answer || !isOtaUpgradeStatus(status)) return former;
  // A failure that the user has read isn't shown again each time that the cloud is asked.
  return { ...others, status, isRead: former?.isRead && former.status === status };
}

/** Takes what the phone app tells of an update, if it is about that device. */
export function hearOfUpdate(duid: string, { params }: HostEvents['otaUpgradeEvent']): void {
  QXLog.info(TAG, '收到升级事件：', params);
  if (params?.duid !== duid) return;
  const { status, progress, errMsg, errorCode } = params;
  if (!isOtaUpgradeStatus(status) || typeof progress !== 'number') {
    QXLog.error(TAG, '事件参数无效：', params);
    return;
  }
  const news: News = {
    ...{ status, progress: String(progress), errMsg: errMsg ?? '', errCode: String(errorCode ?? '') },
    isEvent: true,
  };
  // A device also rests after an update that was cancelled: only its version tells.
  if (status === 'IDLE') fetchStatus(duid, news);
  else {
    overtakeFetches();
    firewareDetailStore.setState({ news, command: undefined });
  }
}
