import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { getFeatureCacheService } from '@norvane/sdk/src/composition/getFeatureCacheService';
import type { IotDevice } from '@norvane/sdk/src/devices/HomeDevices';
import { homeIn } from '@norvane/sdk/src/devices/homeIn';
import { type DataPoints, QXPluginDevice } from '@norvane/sdk/src/host/QXPluginDevice';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useEffect } from 'react';
import { create } from 'zustand';
import { addDpsChangeListener, loadDps, removeDpsChangeListener } from '../dataPoints/dataPoints';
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

/** The time in which pages are open that show the device. */
interface Visit {
  connection?: Promise<void>;
}

let visit: Visit = {};
let openPages = 0;

/**
 * Call the returned function when the page closes. The phone app can close the plug-in, keep the program and start it
 * again for another device. So nothing is kept beyond the last page.
 */
function pageOpened(): () => void {
  openPages += 1;
  return () => {
    openPages -= 1;
    if (openPages > 0) return;
    visit = {};
    removeDpsChangeListener(hear);
    useKnownDevice.setState({}, true);
  };
}

/**
 * Subscribing takes the device's local key, which is in the list of the user's devices. Once its own visit is over, this
 * goes no further: a later one may be for another device.
 */
async function connect(own: Visit): Promise<void> {
  const home = homeIn(await getFeatureCacheService().loadHomeDevices());
  if (own !== visit) return;
  const devices = [...(home?.devices ?? []), ...(home?.receivedDevices ?? [])];
  const device = devices.find(({ duid }) => duid === ownDeviceId());
  if (!device) throw new Error('The user has no such device');
  addDpsChangeListener(hear);
  await QXPluginDevice?.subscription(device.duid, device.localKey ?? '');
  if (own !== visit) return;
  useKnownDevice.setState({ device });
  const loaded = await loadDps();
  if (own !== visit) return;
  useKnownDevice.setState(({ dps }) => ({ dps: { ...loaded, ...dps } }));
}

/** All pages wait for the same attempt. After a failed one, the next call makes another. */
function connectOnce(): Promise<void> {
  const own = visit;
  own.connection ??= connect(own).catch(error => {
    own.connection = undefined;
    throw error;
  });
  return own.connection;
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
  useEffect(pageOpened, []);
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
