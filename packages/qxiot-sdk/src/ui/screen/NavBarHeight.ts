import { barHeight } from '@norvane/ui/src/page/useBarStyles';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** With the status bar, under which a navigation bar reaches. */
export const NavBarHeight = barHeight + (initialWindowMetrics?.insets.top ?? 0);
