import { Text } from '@norvane/sdk/src/common/Text';
import { CorvLoading } from '@norvane/ui/src/feedback/CorvLoading';
import { CorvToast } from '@norvane/ui/src/feedback/CorvToast';
import { useFieldInView } from '@norvane/ui/src/page/useFieldInView';
import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import type { ReactNode } from 'react';
import { AppRegistry, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Buttons } from './gallery/Buttons';
import { Controls } from './gallery/Controls';
import { Inputs } from './gallery/Inputs';
import { Overlays } from './gallery/Overlays';
import { Pages } from './gallery/Pages';
import { Pickers } from './gallery/Pickers';
import { Rows } from './gallery/Rows';
import { Tooltips } from './gallery/Tooltips';

/** All components of the UI kit. With `section` in the address, only that group is shown. */
const sections: Record<string, () => ReactNode> = {
  Buttons,
  Controls,
  Inputs,
  Overlays,
  Pages,
  Pickers,
  Rows,
  Tooltips,
};

function Sections({ section }: { section?: string }) {
  UISDKInit();
  const colors = useUIThemeStore(state => state.theme.colors);
  const { top, bottom } = useSafeAreaInsets();
  const { covered, scrollView } = useFieldInView();
  return (
    <ScrollView
      {...scrollView}
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: colors.Backgrounds.Secondary }}
      contentContainerStyle={{
        padding: 16,
        paddingTop: top + 16,
        paddingBottom: bottom + 16 + covered,
        gap: 12,
      }}
    >
      {Object.entries(sections)
        .filter(([name]) => !section || name === section)
        .map(([name, Section]) => (
          <View key={name} style={{ gap: 12 }}>
            <Text role="heading" style={[textStyle.headline2Bold, { color: colors.Labels.Primary }]}>
              {name}
            </Text>
            <Section />
          </View>
        ))}
    </ScrollView>
  );
}

function Gallery({ colorMode, section }: { colorMode?: string; section?: string }) {
  return (
    <PluginProviders colorMode={colorMode}>
      <Sections section={section} />
      <CorvLoading />
      <CorvToast />
    </PluginProviders>
  );
}

AppRegistry.registerComponent('Gallery', () => Gallery);
