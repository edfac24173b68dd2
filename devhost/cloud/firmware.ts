import type { OtaStatusInfo, OtaVersionInfo } from '../../packages/sdk/src/firmware/otaRecords';
import type { Account } from './accounts';
import type { Appliance } from './appliances';
import { type AccountEndpoint, type CloudRequest, text } from './CloudRequest';
import { applianceSeenBy, forDeviceOwner } from './homes';
import { Refusal } from './Refusal';

/** The steps of an update, with the milliseconds after which each is over. */
const steps: [status: string, end: number][] = [
  ['DOWNLOADING', 2000],
  ['DOWNLOADED', 2300],
  ['INSTALLING', 3500],
  ['INSTALLED', 3800],
];

/** How far an update is. The first look after its end finds the new firmware installed. */
function progressOf(appliance: Appliance): { status: string; progress: number } {
  const { updatingSince, device, newFirmware } = appliance;
  const elapsed = updatingSince ? Date.now() - updatingSince : Number.POSITIVE_INFINITY;
  const [status, end = 0] = steps.find(([, end]) => elapsed < end) ?? [];
  if (status) return { status, progress: Math.min(100, Math.floor((elapsed / end) * 100)) };
  if (updatingSince) {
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

const update = forDeviceOwner(appliance => {
  if (!appliance.device.online) throw new Refusal('ota.err.device.offline', 'The device is offline');
  if (progressOf(appliance).status !== 'IDLE') throw new Refusal('ota.err.upgrade.lock', 'Updating already');
  appliance.updatingSince = Date.now();
});

export const firmwareEndpoints: Record<string, AccountEndpoint> = {
  'GET /ota/firmware/updatev2': (request, account): OtaVersionInfo[] =>
    asked(request, account).map(appliance => {
      progressOf(appliance);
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
      const { status, progress } = progressOf(appliance);
      const upgradeStatusResponse = { status, progress: String(progress), errMsg: '', errCode: '' };
      return { duid: appliance.device.duid, upgradeStatusResponse };
    }),
  'POST /ota/device/{duid}/upgrade': update,
  'POST /ota/device/{duid}/upgrade/latest-stable': update,
};
