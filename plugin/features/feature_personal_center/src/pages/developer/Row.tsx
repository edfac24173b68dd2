import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** Lays out its children side by side, from the side where the language begins. */
export function Row({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { row } = useRTLCommonStyles(layout('row'), layout('row-reverse'));
  return <View style={[row, style]}>{children}</View>;
}

const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({ row: { flexDirection, alignItems: 'center', gap: 8 } }) as const;
