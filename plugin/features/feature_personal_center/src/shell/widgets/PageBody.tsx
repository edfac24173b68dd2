import type { useFieldInView } from '@norvane/ui/src/page/useFieldInView';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColors } from '../theme/ThemeStore';

interface Props extends Partial<ReturnType<typeof useFieldInView>> {
  children?: ReactNode;
}

/** What stands below the common header, and scrolls where it is too long. With a field it takes what `useFieldInView` gives. */
export function PageBody({ children, covered = 0, scrollView }: Props) {
  const { pageBackgroundColor } = useColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      {...scrollView}
      style={{ backgroundColor: pageBackgroundColor }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 34 + covered }]}
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingTop: 8 } });
