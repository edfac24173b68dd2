import type { DataPoints, QXPluginDeviceSpec } from '../../packages/sdk/src/host/QXPluginDevice';
import { type Implementation, takes, valueCallback } from '../hostModule';
import { memory } from '../memory';
import { eventSource } from './eventSource';

const dataPoints = () => memory.get<DataPoints>('dataPoints') ?? { 201: 1 };

export const QXPluginDevice: Implementation<QXPluginDeviceSpec> = {
  ...eventSource,
  subscription: takes(2, () => undefined),
  loadDps: dataPoints,
  publishDps: valueCallback(2, (changes: DataPoints) => {
    memory.set('dataPoints', { ...dataPoints(), ...changes });
    return true;
  }),
};
