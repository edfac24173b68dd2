import { StatusBar } from 'react-native';
import { isAndroid } from '../platform/platform';

/** The height of Android's status bar, below which that system begins to count places. 0 on other phones. */
export const statusBarHeight = (): number => (isAndroid() ? (StatusBar.currentHeight ?? 0) : 0);
