import { type ColorModel, QXPluginDarkMode as host } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { Appearance } from 'react-native';
import { hostSetting } from '../../shell/host/hostSetting';
import { ThemeStore } from '../../shell/theme/ThemeStore';

const colorMode = hostSetting<ColorModel>({
  tag: '切换主题失败:',
  read: () => attempt('主题初始化失败:', Promise.resolve(host?.getColorModel?.())),
  async write(mode) {
    if (!host) throw new Error('主题切换方法未找到');
    await host.setColorModel(mode);
  },
  shown: () => ThemeStore.getState().colorMode,
  show: mode => ThemeStore.getState().setColorAction(mode),
  goBack: mode => ThemeStore.getState().initialize(mode),
});

/** Shows the colour mode that the phone app uses. */
export const readColorMode = colorMode.load;

/** Changes the colours of the whole app. */
export async function chooseColorMode(mode: ColorModel): Promise<void> {
  const isTaken = await colorMode.choose(mode);
  // In this mode the app looks like the phone. Only HarmonyOS has to be asked how that is.
  if (!isTaken || mode !== 'default' || !isHarmony()) return;
  const model = await attempt('getColorModel', Promise.resolve(host?.getColorModel?.()));
  const isPhoneDark = Appearance.getColorScheme() === 'dark';
  const { colorMode: chosen, setTheme } = ThemeStore.getState();
  if (chosen === 'default') setTheme(model === 'dark' || (model !== 'light' && isPhoneDark));
}
