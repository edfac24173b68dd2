/*
 * Simulates firmware updates without any timer. Starting one stores only the time, and each later
 * read works out the current step from the time that has passed. The first read after the last
 * step also installs the firmware, so the endpoints ask for the progress before they rely on the
 * version or on whether an update is running.
 */
import type { OtaStatusInfo, OtaVersionInfo } from '../../packages/sdk/src/firmware/otaRecords';
import type { Account } from './accounts';
import type { Appliance } from './appliances';
import { type AccountEndpoint, type CloudRequest, text } from './CloudRequest';
import { applianceSeenBy, forDeviceOwner } from './homes';
import { Refusal } from './Refusal';
import type { World } from './World';

const downloadMs = 2000;

/** The steps of an update, and the milliseconds after which each of them ends. */
const steps: [status: string, end: number][] = [
  ['DOWNLOADING', downloadMs],
  ['DOWNLOADED', 2300],
  ['WAIT_INSTALL', 2600],
  ['INSTALLING', 3500],
  ['INSTALLED', 3800],
];

/** The progress of an update. When it is first read after the end of the update, the new firmware is installed. */
function progressOf(
  appliance: Appliance,
  { settings }: World,
): { status: string; progress: number; errCode?: string } {
  const { updatingSince, failure, device, newFirmware } = appliance;
  // The speed stretches the time that has passed: at a speed of 10, the 3800 ms of all steps are
  // over after 380 ms. Without an update the time is infinite, so no step matches and the result
  // is IDLE.
  const elapsed = updatingSince
    ? (Date.now() - updatingSince) * settings.updateSpeed
    : Number.POSITIVE_INFINITY;
  // A chosen failure strikes halfway through the download, hence the 50. Nothing is reset here, so
  // the appliance reports FAILED until the next start.
  if (failure && elapsed > downloadMs / 2) return { status: 'FAILED', progress: 50, errCode: failure };
  const [status] = steps.find(([, end]) => elapsed < end) ?? [];
  // The percentage covers the download alone: 500 ms give 25, and from 2000 ms on it stays at 100
  // while the later steps run.
  if (status) return { status, progress: Math.min(100, Math.floor((elapsed / downloadMs) * 100)) };
  if (updatingSince) {
    // Installing the newest firmware again is possible without a waiting update, and then the
    // version stays the same.
    device.fv = newFirmware?.version ?? device.fv;
    delete appliance.newFirmware;
    delete appliance.updatingSince;
  }
  return { status: 'IDLE', progress: 0 };
}

const asked = ({ world, fields }: CloudRequest, account: Account) =>
  text(fields.duids)
    .split(',')
    .map(duid => applianceSeenBy(account, world, duid));

function start(appliance: Appliance, world: World): void {
  if (!appliance.device.online) throw new Refusal('ota.err.device.offline', 'The device is offline');
  // A failed update may be started again. This call also completes an update whose time is over,
  // so that it doesn't block the new one.
  if (!['IDLE', 'FAILED'].includes(progressOf(appliance, world).status)) {
    throw new Refusal('ota.err.upgrade.lock', 'Updating already');
  }
  appliance.updatingSince = Date.now();
  // Overwrites the failure of the previous attempt, also with undefined, so a retry can succeed
  // once the setting is cleared.
  appliance.failure = world.settings.updateFailure;
}

export const firmwareEndpoints: Record<string, AccountEndpoint> = {
  'GET /ota/firmware/updatev2': (request, account): OtaVersionInfo[] =>
    asked(request, account).map(appliance => {
      // Called for its effect: it installs an update that has ended. The version and newFirmware
      // must be read after it, or they would be out of date.
      progressOf(appliance, request.world);
      const { duid, fv = '' } = appliance.device;
      const { version, desc } = appliance.newFirmware ?? { version: fv, desc: '' };
      const updatable = appliance.newFirmware !== undefined;
      return {
        duid,
        firmwareUpdateResponse: { version, desc, updatable, currentVersion: fv, releaseTime: '' },
      };
    }),
  'GET /ota/firmware/upgrade/status': (request, account): OtaStatusInfo[] =>
    asked(request, account).map(appliance => {
      const { status, progress, errCode = '' } = progressOf(appliance, request.world);
      const upgradeStatusResponse = { status, progress: String(progress), errMsg: '', errCode };
      return { duid: appliance.device.duid, upgradeStatusResponse };
    }),
  'POST /ota/device/{duid}/upgrade': forDeviceOwner((appliance, { world }) => {
    if (!appliance.newFirmware) throw new Refusal('ota.err', 'There is no update');
    start(appliance, world);
  }),
  /** Installs the newest firmware again. */
  'POST /ota/device/{duid}/upgrade/latest-stable': forDeviceOwner((appliance, { world }) =>
    start(appliance, world),
  ),
};
