import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { getFeatureCacheService } from '@norvane/sdk/src/composition/getFeatureCacheService';
import type { IotDevice } from '@norvane/sdk/src/devices/HomeDevices';
import { homeIn } from '@norvane/sdk/src/devices/homeIn';
import { type DataPoints, QXPluginDevice } from '@norvane/sdk/src/host/QXPluginDevice';
import { QXHostLog } from '@norvane/sdk/src/log/QXHostLog';
import { useEffect } from 'react';
import { create } from 'zustand';
import { addDpsChangeListener, loadDps } from '../dataPoints/dataPoints';
import { hostGlobals } from '../host/hostGlobals';

interface KnownDevice {
  device?: IotDevice;
  /** Its data points, as the device has told them last. */
  dps?: DataPoints;
}

/** One for all pages: a plug-in runs for a single device. */
const useKnownDevice = create<KnownDevice>(() => ({}));

let isConnected = false;

/** An update names only what has changed. */
const hear = (changed: unknown) =>
  useKnownDevice.setState(({ dps }) => ({ dps: { ...dps, ...(changed as DataPoints) } }));

/** The phone app serves a device to those who know its local key, which stands in the list of the user's devices. */
async function connect() {
  const home = homeIn(await getFeatureCacheService().loadHomeDevices());
  const devices = [...(home?.devices ?? []), ...(home?.receivedDevices ?? [])];
  const device = devices.find(({ duid }) => duid === hostGlobals.deviceId);
  if (!device) throw new Error('The user has no such device');
  addDpsChangeListener(hear);
  await QXPluginDevice?.subscription(device.duid, device.localKey ?? '');
  useKnownDevice.setState({ device });
  const loaded = await loadDps();
  useKnownDevice.setState(({ dps }) => ({ dps: { ...loaded, ...dps } }));
  isConnected = true;
}

/** The device whose plug-in runs. What the phone app can't tell is asked again by the next page, or with the network. */
export function useDevice(): KnownDevice {
  const [hasFailed, fail] = useFailedUntilOnline();
  useEffect(() => {
    if (isConnected || hasFailed) return;
    connect().catch(error => {
      QXHostLog.warn('useDevice', error);
      fail();
    });
  }, [hasFailed, fail]);
  return useKnownDevice();
}
