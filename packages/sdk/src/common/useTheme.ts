import { useEffect, useEffectEvent } from 'react';
import { Appearance } from 'react-native';
import { QXNativeEventEmitter } from '../host/QXNativeEventEmitter';
import { QXPluginDarkMode } from '../host/QXPluginDarkMode';
import { QXLog } from '../log/QXLog';
import { useDarkModeStore } from './DarkModeStore';

const themeChange = new QXNativeEventEmitter('themeDidChange', ({ colorScheme }) => colorScheme);

/** Keeps the plug-in's theme in step with the phone app's and, where that follows the phone, with the phone's. */
export function useTheme(onChange: (isDark: boolean) => void): void {
  const setIsDarkMode = useDarkModeStore(store => store.setIsDarkMode);
  const report = useEffectEvent((scheme: string | null | undefined) => {
    onChange(scheme === 'dark');
    setIsDarkMode(scheme === 'dark');
  });

  useEffect(() => {
    const unanswered = (error: unknown) => QXLog.warn('useTheme', error);
    const host = themeChange.addListener(report);
    QXPluginDarkMode?.getColorScheme()
      .then(scheme => scheme && report(scheme))
      .catch(unanswered);
    const phone = Appearance.addChangeListener(({ colorScheme }) => {
      QXPluginDarkMode?.getColorModel?.()
        ?.then(model => report(model === 'default' ? colorScheme : model))
        .catch(unanswered);
    });
    return () => {
      host.remove();
      phone.remove();
    };
  }, []);
}
