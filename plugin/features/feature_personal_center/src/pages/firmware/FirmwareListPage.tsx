import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { ListItem, photo } from '@norvane/ui/src/list/ListItem';
import { ListItemBadgeElement } from '@norvane/ui/src/list/trailingElements';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { refreshDevices } from '../../shell/devices/refreshDevices';
import { usePictureOf } from '../../shell/devices/usePictureOf';
import type { ProfileRoutes } from '../../shell/routes';
import { useColors } from '../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { Arrow } from '../../shell/widgets/Cell';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';
import { NoDevices } from '../../shell/widgets/NoDevices';
import { PageBody } from '../../shell/widgets/PageBody';
import { useOtaDevices } from './useOtaDevices';

/** The user's own devices: those with a dot can be updated. */
export const FirmwareListPage: Page<ProfileRoutes, 'QXFirewareUpdate'> = () => {
  const { navigate } = useProfileNavigation();
  const pictureOf = usePictureOf();
  const { pageCellBack, pageMainTextColor, pageSubTextColor, redDot, text } = useColors();
  const { picture } = useRTLCommonStyles(layout('marginRight'), layout('marginLeft'));
  const { devices: all, hasFailed } = useOtaDevices();
  useFocusEffect(useCallback(refreshDevices, []));

  const devices = all?.filter(device => !device.getIsShare()) ?? [];
  if (devices.length === 0) return hasFailed ? <NetworkErrorOverlay /> : <NoDevices isLoading={!all} />;
  return (
    <PageBody>
      {devices.map((device, index) => {
        const duid = device.getDuid();
        const title = device.getDeviceName();
        return (
          <View
            key={duid}
            style={[styles.card, index === 0 && styles.first, { backgroundColor: pageCellBack }]}
          >
            <ListItem
              {...photo}
              title={title}
              titleStyle={[styles.name, { color: pageMainTextColor }]}
              explain={device.getCurrentVersion()}
              explainStyle={[styles.version, { color: pageSubTextColor }]}
              iconSource={pictureOf(device)}
              iconStyle={picture}
              listItemIndex={index}
              listNumber={devices.length}
              listItemStyle={styles.row}
              stateWord={texts => texts.a11y_button}
              press={{ dims: false, onPress: () => navigate('QXFirewareUpdateDetail', { duid }) }}
              trailing={
                <>
                  <ListItemBadgeElement
                    title={title}
                    badgeShow={device.getUpdatable()}
                    badgeStyle={[styles.dot, { backgroundColor: device.getOnline() ? redDot : text.level4 }]}
                  />
                  <Arrow />
                </>
              }
            />
          </View>
        );
      })}
    </PageBody>
  );
};

const layout = (after: 'marginLeft' | 'marginRight') => ({
  picture: { width: 48, height: 48, marginTop: 0, [after]: 16 },
});

const styles = StyleSheet.create({
  first: { marginTop: 8 },
  card: { marginHorizontal: 16, marginBottom: 16, borderRadius: 16, overflow: 'hidden' },
  row: { backgroundColor: 'transparent', paddingVertical: 20, paddingHorizontal: 16 },
  name: { fontWeight: 'normal' },
  version: { fontSize: 12, lineHeight: 17, marginTop: 2 },
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: 9 },
});
