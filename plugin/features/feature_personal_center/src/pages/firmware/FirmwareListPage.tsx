import { ListPhotoSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { refreshDevices } from '../../shell/devices/refreshDevices';
import { usePictureOf } from '../../shell/devices/usePictureOf';
import type { ProfileRoutes } from '../../shell/routes';
import { useColors } from '../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { CellGroup } from '../../shell/widgets/CellGroup';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';
import { NoDevices } from '../../shell/widgets/NoDevices';
import { PageBody } from '../../shell/widgets/PageBody';
import { useOtaDevices } from './useOtaDevices';

/** The user's own devices: those with a dot can be updated. */
export const FirmwareListPage: Page<ProfileRoutes, 'QXFirewareUpdate'> = () => {
  const { navigate } = useProfileNavigation();
  const pictureOf = usePictureOf();
  const { pageMainTextColor, pageSubTextColor, redDot, text } = useColors();
  const { devices: all, hasFailed } = useOtaDevices();
  useFocusEffect(useCallback(refreshDevices, []));

  const devices = all?.filter(device => !device.getIsShare()) ?? [];
  if (devices.length === 0) return hasFailed ? <NetworkErrorOverlay /> : <NoDevices isLoading={!all} />;
  return (
    <PageBody>
      {devices.map((device, index) => {
        const duid = device.getDuid();
        return (
          <CellGroup key={duid} style={index === 0 && styles.first}>
            <ListPhotoSelectItem
              title={device.getDeviceName()}
              titleStyle={[styles.name, { color: pageMainTextColor }]}
              explain={device.getCurrentVersion()}
              explainStyle={[styles.version, { color: pageSubTextColor }]}
              iconSource={pictureOf(device)}
              iconWidth={48}
              iconHeight={48}
              badgeShow={device.getUpdatable()}
              badgeStyle={[styles.dot, { backgroundColor: device.getOnline() ? redDot : text.level4 }]}
              listItemIndex={index}
              listNumber={devices.length}
              listItemStyle={styles.row}
              onPress={() => navigate('QXFirewareUpdateDetail', { duid })}
            />
          </CellGroup>
        );
      })}
    </PageBody>
  );
};

const styles = StyleSheet.create({
  first: { marginTop: 8 },
  row: { backgroundColor: 'transparent', paddingVertical: 12, paddingHorizontal: 16 },
  name: { fontWeight: 'normal' },
  version: { fontSize: 12, lineHeight: 17, marginTop: 2 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
