/*
 * Passes theme changes to handlers and sets the defaults for drawing text. Theme listeners go to
 * the own `theme` module or to the Mi App's `MiDarkMode`, which may be missing, and then nothing
 * is added or removed.
 */
import { useTextPatch } from '@norvane/sdk/src/common/useTextPatch';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { byHost, isMiApp } from '../foreign/byHost';
import { foreignHost } from '../foreign/foreignHost';
import { isRightToLeft } from '../host/hostGlobals';
import * as theme from '../theme/theme';

/**
 * Taken from the own theme module, so that both hosts' functions accept the same handler.
 */
type Handler = Parameters<typeof theme.addThemeChangeListener>[0];

export const themeMembers = {
  ...byHost({
    addThemeChangeListener: [
      theme.addThemeChangeListener,
      (handler: Handler) => void tellHost(() => foreignHost.MiDarkMode?.addChangeListener(handler)),
    ],
    removeThemeChangeListener: [
      theme.removeThemeChangeListener,
      (handler: Handler) => void tellHost(() => foreignHost.MiDarkMode?.removeChangeListener(handler)),
    ],
    syncTheme: [theme.syncTheme],
  }),
  /**
   * Draws all texts in the same size whatever the phone's font setting is, and on Android in one font unless they name
   * another.
   */
  adjustDefaultFont(): void {
    const common = {
      fontFamily: isMiApp ? 'lucida grande' : 'Droid Sans',
      textAlign: isRightToLeft() ? 'right' : 'left',
      fontWeight: 'normal',
    } as const;
    // `under` is spread last, so values already there win over the common ones: a `fontWeight` of
    // "700" stays. Off Android the spread adds nothing, and only the font scaling changes.
    useTextPatch.setState(({ under }) => ({
      allowFontScaling: false,
      ...(isAndroid() && { under: { ...common, ...under } }),
    }));
  },
};
