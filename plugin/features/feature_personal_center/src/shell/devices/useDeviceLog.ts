import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useEffect, useEffectEvent } from 'react';

/** Logs the devices that a page shows: for each field, a line with the values of all devices. */
export function useDeviceLog(
  page: string,
  devices: QXDeviceModel[],
  fields: Record<string, (device: QXDeviceModel) => unknown>,
): void {
  const log = useEffectEvent(() => {
    for (const [name, read] of Object.entries(fields))
      QXLog.log(`${page} ${name} list`, devices.map(read).join());
  });
  const duids = devices.map(device => device.getDuid()).join();
  useEffect(() => {
    if (duids) log();
  }, [duids]);
}
