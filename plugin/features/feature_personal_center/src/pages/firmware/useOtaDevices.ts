import { useNetworkReturn } from '@norvane/sdk/src/common/useNetworkReturn';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceService } from '@norvane/sdk/src/composition/getDeviceService';
import { getOtaFirmwareUseCase } from '@norvane/sdk/src/composition/getOtaFirmwareUseCase';
import { getProductService } from '@norvane/sdk/src/composition/getProductService';
import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { online } from '@norvane/sdk/src/limits/limits';
import { useEffect, useState } from 'react';
import { defer, filter, map, type Observable, share, startWith, timeout, withLatestFrom } from 'rxjs';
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

/** The devices, once the phone app has listed them. Until then the list is empty. */
const loaded = defer(() => {
  const firmware = getOtaFirmwareUseCase(full);
  return firmware.getOtaDeviceListObservable().pipe(
    withLatestFrom(
      firmware.hasAnswerObservable,
      getDeviceService(full).isToldObservable,
      getProductService(full).productListObservable,
    ),
    filter(([, , isTold, products]) => isTold && products !== null),
    map(([devices, hasAnswer]): OtaDevices => ({ devices, hasAnswer: hasAnswer || devices.length === 0 })),
  );
});

/**
 * Sends undefined when the phone app takes too long. Shared, so that a page which opens over another doesn't ask the
 * cloud again.
 */
const otaDevices: Observable<OtaDevices | undefined> = loaded.pipe(
  timeout({ first: online.within, with: () => loaded.pipe(startWith(undefined)) }),
  share(),
);

const canUpdate = (device: QXOtaFirmwareModel) =>
  !device.getIsShare() && device.getOnline() && device.getUpdatable();

function tell({ devices, hasAnswer }: OtaDevices): void {
  firewareDetailStore.setState({ devices });
  // Without an answer of the cloud, the red dots stay as they are.
  if (hasAnswer) globalUpdateStore.setState({ hasFirmwareUpdates: devices.some(canUpdate) });
}

/**
 * The home's devices with their firmware, undefined until they are known. Also keeps the red dots up to date. Loads
 * again when the network is back.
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
  useNetworkReturn(refreshDevices);
  const isOffline = useIsOffline();
  return { devices: useFirmwareDevices(), hasFailed: isSilent || isOffline };
}
