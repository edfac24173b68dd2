import { patiently } from '@norvane/sdk/src/host/hostContract';
import { type ColorModel, QXPluginDarkMode as host } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { Appearance } from 'react-native';
import { changeSetting } from '../../shell/host/changeSetting';
import { ThemeStore } from '../../shell/theme/ThemeStore';

const beginAnswer = loadOrder();
/** The choices that the phone app hasn't answered yet. Until it has, it may tell the former one. */
let openChoices = 0;

/** Shows the colour mode that the phone app uses. */
export async function readColorMode(): Promise<void> {
  if (openChoices > 0) return;
  const isNewest = beginAnswer();
  const mode = await patiently(host)?.getColorModel?.();
  if (mode && isNewest()) ThemeStore.getState().setColorAction(mode);
}

/** Changes the colours of the whole app. They show at once, and go again if the phone app refuses. */
export async function chooseColorMode(mode: ColorModel): Promise<void> {
  if (!host) throw new Error('主题切换方法未找到');
  const isNewest = dropLoads(beginAnswer);
  const { colorMode: former, initialize, setColorAction, setTheme } = ThemeStore.getState();
  setColorAction(mode);
  openChoices += 1;
  try {
    await changeSetting({ write: patiently(host).setColorModel, read: () => host?.getColorModel?.() }, mode);
  } catch (error) {
    // The former choice may have been refused as well.
    const kept = await attempt('getColorModel', Promise.resolve(host.getColorModel?.()));
    if (isNewest()) initialize(kept ?? former);
    throw error;
  } finally {
    openChoices -= 1;
  }
  // In this mode the app looks like the phone. Only HarmonyOS has to be asked how that is.
  if (mode !== 'default' || !isHarmony()) return;
  const model = await attempt('getColorModel', Promise.resolve(host.getColorModel?.()));
  const isPhoneDark = Appearance.getColorScheme() === 'dark';
  if (isNewest()) setTheme(model === 'dark' || (model !== 'light' && isPhoneDark));
}
