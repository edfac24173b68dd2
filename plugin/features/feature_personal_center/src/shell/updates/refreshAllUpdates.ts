import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceService } from '@norvane/sdk/src/composition/getDeviceService';
import { getDeviceShareUseCase } from '@norvane/sdk/src/composition/getDeviceShareUseCase';
import { getOtaFirmwareUseCase } from '@norvane/sdk/src/composition/getOtaFirmwareUseCase';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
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
  return firmware.checkHasUpdatableDevices();
}

/** Asked even when the user has no device: somebody may offer to share the first one. */
const findDeviceShareUpdates = () => firstValueFrom(getDeviceShareUseCase(full).hasPendingDevicesObservable);

const findFeedbackUpdates = async () => (await findUnreadReplies()).length > 0;

const begin = loadOrder();

/** Finds out which red dots show, each on its own. Where that fails, there is none. Never rejects. */
export async function refreshAllUpdates(): Promise<void> {
  const takeOver = begin();
  const find = async (name: keyof Updates, subject: string, look: () => Promise<boolean>) => {
    let before: boolean | undefined;
    const found = await loadForUser(() => {
      before = globalUpdateStore.getState()[name];
      return look().catch(error => {
        QXLog.error(`Error refreshing ${subject} updates:`, error);
        return false;
      });
    });
    // A page that was opened meanwhile has set the dot by a newer answer.
    const isOvertaken = globalUpdateStore.getState()[name] !== before || !takeOver();
    if (found !== undefined && !isOvertaken) globalUpdateStore.setState({ [name]: found });
  };
  await Promise.all([
    find('hasFirmwareUpdates', 'firmware', findFirmwareUpdates),
    find('hasDeviceShareUpdates', 'device share', findDeviceShareUpdates),
    find('hasFeedbackUpdates', 'feedback', findFeedbackUpdates),
  ]);
}
