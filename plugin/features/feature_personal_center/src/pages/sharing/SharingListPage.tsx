/*
 * Lists the devices from the share list as cards and connects each card to navigation or to an
 * action on a received share. The list comes from one hook and the actions from another, so a card
 * only has to hand back its own device. Which screen appears depends first on whether there are
 * devices at all, and only then on loading or failure.
 */
import type { Page } from '@norvane/ui/src/plugin/routes';
import { StyleSheet, View } from 'react-native';
import type { ProfileRoutes } from '../../shell/routes';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';
import { NoDevices } from '../../shell/widgets/NoDevices';
import { PageBody } from '../../shell/widgets/PageBody';
import { ShareCard } from './ShareCard';
import { useReceivedShares } from './useReceivedShares';
import { useShareList } from './useShareList';

/** The user's devices, to share them, and those that others share with the user. */
export const SharingListPage: Page<ProfileRoutes, 'QXDeviceShare'> = () => {
  const { devices, isLoading, hasFailed } = useShareList();
  const { accept, refuse, leave } = useReceivedShares();
  const navigation = useProfileNavigation();
  // Failure matters only while there is nothing to show: if a reload fails with devices on the
  // page, they stay there.
  if (devices.length === 0) {
    return hasFailed ? <NetworkErrorOverlay /> : <NoDevices isLoading={isLoading} />;
  }
  // Cards are keyed by the device's id, so a card keeps its swipe position when others are added
  // or removed. Loading is laid over the list instead of replacing it.
  return (
    <>
      <PageBody>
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
      </PageBody>
      {isLoading && <LoadingAnimationOverlay />}
    </>
  );
};

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 16, paddingTop: 16 },
});
