import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXProfileTurboModule as host } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { useCallback, useEffect, useState } from 'react';
import { changeSetting } from '../../shell/host/changeSetting';
import { settingTaken } from '../../shell/host/settingTaken';

const TAG = 'QXNetSetting';

const beginRead = loadOrder();

const protection = {
  read: () => host?.getNetDataPackageProtect(),
  write: (isOn: boolean) => host?.setNetDataPackageProtect(isOn),
};

/** Whether the phone app saves data: undefined at first, null while it can't tell. And how to change that. */
export function useDataSaver() {
  const [isOn, setIsOn] = useState<boolean | null>();

  const read = useCallback(async () => {
    const isNewest = beginRead();
    const show = (told: unknown) => {
      QXLog.info(TAG, 'getNetDataPackageProtect:', told);
      if (isNewest()) setIsOn(typeof told === 'boolean' ? told : null);
    };
    const answer = attempt(TAG, Promise.resolve(patiently(host)?.getNetDataPackageProtect()));
    // A slow phone can't tell for now, but what it tells then counts.
    withinLimit(answer, quick).catch(() => show(undefined));
    show(await answer);
  }, []);

  useEffect(() => {
    read();
  }, [read]);

  async function turn(next: boolean): Promise<void> {
    // What was asked before would turn the switch back.
    beginRead()();
    setIsOn(next);
    QXLog.info(TAG, 'setNetDataPackageProtect', next);
    const isTaken = await settingTaken(TAG, changeSetting(protection, next));
    if (!isTaken) await read();
  }

  return { isOn, turn };
}
