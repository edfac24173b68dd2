import { useUpdateEffect } from '@norvane/sdk/src/common/useUpdateEffect';
import { useWindowDimensions } from 'react-native';

/** Closes an overlay that points at something in the page when the phone is rotated, since that thing then moves. */
export function useCloseOnTurn(close: (() => void) | undefined): void {
  const { width } = useWindowDimensions();
  useUpdateEffect(() => close?.(), [width]);
}
