import { useReturn } from '@norvane/sdk/src/common/useReturn';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceShareUseCase } from '@norvane/sdk/src/composition/getDeviceShareUseCase';
import { deviceShareStore } from '@norvane/sdk/src/composition/personalCenterShareStore';
import { online } from '@norvane/sdk/src/limits/limits';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { QXDeviceShareModel } from '@norvane/sdk/src/shares/QXDeviceShareModel';
import { useEffect, useState } from 'react';
import { map, skipWhile, timeout } from 'rxjs';

/** The device with that id: undefined while it is looked for, null when the user has no such device. */
export function useSharedDevice(duid: string | undefined): QXDeviceShareModel | null | undefined {
  const [device, setDevice] = useState(() => (duid ? listed(duid) : null));
  useEffect(() => {
    if (!duid) return undefined;
    QXLog.log('设备共享 - 使用duid获取设备:', duid);
    const answers = getDeviceShareUseCase(full).findDevice(duid);
    const found = answers
      .pipe(
        skipWhile(answer => answer === undefined),
        timeout({ first: online.within, with: () => answers.pipe(map(answer => answer ?? null)) }),
      )
      .subscribe(answer => {
        if (answer) QXLog.log('设备共享 - 通过duid获取到设备:', duid);
        else QXLog.warn(`Device with duid ${duid} not found`);
        setDevice(answer);
      });
    return () => found.unsubscribe();
  }, [duid]);
  useReturn(() => {
    if (!device) deviceShareStore.getState().refreshDevices();
  });
  // The page has got another id, and this is still the device before.
  return device && device.getDuid() !== duid ? undefined : device;
}

/** Opened from the sharing list, the page finds the device there and can show it at once. */
const listed = (duid: string) =>
  deviceShareStore.getState().devices.find(device => device.getDuid() === duid);
