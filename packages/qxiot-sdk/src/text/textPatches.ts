import { useTextPatch } from '@norvane/sdk/src/common/useTextPatch';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { StyleSheet } from 'react-native';
import { isRightToLeft } from '../host/hostGlobals';

const { androidFont } = StyleSheet.create({ androidFont: { fontFamily: 'Droid Sans' } });

/**
 * Draws this library's texts in the same size whatever the phone's font setting is, and on Android in one font. Text
 * fields get only the size.
 */
export const adjustDefaultFont = () =>
  useTextPatch.setState({
    allowFontScaling: false,
    ...(isAndroid() && { over: androidFont }),
  });

/**
 * Lets this library's texts start on the side where the language starts, unless they say otherwise. Only the first call
 * decides on the side.
 */
export function adjustDefaultTextAlign(): void {
  const isRTL = isRightToLeft();
  useTextPatch.setState(({ under }) => ({
    under: { textAlign: isRTL ? 'right' : 'left', ...under },
    ellipsizeMode: isRTL ? 'head' : 'tail',
  }));
}
