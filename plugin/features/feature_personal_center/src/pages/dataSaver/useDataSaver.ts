/*
 * Keeps the data saver setting in React state and changes it on the phone. A turn shows the new
 * value at once, sends it, and after a refusal takes it back and reads again. Reads and turns
 * share one order, so an older answer cannot overwrite a newer choice.
 */
import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXProfileTurboModule as host } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { useCallback, useEffect, useState } from 'react';
import { changeSetting } from '../../shell/host/changeSetting';
import { hearPhone } from '../../shell/host/hearPhone';
import { settingTaken } from '../../shell/host/settingTaken';

const TAG = 'QXNetSetting';

/**
 * Lives at module level, so all users of the hook share one order.
 */
const beginRead = loadOrder();

const protection = {
  read: () => host?.getNetDataPackageProtect(),
  write: (isOn: boolean) => host?.setNetDataPackageProtect(isOn),
};

/** Whether the phone app saves data: undefined at first, null where it has never told. And how to change that. */
export function useDataSaver() {
  const [isOn, setIsOn] = useState<boolean | null>();

  const read = useCallback(async () => {
    const isNewest = beginRead();
    await hearPhone(TAG, patiently(host)?.getNetDataPackageProtect(), told => {
      QXLog.info(TAG, 'getNetDataPackageProtect:', told);
      // An answer that is no boolean keeps the last known value; if there was none, undefined
      // becomes null.
      if (isNewest()) setIsOn(known => (typeof told === 'boolean' ? told : (known ?? null)));
    });
  }, []);

  useEffect(() => {
    read();
  }, [read]);

  async function turn(next: boolean): Promise<void> {
    // What was asked before would turn the switch back.
    const isNewest = dropLoads(beginRead);
    setIsOn(next);
    QXLog.info(TAG, 'setNetDataPackageProtect', next);
    const isTaken = await settingTaken(TAG, changeSetting(protection, next));
    if (isTaken) return;
    // A refused turn to true goes back to false, unless something newer has begun meanwhile.
    if (isNewest()) setIsOn(!next);
    await read();
  }

  return { isOn, turn };
}
