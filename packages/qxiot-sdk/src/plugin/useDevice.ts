import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { getFeatureCacheService } from '@norvane/sdk/src/composition/getFeatureCacheService';
import type { IotDevice } from '@norvane/sdk/src/devices/HomeDevices';
import { homeIn } from '@norvane/sdk/src/devices/homeIn';
import { type DataPoints, QXPluginDevice } from '@norvane/sdk/src/host/QXPluginDevice';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useEffect } from 'react';
import { create } from 'zustand';
import { addDpsChangeListener, loadDps } from '../dataPoints/dataPoints';
import { ownDeviceId } from '../host/hostGlobals';

interface KnownDevice {
  device?: IotDevice;
  /** The latest values of its data points. Missing until they are loaded. */
  dps?: DataPoints;
}

/** Shared by all pages, since a plug-in runs for a single device. */
const useKnownDevice = create<KnownDevice>(() => ({}));

/** An update contains only the data points that have changed. */
const hear = (changed: unknown) =>
  useKnownDevice.setState(({ dps }) => ({ dps: { ...dps, ...(changed as DataPoints) } }));

/** Subscribing takes the device's local key, which is in the list of the user's devices. */
async function connect() {
  const home = homeIn(await getFeatureCacheService().loadHomeDevices());
  const devices = [...(home?.devices ?? []), ...(home?.receivedDevices ?? [])];
  const device = devices.find(({ duid }) => duid === ownDeviceId());
  if (!device) throw new Error('The user has no such device');
  addDpsChangeListener(hear);
  await QXPluginDevice?.subscription(device.duid, device.localKey ?? '');
  useKnownDevice.setState({ device });
  const loaded = await loadDps();
  useKnownDevice.setState(({ dps }) => ({ dps: { ...loaded, ...dps } }));
}

let connection: Promise<void> | undefined;

/** All pages wait for the same attempt. After a failed one, the next call makes another. */
function connectOnce(): Promise<void> {
  connection ??= connect().catch(error => {
    connection = undefined;
    throw error;
  });
  return connection;
}

interface ConnectedDevice extends KnownDevice {
  /** Connecting has failed, and isn't being tried at the moment. */
  hasFailed: boolean;
}

/**
 * The device whose plug-in runs, with its data points. If connecting fails, it is tried again when another page opens
 * and when the phone is back online.
 */
export function useDevice(): ConnectedDevice {
  const [hasFailed, fail] = useFailedUntilOnline();
  useEffect(() => {
    if (hasFailed) return;
    connectOnce().catch(error => {
      QXLog.warn('useDevice', error);
      fail();
    });
  }, [hasFailed, fail]);
  const known = useKnownDevice();
  return { ...known, hasFailed: hasFailed && !known.dps };
}
