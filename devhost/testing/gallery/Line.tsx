import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Components side by side, in the direction of the language. */
export function Line({ style, ...props }: ViewProps) {
  const { line } = useRTLCommonStyles(leftToRight, rightToLeft);
  return <View {...props} style={[line, style]} />;
}

const leftToRight = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
const rightToLeft = StyleSheet.create({ line: { ...leftToRight.line, flexDirection: 'row-reverse' } });
