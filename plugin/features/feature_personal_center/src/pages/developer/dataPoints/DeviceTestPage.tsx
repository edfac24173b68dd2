/*
 * Finds the device named by the route and hands it to the test view, or tells why there is none.
 */
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useDevices } from '../../../shell/devices/useDevices';
import type { ProfileRoutes } from '../../../shell/routes';
import { DeviceTest } from './DeviceTest';
import { Notice } from './Notice';

/** Tests the data points of one device. */
export const DeviceTestPage: Page<ProfileRoutes, 'QXDPTestDetail'> = ({ route }) => {
  const duid = route.params?.duid;
  const { devices, loading } = useDevices();
  const device = devices.find(one => one.getDuid() === duid);
  if (!device) return <Notice text={duid && loading ? '加载中...' : '设备信息加载失败'} />;
  // The key remounts the view for another duid, so no log or command carries over.
  return <DeviceTest key={duid} device={device} />;
};
