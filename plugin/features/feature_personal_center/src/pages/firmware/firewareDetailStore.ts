import type { FirmwareUpdateResponse, UpgradeStatusResponse } from '@norvane/sdk/src/firmware/otaRecords';
import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { createStore, useStore } from 'zustand';
import type { OtaUpgradeStatus } from './upgradeStep';

/** What was last heard of the update. */
export interface News extends UpgradeStatusResponse {
  status: OtaUpgradeStatus;
  /** It came as an event of the phone app, not as an answer of the cloud. */
  isEvent?: boolean;
  /** The user has closed the dialog that reports the failure. */
  isRead?: boolean;
  /** How often the cloud has still called the device idle since the update began or ended. */
  lag?: number;
}

/** Something that the page asks or explains before it goes on. */
export type Question = 'mobileData' | 'forceUpdate' | 'autoUpdate';

/** The device whose page is open. */
interface OpenDevice {
  news?: News;
  /** The newest answer; until it comes, the device's own record counts. */
  version?: FirmwareUpdateResponse;
  /** The command to start an update. Kept until the device or the cloud reports on that. */
  command?: { isTaken: boolean };
  question?: Question;
}

const noDevice: OpenDevice = {
  news: undefined,
  version: undefined,
  command: undefined,
  question: undefined,
};

interface FirmwareState extends OpenDevice {
  /** The user's, and those that others share; undefined until they are known. */
  devices?: QXOtaFirmwareModel[];
}

/** What the firmware pages show. */
export const firewareDetailStore = createStore<FirmwareState>()(() => noDevice);

export const useFirmwareDetail = () => useStore(firewareDetailStore);
export const useFirmwareDevices = () => useStore(firewareDetailStore, store => store.devices);

export const claerStore = (): void => firewareDetailStore.setState(noDevice);

sessionEndObservable.subscribe(() => firewareDetailStore.setState({ ...noDevice, devices: undefined }));
