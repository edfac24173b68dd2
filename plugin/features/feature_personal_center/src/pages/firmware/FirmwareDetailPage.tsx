import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useEffect } from 'react';
import type { ProfileRoutes } from '../../shell/routes';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';
import { NoDevices } from '../../shell/widgets/NoDevices';
import { DeviceFirmware } from './DeviceFirmware';
import { deviceTag, pageTag } from './logTags';
import { useOtaDevices } from './useOtaDevices';

/** Shows a device's firmware, and updates it. */
export const FirmwareDetailPage: Page<ProfileRoutes, 'QXFirewareUpdateDetail'> = ({ route }) => {
  const duid = route.params?.duid;
  const { devices, hasFailed } = useOtaDevices();
  const device = devices?.find(one => one.getDuid() === duid);
  useSearchLog({ duid, name: device?.getDeviceName(), isOver: devices !== undefined });
  if (!device && hasFailed) return <NetworkErrorOverlay />;
  if (!device) return <NoDevices isLoading={!devices} />;
  return <DeviceFirmware key={duid} device={device} />;
};

interface Search {
  duid?: string;
  /** Of the device, once it is found. */
  name?: string;
  isOver: boolean;
}

function useSearchLog({ duid, name, isOver }: Search): void {
  useEffect(() => {
    if (!duid) QXLog.error(pageTag, '缺少duid或device参数');
    else if (name !== undefined) QXLog.log(deviceTag, '成功获取设备:', name);
    else if (isOver) QXLog.log(deviceTag, `未找到duid为${duid}的设备`);
    else QXLog.log(deviceTag, '开始获取设备:', duid);
  }, [duid, name, isOver]);
}
