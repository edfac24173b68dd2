import type { ColorModel, QXPluginDarkModeSpec } from '../../packages/sdk/src/host/QXPluginDarkMode';
import { emitToPlugin } from '../emitToPlugin';
import type { Implementation } from '../hostModule';
import { memory } from '../memory';
import { parameters } from '../parameters';

const phoneScheme = () => (matchMedia('(prefers-color-scheme: dark)').matches ? 'dark' : 'light');
let model = (parameters.initialProperties.colorMode as ColorModel | undefined) ?? 'light';

const scheme = () => (model === 'default' ? phoneScheme() : model);

export function changeColorModel(next: ColorModel): void {
  model = next;
  emitToPlugin('themeDidChange', { colorScheme: scheme() });
}

export const QXPluginDarkMode: Implementation<QXPluginDarkModeSpec> = {
  get colorScheme() {
    return scheme();
  },
  getColorScheme: scheme,
  getColorModel: () => model,
  setColorModel: changeColorModel,
  getCardStyle: () => memory.get<0 | 1>('cardStyle') ?? 0,
  setCardStyle: style => memory.set('cardStyle', style),
};
