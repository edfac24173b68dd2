import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceService } from '@norvane/sdk/src/composition/getDeviceService';
import { getDeviceShareUseCase } from '@norvane/sdk/src/composition/getDeviceShareUseCase';
import { getOtaFirmwareUseCase } from '@norvane/sdk/src/composition/getOtaFirmwareUseCase';
import { online } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { filter, firstValueFrom, map, of, timeout, timer } from 'rxjs';
import { localizationStrings } from '../strings/localizationStrings';
import { findUnreadReplies } from './findUnreadReplies';
import { globalUpdateStore, type Updates } from './globalUpdateStore';

/** A user whose devices haven't arrived after this time is taken to have none. */
const devicesMs = 4000;
/** Devices that have just come online can have an update that the cloud doesn't tell of at once. */
const secondLookMs = 2000;

const hasDevices = () =>
  firstValueFrom(
    getDeviceService(full).allIotDevicesObservable.pipe(
      filter(devices => Boolean(devices?.length)),
      map(() => true),
      timeout({ first: devicesMs, with: () => of(false) }),
    ),
  );

async function findFirmwareUpdates(): Promise<boolean> {
  if (!(await hasDevices())) return false;
  const firmware = getOtaFirmwareUseCase(full);
  firmware.setLanguage(localizationStrings.language);
  if (await firmware.checkHasUpdatableDevices()) return true;
  await firstValueFrom(timer(secondLookMs));
  return firmware.findUpdate();
}

/** Asked even when the user has no device: somebody may offer to share the first one. */
const findDeviceShareUpdates = () => getDeviceShareUseCase(full).findOffer();

const findFeedbackUpdates = async () => (await findUnreadReplies()).length > 0;

/** Finds out which red dots show, each on its own. One for which that fails stays as it was. Never rejects. */
export async function refreshAllUpdates(): Promise<void> {
  const find = (name: keyof Updates, subject: string, look: () => Promise<boolean>) => {
    const redDot = globalUpdateStore[name];
    return redDot.load(() =>
      // Firmware is asked about twice, and each question may take that long.
      withinLimit(look(), online).catch(error => {
        QXLog.error(`Error refreshing ${subject} updates:`, error);
        // The phone app's tab waits until all three are known. One that never was doesn't keep it waiting.
        return redDot.value ?? false;
      }),
    );
  };
  await Promise.all([
    find('hasFirmwareUpdates', 'firmware', findFirmwareUpdates),
    find('hasDeviceShareUpdates', 'device share', findDeviceShareUpdates),
    find('hasFeedbackUpdates', 'feedback', findFeedbackUpdates),
  ]);
}
