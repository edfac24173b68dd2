import { tableModule } from '../platform/modules';
import { recordAnswers } from './recordAnswers';

/** Data points by id, such as {"201": 1}. */
export type DataPoints = Record<string, unknown>;

export interface QXPluginDeviceSpec {
  subscription(duid: string, localKey: string): unknown;
  loadDps(): Promise<DataPoints | null | undefined>;
  publishDps(dps: DataPoints, callback: (value: unknown) => void): unknown;
}

export const QXPluginDevice = recordAnswers(tableModule<QXPluginDeviceSpec>('QXPluginDevice'), ['loadDps']);
