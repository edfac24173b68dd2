import { tableModule } from '../platform/modules';

/** Data points by id, such as {"201": 1}. */
export type DataPoints = Record<string, unknown>;

export interface QXPluginDeviceSpec {
  subscription(duid: string, localKey: string): unknown;
  loadDps(): Promise<DataPoints>;
  publishDps(dps: DataPoints, callback: (value: unknown) => void): unknown;
}

export const QXPluginDevice = tableModule<QXPluginDeviceSpec>('QXPluginDevice');
