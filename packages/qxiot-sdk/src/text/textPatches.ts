import { useTextPatch } from '@norvane/sdk/src/common/useTextPatch';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { hostGlobals } from '../host/hostGlobals';

/**
 * Draws texts in the same size whatever the phone's font setting is, and on Android in one font. Like
 * `adjustDefaultTextAlign`, it reaches what is drawn with this library's `Text` and `GlobalTextInput`.
 */
export const adjustDefaultFont = () =>
  useTextPatch.setState({
    allowFontScaling: false,
    ...(isAndroid() && { over: { fontFamily: 'Droid Sans' } }),
  });

/** Lets texts start on the side where the language starts, unless they say otherwise. The first call decides on it. */
export function adjustDefaultTextAlign(): void {
  const { isRTL } = hostGlobals;
  useTextPatch.setState(({ under }) => ({
    under: { textAlign: isRTL ? 'right' : 'left', ...under },
    ellipsizeMode: isRTL ? 'head' : 'tail',
  }));
}
