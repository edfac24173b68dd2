import { type ColorModel, QXPluginDarkMode } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { hostListeners } from '../host/hostListeners';
import { hostMethods } from '../host/hostMethods';

const darkMode = hostMethods(QXPluginDarkMode);
const changes = hostListeners(QXPluginDarkMode, 'themeDidChange');

export const Theme = { light: 'light', dark: 'dark' } as const;

export const isDarkMode = () => QXPluginDarkMode?.colorScheme === Theme.dark;

/** Asks for the colour scheme that is shown, such as "dark", and passes it to the callback. */
export function syncTheme(callback: (scheme: string) => void): void {
  if (QXPluginDarkMode) tellHost(async () => callback(await darkMode.ask('getColorScheme', 0)()));
}

/** Asks for the user's choice of appearance, which is "default" to follow the phone, and passes it to the callback. */
export function syncColorTheme(callback: (model: ColorModel | undefined) => void): void {
  if (QXPluginDarkMode?.getColorModel)
    tellHost(async () => callback(await darkMode.ask('getColorModel', 0)()));
}

export const setColorTheme = darkMode.tell('setColorModel', 1);
export const addThemeChangeListener = changes.add;
export const removeThemeChangeListener = changes.remove;
