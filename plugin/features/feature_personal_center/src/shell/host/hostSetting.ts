import { patiently } from '@norvane/sdk/src/host/hostContract';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { changeSetting } from './changeSetting';
import { hearPhone } from './hearPhone';

interface HostSetting<Host, Value> {
  /** Failed reads are logged under it. */
  tag: string;
  read(phone: Host): Promise<Value> | undefined;
  /** Calls a method that is declared with `Promise<void>`. One that answers something is taken for a question. */
  write(phone: Host, value: Value): Promise<void> | undefined;
  /** The value that the app shows. */
  shown(): Value;
  show(value: Value): void;
  /** Shows what the phone app has kept, after it refused a choice. By default like any other value. */
  goBack?(value: Value): void;
  /** Called when the phone app is asked for the value. */
  onQuestion?(): void;
  /** Called when the phone app doesn't tell the value, or takes long to. */
  onSilence?(): void;
}

/** A setting that the phone app keeps. A choice shows at once, and goes again if the phone app refuses. */
export function hostSetting<Host extends object | undefined, Value>(
  host: Host,
  { tag, read, write, shown, show, goBack = show, onQuestion, onSilence }: HostSetting<Host, Value>,
) {
  const beginAnswer = loadOrder();
  /** The choices that the phone app hasn't answered yet. Until it has, it may tell the former one. */
  let openChoices = 0;

  return {
    async load(): Promise<void> {
      if (openChoices > 0) return;
      const isNewest = beginAnswer();
      onQuestion?.();
      await hearPhone(tag, read(patiently(host)), told => {
        if (!isNewest()) return;
        if (told === undefined) onSilence?.();
        else show(told);
      });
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
        const kept = await attempt(tag, Promise.resolve(read(host)));
        if (isNewest()) goBack(kept ?? former);
        throw error;
      } finally {
        openChoices -= 1;
      }
    },
  };
}
