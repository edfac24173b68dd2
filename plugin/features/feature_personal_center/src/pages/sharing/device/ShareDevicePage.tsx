import type { Page } from '@norvane/ui/src/plugin/routes';
import type { ProfileRoutes } from '../../../shell/routes';
import { LoadingAnimationOverlay } from '../../../shell/widgets/LoadingAnimationOverlay';
import { PageBody } from '../../../shell/widgets/PageBody';
import { DeviceSharing } from './DeviceSharing';
import { useSharedDevice } from './useSharedDevice';

/** With whom one of the user's devices is shared. The phone app can open it too. */
export const ShareDevicePage: Page<ProfileRoutes, 'QXDeviceShareDetail'> = ({ route }) => {
  const device = useSharedDevice(route.params?.duid);
  if (device) return <DeviceSharing key={device.getDuid()} device={device} />;
  return (
    <>
      <PageBody />
      {device === undefined && <LoadingAnimationOverlay />}
    </>
  );
};
