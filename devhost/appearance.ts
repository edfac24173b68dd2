import { Appearance } from 'react-native-web';
import type { ColorModel } from '../packages/sdk/src/host/QXPluginDarkMode';
import { emitToPlugin } from './emitToPlugin';
import { parameters } from './parameters';
import { setting } from './setting';

export const colorModel = setting<ColorModel>('colorMode', {
  usual: 'default',
  given: parameters.initialProperties.colorMode as ColorModel | undefined,
  tell() {
    colorPage();
    emitToPlugin('themeDidChange', { colorScheme: colorScheme() });
  },
});

/** "dark" or "light", as chosen in the phone app, or the system's appearance if the app follows it. */
export const colorScheme = () => Appearance.getColorScheme() ?? 'light';

function colorPage(): void {
  const model = colorModel.get();
  Appearance.setColorScheme(model === 'default' ? 'unspecified' : model);
}
colorPage();
