import { SafeSides } from '@norvane/ui/src/page/SafeSides';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MessageTopBar, type MessageTopBarProps } from './MessageTopBar';

/** A page with the message center's own navigation bar. */
export function MessagePageFrame({ children, ...bar }: MessageTopBarProps & { children: ReactNode }) {
  const backgroundColor = useUIThemeStore(store => store.theme.colors.Backgrounds.Secondary);
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { backgroundColor, paddingTop: top }]}>
      <SafeSides>
        <MessageTopBar {...bar} />
        {children}
      </SafeSides>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
