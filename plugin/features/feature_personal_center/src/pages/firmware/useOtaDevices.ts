import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceService } from '@norvane/sdk/src/composition/getDeviceService';
import { getOtaFirmwareUseCase } from '@norvane/sdk/src/composition/getOtaFirmwareUseCase';
import { getProductService } from '@norvane/sdk/src/composition/getProductService';
import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { online } from '@norvane/sdk/src/limits/limits';
import { useEffect } from 'react';
import { defer, filter, map, type Observable, share, startWith, timeout, withLatestFrom } from 'rxjs';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { globalUpdateStore } from '../../shell/updates/globalUpdateStore';
import { firewareDetailStore } from './firewareDetailStore';

/** Lists of the devices, from when the phone app has told of them: until then there seem to be none. */
const loaded = defer(() =>
  getOtaFirmwareUseCase(full)
    .getOtaDeviceListObservable()
    .pipe(
      withLatestFrom(
        getDeviceService(full).allIotDevicesObservable,
        getProductService(full).productListObservable,
      ),
      filter(([, devices, products]) => devices !== null && products !== null),
      map(([list]) => list),
    ),
);

/**
 * Nothing when the phone app takes too long to tell. Shared, so that a page which opens over another doesn't ask the
 * cloud again.
 */
const otaDevices: Observable<QXOtaFirmwareModel[] | undefined> = loaded.pipe(
  timeout({ first: online.within, with: () => loaded.pipe(startWith(undefined)) }),
  share(),
);

/** Whether a device can be updated now; undefined when the cloud didn't tell of any firmware. */
function hasUpdate(devices: QXOtaFirmwareModel[]): boolean | undefined {
  if (devices.some(device => device.getOnline() && device.getUpdatable())) return true;
  return devices.length === 0 || devices.some(device => device.getLastVersion()) ? false : undefined;
}

function tell(devices: QXOtaFirmwareModel[] | undefined): void {
  firewareDetailStore.setState({ devices: devices ?? [] });
  const hasFirmwareUpdates = devices && hasUpdate(devices.filter(device => !device.getIsShare()));
  // What wasn't read leaves the red dots as they are.
  if (hasFirmwareUpdates !== undefined) globalUpdateStore.setState({ hasFirmwareUpdates });
}

/** The home's devices with their firmware, undefined until they are known. The red dots follow them. */
export function useOtaDevices(): QXOtaFirmwareModel[] | undefined {
  // The cloud describes updates in the language of the interface.
  useEffect(() => {
    const follow = () => getOtaFirmwareUseCase(full).setLanguage(localizationStrings.language);
    follow();
    return localizationStrings.store.subscribe(follow);
  }, []);
  useEffect(() => {
    const following = otaDevices.subscribe(tell);
    return () => following.unsubscribe();
  }, []);
  return firewareDetailStore(store => store.devices);
}
