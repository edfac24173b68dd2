import { useEffect, useEffectEvent } from 'react';
import { Appearance, DeviceEventEmitter } from 'react-native';
import type { HostEvents } from '../host/hostEvents';
import { QXPluginDarkMode } from '../host/QXPluginDarkMode';
import { QXLog } from '../log/QXLog';
import { useDarkModeStore } from './DarkModeStore';

/** Keeps the plug-in's theme in step with the phone app's and, where that follows the phone, with the phone's. */
export function useTheme(onChange: (isDark: boolean) => void): void {
  const setIsDarkMode = useDarkModeStore(store => store.setIsDarkMode);
  const report = useEffectEvent((scheme: string | null | undefined) => {
    onChange(scheme === 'dark');
    setIsDarkMode(scheme === 'dark');
  });

  useEffect(() => {
    const unanswered = (error: unknown) => QXLog.warn('useTheme', error);
    const host = DeviceEventEmitter.addListener(
      'themeDidChange',
      ({ colorScheme }: HostEvents['themeDidChange']) => report(colorScheme),
    );
    QXPluginDarkMode?.getColorScheme().then(report).catch(unanswered);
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
