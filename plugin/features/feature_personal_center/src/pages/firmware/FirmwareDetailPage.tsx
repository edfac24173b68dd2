import type { Page } from '@norvane/ui/src/plugin/routes';
import type { ProfileRoutes } from '../../shell/routes';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';
import { NoDevices } from '../../shell/widgets/NoDevices';
import { DeviceFirmware } from './DeviceFirmware';
import { useOtaDevices } from './useOtaDevices';

/** Shows a device's firmware, and updates it. */
export const FirmwareDetailPage: Page<ProfileRoutes, 'QXFirewareUpdateDetail'> = ({ route }) => {
  const duid = route.params?.duid;
  const { devices, hasFailed } = useOtaDevices();
  const device = devices?.find(one => one.getDuid() === duid);
  if (!device && hasFailed) return <NetworkErrorOverlay />;
  if (!device) return <NoDevices isLoading={!devices} />;
  return <DeviceFirmware key={duid} device={device} />;
};
