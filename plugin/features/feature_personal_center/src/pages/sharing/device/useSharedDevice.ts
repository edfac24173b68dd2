import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceShareUseCase } from '@norvane/sdk/src/composition/getDeviceShareUseCase';
import { deviceShareStore } from '@norvane/sdk/src/composition/personalCenterShareStore';
import { online } from '@norvane/sdk/src/limits/limits';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { QXDeviceShareModel } from '@norvane/sdk/src/shares/QXDeviceShareModel';
import { useEffect, useState } from 'react';
import { map, skipWhile, timeout } from 'rxjs';

/** Undefined while nobody knows, null as long as the user has no such device. */
export function useSharedDevice(duid: string | undefined): QXDeviceShareModel | null | undefined {
  const [device, setDevice] = useState(() => (duid ? listed(duid) : null));
  useEffect(() => {
    if (!duid) return undefined;
    QXLog.log('设备共享 - 使用duid获取设备:', duid);
    const answers = getDeviceShareUseCase(full).getDeviceByDuidObservable(duid);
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
  // The open page can be given another device.
  return device && device.getDuid() !== duid ? undefined : device;
}

/** The sharing list below knows its devices already. */
const listed = (duid: string) =>
  deviceShareStore.getState().devices.find(device => device.getDuid() === duid);
