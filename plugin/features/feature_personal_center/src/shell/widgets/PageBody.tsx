import { useFieldInView } from '@norvane/ui/src/page/useFieldInView';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColors } from '../theme/ThemeStore';

/** What stands below the common header, and scrolls where it is too long. */
export function PageBody({ children }: { children?: ReactNode }) {
  const { pageBackgroundColor } = useColors();
  const { bottom } = useSafeAreaInsets();
  const { covered, scrollView } = useFieldInView();
  return (
    <ScrollView
      {...scrollView}
      style={{ backgroundColor: pageBackgroundColor }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 + covered }]}
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingTop: 8 } });
