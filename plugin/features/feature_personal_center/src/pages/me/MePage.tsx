import { Text } from '@norvane/sdk/src/common/Text';
import { SafeSides } from '@norvane/ui/src/page/SafeSides';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ProfileBuildInfo } from '../../shell/ProfileBuildInfo';
import type { ProfileRoutes } from '../../shell/routes';
import { useColors, useImages } from '../../shell/theme/ThemeStore';
import { useInfoStore } from '../../shell/user/useInfoStore';
import { CenterCards } from './CenterCards';
import { MeHeader } from './MeHeader';
import { MeMenu } from './MeMenu';
import { useMeUpdates } from './useMeUpdates';

/** The first page: the user, and the ways to everything else. */
export const MePage: Page<ProfileRoutes, 'QXProfile'> = () => {
  useMeUpdates();
  const { pageBackgroundColor, pageMainLightTextColor } = useColors();
  const { profile_back } = useImages();
  const isTester = useInfoStore(store => store.isInterDebug);
  return (
    <View style={[styles.page, { backgroundColor: pageBackgroundColor }]}>
      <Image source={profile_back} style={styles.background} resizeMode="cover" />
      <SafeSides>
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          overScrollMode="never"
          bounces={false}
        >
          <MeHeader />
          <CenterCards />
          <MeMenu />
          {isTester ? (
            <Text style={[textStyle.caption1Regular, styles.version, { color: pageMainLightTextColor }]}>
              version:{ProfileBuildInfo.pluginVersion}
            </Text>
          ) : null}
        </ScrollView>
      </SafeSides>
    </View>
  );
};

/** The tabs of the phone app lie over the end of the page. */
const roomForTabs = 134;

const styles = StyleSheet.create({
  page: { flex: 1 },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  content: { paddingBottom: roomForTabs },
  version: { textAlign: 'center', marginTop: 8 },
});
