import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { useQXSafeAreaInsets } from '../theme/useQXSafeAreaInsets';

const extra = 10;

/** What a panel at the bottom keeps free below itself. */
export function useBottomSpace(): number {
  const { bottom } = useQXSafeAreaInsets();
  return bottom + (isAndroid() || bottom <= 0 ? extra : 0);
}
