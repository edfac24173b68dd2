import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useColors } from '../../../shell/theme/ThemeStore';

interface Props {
  name: string;
  detail: string;
  /** What a screen reader says of the row. Without it, only the control at the row's end is spoken. */
  label?: string;
  children: ReactNode;
}

/** Somebody with whom a device is shared, or could be. */
export function PersonRow({ name, detail, label, children }: Props) {
  const { pageCellBack, pageMainTextColor, pageSubTextColor } = useColors();
  const styles = useRTLCommonStyles(layout('row'), layout('row-reverse'));
  return (
    <View
      accessible={Boolean(label)}
      // Android goes on saying a label that is taken away.
      accessibilityLabel={label ?? ''}
      style={[styles.row, { backgroundColor: pageCellBack }]}
    >
      <View aria-hidden={!label} style={styles.texts}>
        <Text style={[textStyle.body1Bold, { color: pageMainTextColor }]}>{name}</Text>
        <Text style={[textStyle.body2Regular, { color: pageSubTextColor }]}>{detail}</Text>
      </View>
      {children}
    </View>
  );
}

const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({
    row: { flexDirection, alignItems: 'center', gap: 12, padding: 16, borderRadius: 16 },
    texts: { flex: 1 },
  }) as const;
