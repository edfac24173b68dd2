import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * The room below the last button of a page that doesn't scroll it. Where the phone's bar is higher than the design's
 * room, as with three buttons on Android, the button ends a little above the bar.
 */
export function useRoomBelow(designed = 44): number {
  const { bottom } = useSafeAreaInsets();
  return bottom > designed ? bottom + 10 : designed;
}
