import { SafeSides } from '@norvane/ui/src/page/SafeSides';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { spacing } from '@norvane/ui/src/theme/scales';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { MessageRoutes } from '../../shell/PageName';
import { MessageMainContent } from './MessageMainContent';

/**
 * The first page when the message center is in a tab of the phone app. The tab has its own back button and settings.
 */
export const MessageCenterMainDiscoverEntryPage: Page<
  MessageRoutes,
  'MessageCenterMainDiscoverEntry'
> = () => {
  const backgroundColor = useUIThemeStore(store => store.theme.colors.Backgrounds.Secondary);
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, backgroundColor, paddingTop: top + spacing.spacing_30 }}>
      <SafeSides>
        <MessageMainContent />
      </SafeSides>
    </View>
  );
};
