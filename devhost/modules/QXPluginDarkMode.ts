import type { QXPluginDarkModeSpec } from '../../packages/sdk/src/host/QXPluginDarkMode';
import { colorModel, colorScheme } from '../appearance';
import { type Implementation, takes } from '../hostModule';
import { memory } from '../memory';
import { eventSource } from './eventSource';

export const QXPluginDarkMode: Implementation<QXPluginDarkModeSpec> = {
  ...eventSource,
  get colorScheme() {
    return colorScheme();
  },
  getColorScheme: colorScheme,
  getColorModel: colorModel.get,
  setColorModel: takes(1, colorModel.set),
  getCardStyle: () => memory.get<0 | 1>('cardStyle') ?? 0,
  setCardStyle: takes(1, style => memory.set('cardStyle', style)),
};
