import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useEffect, useEffectEvent } from 'react';

/** Tells the log with which devices a page works, one list for each field. */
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
