import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { StyleSheet, View } from 'react-native';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';
import { PageBody } from '../../shell/widgets/PageBody';
import { ShareCard } from './ShareCard';
import { useReceivedShares } from './useReceivedShares';
import { useShareList } from './useShareList';

/** The user's devices, to share them, and those that others share with the user. */
export const SharingListPage: Page<ProfileRoutes, 'QXDeviceShare'> = () => {
  const { devices, isLoading, isOffline } = useShareList();
  const { accept, refuse, leave } = useReceivedShares();
  const navigation = useProfileNavigation();
  const isMissing = devices.length === 0 && (isOffline || !isLoading);
  return (
    <>
      <PageBody>
        {devices.length > 0 ? (
          <View style={styles.list}>
            {devices.map((device, index) => (
              <ShareCard
                key={device.getDuid()}
                device={device}
                index={index}
                count={devices.length}
                onOpen={() => navigation.navigate('QXDeviceShareDetail', { duid: device.getDuid() })}
                onAccept={() => accept(device)}
                onRefuse={() => refuse(device)}
                onLeave={() => leave(device)}
              />
            ))}
          </View>
        ) : (
          isMissing && (isOffline ? <NetworkErrorOverlay /> : <NoDevice />)
        )}
      </PageBody>
      {!isMissing && isLoading && <LoadingAnimationOverlay />}
    </>
  );
};

function NoDevice() {
  const { u_no_device } = useTexts(localizationStrings);
  const { pageSubTextColor } = useColors();
  return (
    <View style={styles.empty}>
      <Text style={[textStyle.body1Regular, { color: pageSubTextColor }]}>{u_no_device}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 18 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
