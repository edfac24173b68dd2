import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXPluginDarkMode as host } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { changeSetting } from '../../shell/host/changeSetting';

interface LookSetting<Value> {
  read(phone: typeof host): Promise<Value> | undefined;
  write(phone: typeof host, value: Value): Promise<unknown> | undefined;
  /** The value that the app shows. */
  shown(): Value;
  show(value: Value): void;
  /** Shows what the phone app has kept, after it refused a choice. */
  goBack(value: Value): void;
}

/** A part of the app's look that the phone app keeps. A choice shows at once, and goes again if the phone app refuses. */
export function lookSetting<Value>({ read, write, shown, show, goBack }: LookSetting<Value>) {
  const beginAnswer = loadOrder();
  /** The choices that the phone app hasn't answered yet. Until it has, it may tell the former one. */
  let openChoices = 0;

  return {
    async load(): Promise<void> {
      if (openChoices > 0) return;
      const isNewest = beginAnswer();
      const kept = await read(patiently(host));
      if (kept !== undefined && isNewest()) show(kept);
    },

    /** Resolves with a function that tells whether nothing newer is known since. */
    async choose(value: Value): Promise<() => boolean> {
      const isNewest = dropLoads(beginAnswer);
      const former = shown();
      show(value);
      openChoices += 1;
      try {
        await changeSetting({ read: () => read(host), write: next => write(patiently(host), next) }, value);
        return isNewest;
      } catch (error) {
        // The former choice may have been refused as well.
        const kept = await attempt('lookSetting', Promise.resolve(read(host)));
        if (isNewest()) goBack(kept ?? former);
        throw error;
      } finally {
        openChoices -= 1;
      }
    },
  };
}
