import { barHeight } from '@norvane/ui/src/page/useBarStyles';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The height of a navigation bar. It includes the status bar, because the bar begins at the top of the screen. */
export const NavBarHeight = barHeight + (initialWindowMetrics?.insets.top ?? 0);
