import { useReturn } from '@norvane/sdk/src/common/useReturn';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceService } from '@norvane/sdk/src/composition/getDeviceService';
import { getOtaFirmwareUseCase } from '@norvane/sdk/src/composition/getOtaFirmwareUseCase';
import { getProductService } from '@norvane/sdk/src/composition/getProductService';
import { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { online } from '@norvane/sdk/src/limits/limits';
import { useEffect, useState } from 'react';
import { defer, filter, map, share, startWith, timeout, withLatestFrom } from 'rxjs';
import { refreshDevices } from '../../shell/devices/refreshDevices';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { globalUpdateStore } from '../../shell/updates/globalUpdateStore';
import { useIsOffline } from '../../shell/useIsOffline';
import { firewareDetailStore, useFirmwareDevices } from './firewareDetailStore';

interface OtaDevices {
  devices: QXOtaFirmwareModel[];
  /** Whether the cloud has answered what firmware they have. True also where there are no devices. */
  hasAnswer: boolean;
}

/** Undefined when the phone app can't tell the devices. Emits nothing while it is loading them. */
const loaded = defer(() => {
  const firmware = getOtaFirmwareUseCase(full);
  return firmware.getOtaDeviceListObservable().pipe(
    withLatestFrom(
      firmware.hasAnswerObservable,
      getDeviceService(full).homeObservable,
      getProductService(full).productListObservable,
    ),
    filter(([, , home, products]) => home === 'unknown' || (home !== 'loading' && products !== null)),
    map(([devices, hasAnswer, home]): OtaDevices | undefined =>
      home === 'unknown' ? undefined : { devices, hasAnswer: hasAnswer || devices.length === 0 },
    ),
  );
});

/**
 * Also sends undefined when the catalogue takes too long. Shared, so that a page which opens over another doesn't ask the
 * cloud again.
 */
const otaDevices = loaded.pipe(
  timeout({ first: online.within, with: () => loaded.pipe(startWith(undefined)) }),
  share(),
);

const canUpdate = (device: QXOtaFirmwareModel) =>
  !device.getIsShare() && device.getOnline() && device.getUpdatable();

function tell({ devices, hasAnswer }: OtaDevices): void {
  // Without an answer of the cloud, the red dots stay as they are.
  if (hasAnswer) globalUpdateStore.hasFirmwareUpdates.set(devices.some(canUpdate));
  firewareDetailStore.setState(former => ({
    devices: hasAnswer ? devices : devices.map(device => withFirmwareOf(former.devices, device)),
  }));
}

/** The device as it is now, with what the cloud last told of its firmware. */
function withFirmwareOf(former: QXOtaFirmwareModel[] = [], device: QXOtaFirmwareModel): QXOtaFirmwareModel {
  const duid = device.getDuid();
  const known = former.find(one => one.getDuid() === duid) ?? device;
  return new QXOtaFirmwareModel(
    device.getIotDevice(),
    device.getIotProduct(),
    device.getProductModel(),
    known.getOtaVersionInfo(),
    { duid, upgradeStatusResponse: known.getUpgradeStatusResponse() },
  );
}

/**
 * The home's devices with their firmware, undefined until they are known. Also keeps the red dots up to date. Loads
 * again when the network or the user is back.
 */
export function useOtaDevices(): { devices: QXOtaFirmwareModel[] | undefined; hasFailed: boolean } {
  const [isSilent, setIsSilent] = useState(false);
  // The cloud describes updates in the language of the interface.
  useEffect(() => {
    const follow = () => getOtaFirmwareUseCase(full).setLanguage(localizationStrings.language);
    follow();
    return localizationStrings.store.subscribe(follow);
  }, []);
  useEffect(() => {
    let isLost = false;
    const following = otaDevices.subscribe(told => {
      setIsSilent(!told);
      if (told) tell(told);
      // Tries once more when the cloud's answer got lost.
      const wasLost = isLost;
      isLost = told?.hasAnswer === false;
      if (isLost && !wasLost) refreshDevices();
    });
    return () => following.unsubscribe();
  }, []);
  useReturn(refreshDevices);
  const devices = useFirmwareDevices();
  const isOffline = useIsOffline(!devices);
  return { devices, hasFailed: isSilent || isOffline };
}
