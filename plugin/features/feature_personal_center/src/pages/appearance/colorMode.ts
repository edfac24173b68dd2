import { patiently } from '@norvane/sdk/src/host/hostContract';
import { type ColorModel, QXPluginDarkMode as host } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { Appearance } from 'react-native';
import { changeSetting } from '../../shell/host/changeSetting';
import { ThemeStore } from '../../shell/theme/ThemeStore';

const beginAnswer = loadOrder();

/** Shows the colour mode that the phone app uses. */
export async function readColorMode(): Promise<void> {
  const isNewest = beginAnswer();
  const mode = await patiently(host)?.getColorModel?.();
  if (mode && isNewest()) ThemeStore.getState().setColorAction(mode);
}

/** Changes the colours of the whole app. If the phone app refuses, nothing changes here either. */
export async function chooseColorMode(mode: ColorModel): Promise<void> {
  const isNewest = beginAnswer();
  if (!host) throw new Error('主题切换方法未找到');
  await changeSetting({ write: patiently(host).setColorModel, read: () => host?.getColorModel?.() }, mode);
  if (!isNewest()) return;
  ThemeStore.getState().setColorAction(mode);
  // In this mode the app looks like the phone. Only HarmonyOS has to be asked how that is.
  if (mode !== 'default' || !isHarmony()) return;
  const model = await attempt('getColorModel', Promise.resolve(host.getColorModel?.()));
  const isPhoneDark = Appearance.getColorScheme() === 'dark';
  if (isNewest()) ThemeStore.getState().setTheme(model === 'dark' || (model !== 'light' && isPhoneDark));
}
