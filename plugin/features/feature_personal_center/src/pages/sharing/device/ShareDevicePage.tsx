/*
 * Resolves the device named in the route and shows its sharing page, or else an error, a loading
 * animation or an empty page. A device that is already known wins over being offline or a failed
 * load.
 */
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useDevices } from '../../../shell/devices/useDevices';
import type { ProfileRoutes } from '../../../shell/routes';
import { useIsOffline } from '../../../shell/useIsOffline';
import { LoadingAnimationOverlay } from '../../../shell/widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../../../shell/widgets/NetworkErrorOverlay';
import { PageBody } from '../../../shell/widgets/PageBody';
import { DeviceSharing } from './DeviceSharing';
import { useSharedDevice } from './useSharedDevice';

/** With whom one of the user's devices is shared. The phone app can open it too. */
export const ShareDevicePage: Page<ProfileRoutes, 'QXDeviceShareDetail'> = ({ route }) => {
  const duid = route.params?.duid;
  const device = useSharedDevice(duid);
  const { hasFailed } = useDevices();
  const isOffline = useIsOffline();
  // The key mounts the page anew for another device, so dialogs and the chosen person don't carry
  // over.
  if (device) return <DeviceSharing key={device.getDuid()} device={device} />;
  // Without an id there is nothing to load, so no network error is shown.
  if (duid && (isOffline || hasFailed)) return <NetworkErrorOverlay />;
  return (
    <>
      <PageBody />
      {device === undefined && <LoadingAnimationOverlay />}
    </>
  );
};
