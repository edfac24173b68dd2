import { Appearance } from 'react-native-web';
import type { ColorModel } from '../packages/sdk/src/host/QXPluginDarkMode';
import { emitToPlugin } from './emitToPlugin';
import { memory } from './memory';
import { hasBegun, parameters } from './parameters';

interface Setting<Value> {
  get(): Value;
  set(value: Value): void;
}

/** What a person sets on the phone. It holds for all plug-ins, and the open ones hear of a change. */
function setting<Value>(
  name: string,
  given: Value | undefined,
  usual: Value,
  tell: () => void,
): Setting<Value> {
  if (given !== undefined && !(hasBegun && memory.get(name))) memory.set(name, given);
  memory.onChange(name, tell);
  return {
    get: () => memory.get<Value>(name) ?? usual,
    set(value) {
      memory.set(name, value);
      tell();
    },
  };
}

export const language = setting('language', parameters.language, 'en', () => emitToPlugin('langDidChange'));

export const colorModel = setting<ColorModel>(
  'colorMode',
  parameters.initialProperties.colorMode as ColorModel | undefined,
  'default',
  () => {
    colorPage();
    emitToPlugin('themeDidChange', { colorScheme: colorScheme() });
  },
);

/** "dark" or "light": the phone app's own choice, or the system's where the app follows it. */
export const colorScheme = () => Appearance.getColorScheme() ?? 'light';

function colorPage(): void {
  const model = colorModel.get();
  Appearance.setColorScheme(model === 'default' ? 'unspecified' : model);
}
colorPage();
