import type { OtaStatusInfo, UpgradeStatusResponse } from '../../packages/sdk/src/firmware/otaRecords';
import { emitToPlugin } from '../emitToPlugin';
import { askIotApi } from '../requestCloud';

/** The steps of an update. The device is idle before and after it. */
const steps = ['IDLE', 'DOWNLOADING', 'DOWNLOADED', 'WAIT_INSTALL', 'INSTALLING', 'INSTALLED', 'IDLE'];

/** The steps between two readings of the status. Some are shorter than the time between the readings. */
function happened(before: UpgradeStatusResponse, now: UpgradeStatusResponse): UpgradeStatusResponse[] {
  if (before.status === now.status) return before.progress === now.progress ? [] : [now];
  // After a failure, an update begins anew.
  const from = Math.max(0, steps.indexOf(before.status));
  const to = steps.indexOf(now.status, from + 1);
  const missed = to < 0 ? [] : steps.slice(from + 1, to);
  return [...missed.map(status => ({ ...now, status, progress: '100' })), now];
}

async function look(duid: string): Promise<UpgradeStatusResponse | undefined> {
  const answer = askIotApi<OtaStatusInfo[]>(`/ota/firmware/upgrade/status?duids=${duid}`);
  // Without a network, the phone tries again later.
  const [info] = await answer.catch(() => []);
  return info?.upgradeStatusResponse;
}

let current: symbol | undefined;

/** Sends the plug-in an event for each step of the device's update from now on. Answers once it knows where that stands. */
export async function watchFirmware(duid: string): Promise<void> {
  const watch = Symbol(duid);
  current = watch;
  const start = await look(duid);
  follow(duid, start, () => current === watch);
}

export function stopWatchingFirmware(): void {
  current = undefined;
}

async function follow(
  duid: string,
  start: UpgradeStatusResponse | undefined,
  isWatched: () => boolean,
): Promise<void> {
  let before = start;
  while (isWatched()) {
    await new Promise(resolve => setTimeout(resolve, 250));
    const now = await look(duid);
    if (!isWatched()) return;
    if (before && now) {
      for (const { status, progress, errMsg, errCode } of happened(before, now)) {
        const params = { duid, status, progress: Number(progress), errMsg, errorCode: errCode };
        emitToPlugin('otaUpgradeEvent', { params });
      }
    }
    before = now ?? before;
  }
}
