import { patiently } from '@norvane/sdk/src/host/hostContract';
import {
  type QXProfileTurboModuleSpec as Host,
  QXProfileTurboModule as host,
} from '@norvane/sdk/src/host/QXProfileTurboModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { useCallback, useEffect, useState } from 'react';
import { changeSetting } from './changeSetting';
import { hearPhone } from './hearPhone';
import { settingTaken } from './settingTaken';

type MethodLike<Method> = {
  [Name in keyof Host]-?: NonNullable<Host[Name]> extends Method ? Name : never;
}[keyof Host];

interface HostSwitch {
  /** What its log lines begin with. */
  tag: string;
  read: MethodLike<() => Promise<boolean>>;
  write: MethodLike<(isOn: boolean) => Promise<unknown>>;
}

/** What the phone app has yet to answer, by the method that writes it. Until then, it may tell the former value. */
const openChanges = new Map<string, { isOn: boolean; isTaken: Promise<boolean> }>();

/**
 * A setting that is on or off and that the phone app keeps, by the methods that read and write it. `isOn` is undefined at
 * first, and null where the phone app has never told.
 */
export function useHostSwitch({ tag, read, write }: HostSwitch) {
  const [isOn, setIsOn] = useState<boolean | null>();
  const [beginRead] = useState(loadOrder);

  const load = useCallback(async () => {
    const isNewest = beginRead();
    const change = openChanges.get(write);
    if (change) {
      setIsOn(change.isOn);
      await change.isTaken;
    }
    const ask = async () => {
      try {
        // A phone app that can't take a change isn't asked either.
        const told = await (host?.[write] && patiently(host)[read]?.());
        QXLog.info(tag, `${read}:`, told);
        return told;
      } catch (error) {
        QXLog.error(tag, `${read} error:`, error);
        return undefined;
      }
    };
    await hearPhone(tag, ask(), told => {
      if (isNewest()) setIsOn(known => (typeof told === 'boolean' ? told : (known ?? null)));
    });
  }, [beginRead, tag, read, write]);

  useEffect(() => {
    load();
  }, [load]);

  async function turn(next: boolean): Promise<void> {
    // Answers under way would turn the switch back.
    const isNewest = dropLoads(beginRead);
    setIsOn(next);
    QXLog.info(tag, write, next);
    const setting = {
      read: () => host?.[read]?.(),
      write: (value: boolean) => patiently(host)?.[write]?.(value),
    };
    const change = { isOn: next, isTaken: settingTaken(tag, changeSetting(setting, next)) };
    openChanges.set(write, change);
    const isTaken = await change.isTaken;
    if (openChanges.get(write) === change) openChanges.delete(write);
    if (isTaken) return;
    if (isNewest()) setIsOn(!next);
    await load();
  }

  return { isOn, turn };
}
