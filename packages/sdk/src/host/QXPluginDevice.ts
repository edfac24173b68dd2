import type { NativeModule } from 'react-native';
import { online } from '../limits/limits';
import { tableModule } from '../platform/modules';
import { hostContract } from './hostContract';

/** Data points by id, such as {"201": 1}. */
export type DataPoints = Record<string, unknown>;

/** The device of a device plug-in. This module also emits "QXDeviceDpsUpdateEvent". */
export interface QXPluginDeviceSpec extends NativeModule {
  subscription(duid: string, localKey: string): unknown;
  loadDps(): Promise<DataPoints | null | undefined>;
  publishDps(dps: DataPoints, callback: (value: unknown) => void): unknown;
}

export const QXPluginDevice = hostContract(tableModule<QXPluginDeviceSpec>('QXPluginDevice'), {
  loadDps: { ...online, isRecord: 'exact' },
});
