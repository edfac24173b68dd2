import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { useReturn } from '@norvane/sdk/src/common/useReturn';
import { getFeatureCacheService } from '@norvane/sdk/src/composition/getFeatureCacheService';
import type { IotDevice } from '@norvane/sdk/src/devices/HomeDevices';
import { homeIn } from '@norvane/sdk/src/devices/homeIn';
import { type DataPoints, QXPluginDevice } from '@norvane/sdk/src/host/QXPluginDevice';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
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

/** The time in which the plug-in is open. */
interface Visit {
  connection?: Promise<void>;
  loading?: Promise<void>;
  /** What the device has reported since the data points were last asked for. */
  news?: DataPoints;
}

let visit: Visit = {};
let holders = 0;

/**
 * An update contains only the data points that have changed. It waits until all are loaded: without the others, a device
 * that is on would show as off. If loading them has failed, this is worth another try.
 */
function hear(changed: unknown): void {
  visit.news = { ...visit.news, ...(changed as DataPoints) };
  const { device, dps } = useKnownDevice.getState();
  if (dps) useKnownDevice.setState({ dps: { ...dps, ...(changed as DataPoints) } });
  else if (device) tellHost(() => load(visit));
}

async function askForDps(own: Visit): Promise<void> {
  own.news = {};
  const loaded = await loadDps();
  if (own === visit) useKnownDevice.setState(({ dps }) => ({ dps: { ...dps, ...loaded, ...own.news } }));
}

/** Whoever needs the data points meanwhile waits for the same answer. */
function load(own: Visit): Promise<void> {
  own.loading ??= askForDps(own).finally(() => {
    own.loading = undefined;
  });
  return own.loading;
}

/** While the phone was offline or locked, the plug-in heard of no change. */
function loadAgain(): void {
  if (useKnownDevice.getState().dps) tellHost(() => load(visit));
}

/**
 * Keeps the device, and its data points up to date, while the component is there. The plug-in's root calls this, so that
 * no page has to. The phone app can close the plug-in, keep the program and start it again for another device: so nothing
 * is kept any longer.
 */
export function useVisit(): void {
  useEffect(() => {
    holders += 1;
    return () => {
      holders -= 1;
      if (holders > 0) return;
      visit = {};
      removeDpsChangeListener(hear);
      useKnownDevice.setState({}, true);
    };
  }, []);
  useReturn(loadAgain);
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
  await load(own);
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
  /** Connecting has failed, and this component isn't trying it again. */
  hasFailed: boolean;
  /** Connects again after a failure. */
  tryAgain: () => void;
}

/**
 * The device whose plug-in runs, with its data points. These are loaded again when the phone is back online, and when the
 * user returns to the phone app. If connecting fails, it is tried again then, and when another component calls this.
 */
export function useDevice(): ConnectedDevice {
  const [hasFailed, fail, tryAgain] = useFailedUntilOnline();
  useVisit();
  useEffect(() => {
    if (hasFailed) return;
    connectOnce().catch(error => {
      QXLog.warn('useDevice', error);
      fail();
    });
  }, [hasFailed, fail]);
  const known = useKnownDevice();
  return { ...known, hasFailed: hasFailed && !known.dps, tryAgain };
}
