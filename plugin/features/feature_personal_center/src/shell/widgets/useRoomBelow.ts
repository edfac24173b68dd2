import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * The room below the last button of a page that doesn't scroll it. Where the phone's bar is higher than what was designed,
 * as with three buttons on Android, the page's button ends a little above it.
 */
export function useRoomBelow(designed = 44): number {
  const { bottom } = useSafeAreaInsets();
  return bottom > designed ? bottom + 10 : designed;
}
