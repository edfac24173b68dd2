import { Picture } from '@norvane/sdk/src/common/Picture';
import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { breakableTitle } from '@norvane/sdk/src/text/breakableTitle';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXPressable } from '@norvane/ui/src/touchables/QXPressable';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { refreshDevices } from '../../shell/devices/refreshDevices';
import { usePictureOf } from '../../shell/devices/usePictureOf';
import type { ProfileRoutes } from '../../shell/routes';
import { rowPlace } from '../../shell/rowPlace';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { Arrow } from '../../shell/widgets/Cell';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';
import { NoDevices } from '../../shell/widgets/NoDevices';
import { PageBody } from '../../shell/widgets/PageBody';
import { useOtaDevices } from './useOtaDevices';

/** The user's own devices: those with a dot can be updated. */
export const FirmwareListPage: Page<ProfileRoutes, 'QXFirewareUpdate'> = () => {
  const texts = useTexts(localizationStrings);
  const { navigate } = useProfileNavigation();
  const pictureOf = usePictureOf();
  const { pageCellBack, pageMainTextColor, pageSubTextColor, redDot, text } = useColors();
  const styles = useRTLCommonStyles(layout('row'), layout('row-reverse'));
  const { devices: all, hasFailed } = useOtaDevices();
  useFocusEffect(useCallback(refreshDevices, []));

  const devices = all?.filter(device => !device.getIsShare()) ?? [];
  if (devices.length === 0) return hasFailed ? <NetworkErrorOverlay /> : <NoDevices isLoading={!all} />;
  return (
    <PageBody>
      <View style={styles.list}>
        {devices.map((device, index) => {
          const duid = device.getDuid();
          const name = device.getDeviceName();
          const version = device.getCurrentVersion();
          const spoken = [name, version, rowPlace(texts, index, devices.length)];
          return (
            <QXPressable
              key={duid}
              accessibilityRole="button"
              accessibilityLabel={spoken.filter(Boolean).join(' ')}
              onPress={() => navigate('QXFirewareUpdateDetail', { duid })}
              style={[styles.card, { backgroundColor: pageCellBack }]}
            >
              <Picture source={pictureOf(device)} style={styles.picture} resizeMode="contain" />
              <View style={styles.texts}>
                <Text style={[textStyle.body1Regular, { color: pageMainTextColor }]}>
                  {breakableTitle(name)}
                </Text>
                {version ? (
                  <Text style={[styles.version, { color: pageSubTextColor }]}>{version}</Text>
                ) : null}
              </View>
              {device.getUpdatable() && (
                <View style={[styles.dot, { backgroundColor: device.getOnline() ? redDot : text.level4 }]} />
              )}
              <Arrow style={styles.arrow} />
            </QXPressable>
          );
        })}
      </View>
    </PageBody>
  );
};

const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({
    list: { gap: 16, paddingHorizontal: 16, paddingTop: 8 },
    card: {
      flexDirection,
      alignItems: 'center',
      borderRadius: 16,
      paddingVertical: 20,
      paddingHorizontal: 16,
    },
    picture: { width: 48, height: 48 },
    texts: { flex: 1, marginHorizontal: 16 },
    version: { ...textStyle.caption1Regular, lineHeight: 17, marginTop: 2 },
    dot: { width: 6, height: 6, borderRadius: 3 },
    arrow: { marginTop: 0 },
  }) as const;
