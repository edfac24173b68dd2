/*
 * Gives commands, times and JSON a fixed-width font on each platform.
 */
import { isIOS } from '@norvane/sdk/src/platform/platform';

export const monospaced = { fontFamily: isIOS() ? 'Menlo' : 'monospace', fontSize: 12, lineHeight: 18 };
