import { useUpdateEffect } from '@norvane/sdk/src/common/useUpdateEffect';
import { useWindowDimensions } from 'react-native';

/** For what points at a place in the page: a turned phone moves that away. */
export function useCloseOnTurn(close: (() => void) | undefined): void {
  const { width } = useWindowDimensions();
  useUpdateEffect(() => close?.(), [width]);
}
