import { useEffect, useEffectEvent } from 'react';
import { Appearance } from 'react-native';
import { patiently } from '../host/hostContract';
import { QXNativeEventEmitter } from '../host/QXNativeEventEmitter';
import { QXPluginDarkMode } from '../host/QXPluginDarkMode';
import { attempt } from '../log/attempt';
import { dropLoads, loadOrder } from '../state/loadOrder';
import { useDarkModeStore } from './DarkModeStore';

const themeChange = new QXNativeEventEmitter('themeDidChange', ({ colorScheme }) => colorScheme);

/**
 * Keeps the plug-in's theme in step with the phone app's. When the app follows the phone's appearance, so does the
 * plug-in.
 */
export function useTheme(onChange: (isDark: boolean) => void): void {
  const setIsDarkMode = useDarkModeStore(store => store.setIsDarkMode);
  const report = useEffectEvent((scheme: string | null | undefined) => {
    onChange(scheme === 'dark');
    setIsDarkMode(scheme === 'dark');
  });

  useEffect(() => {
    const beginReport = loadOrder();
    const host = themeChange.addListener(scheme => {
      dropLoads(beginReport);
      report(scheme);
    });
    const app = patiently(QXPluginDarkMode);
    /** Applies the answer, unless it is missing or a newer report has overtaken it. */
    async function hear(answer: Promise<string> | undefined, schemeOfPhone?: string | null): Promise<void> {
      const takeOver = beginReport();
      const told = await attempt('useTheme', Promise.resolve(answer));
      if (!told || !takeOver()) return;
      report(told === 'default' ? schemeOfPhone : told);
    }
    hear(app?.getColorScheme());
    const phone = Appearance.addChangeListener(({ colorScheme }) => {
      hear(app?.getColorModel?.(), colorScheme);
    });
    return () => {
      host.remove();
      phone.remove();
    };
  }, []);
}
