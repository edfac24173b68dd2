import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { useQXSafeAreaInsets } from '../theme/useQXSafeAreaInsets';

const extra = 10;

/** The space below a panel at the bottom of the screen. */
export function useBottomSpace(): number {
  const { bottom } = useQXSafeAreaInsets();
  return bottom + (isAndroid() || bottom <= 0 ? extra : 0);
}
