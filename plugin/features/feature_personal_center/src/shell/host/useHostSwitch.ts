import {
  type QXProfileTurboModuleSpec as Host,
  QXProfileTurboModule as host,
} from '@norvane/sdk/src/host/QXProfileTurboModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useEffect } from 'react';
import { createStore, useStore } from 'zustand';
import { hostSetting } from './hostSetting';

type MethodLike<Method> = {
  [Name in keyof Host]-?: NonNullable<Host[Name]> extends Method ? Name : never;
}[keyof Host];

interface HostSwitch {
  /** What its log lines begin with. */
  tag: string;
  read: MethodLike<() => Promise<boolean>>;
  /** Has to be declared with `Promise<void>`. A method that answers something is taken for a question. */
  write: MethodLike<(isOn: boolean) => Promise<void>>;
}

/** Undefined until the phone app has told, and null when it doesn't. */
type IsOn = boolean | null | undefined;

/** A setting that is on or off and that the phone app keeps, by the methods that read and write it. */
export function hostSwitch({ tag, read, write }: HostSwitch) {
  const store = createStore<{ isOn: IsOn }>(() => ({ isOn: undefined }));
  const { load, choose } = hostSetting<IsOn>({
    tag,
    async read() {
      // What it couldn't tell when the page was open before, it may tell now.
      store.setState(({ isOn }) => ({ isOn: isOn ?? undefined }));
      try {
        // A phone app that can't take a change isn't asked either.
        const told = await (host?.[write] && host[read]?.());
        QXLog.info(tag, `${read}:`, told);
        return typeof told === 'boolean' ? told : null;
      } catch (error) {
        QXLog.error(tag, `${read} error:`, error);
        return null;
      }
    },
    write: async isOn => host?.[write]?.(isOn === true),
    shown: () => store.getState().isOn,
    show: isOn => store.setState({ isOn }),
  });
  return {
    store,
    load,
    turn(isOn: boolean): void {
      QXLog.info(tag, write, isOn);
      choose(isOn);
    },
  };
}

/** Reads the setting when the page opens. */
export function useHostSwitch({ store, load, turn }: ReturnType<typeof hostSwitch>) {
  useEffect(() => {
    load();
  }, [load]);
  return { isOn: useStore(store).isOn, turn };
}
