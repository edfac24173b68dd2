import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { reportIfRefused } from './reportIfRefused';

interface HostSetting<Value> {
  /** Refused choices are logged under it. */
  tag: string;
  /** Resolves with undefined when the phone app doesn't tell. */
  read(): Promise<Value | undefined>;
  write(value: Value): Promise<void>;
  /** The value that the app shows. */
  shown(): Value;
  show(value: Value): void;
  /** Shows the former value, after the phone app refused a choice. By default like any other value. */
  goBack?(value: Value): void;
}

/** A setting that the phone app keeps. A choice shows at once, and goes again if the phone app refuses. */
export function hostSetting<Value>({ tag, read, write, shown, show, goBack = show }: HostSetting<Value>) {
  /** What the phone app has told or taken last. */
  let kept: Value | undefined;
  let lastChoice: Promise<boolean> | undefined;
  const beginLoad = loadOrder();

  return {
    async load(): Promise<void> {
      const takeOver = beginLoad();
      // Until the phone app has taken it, it may tell the former one.
      await lastChoice;
      const told = await read();
      if (told === undefined || !takeOver()) return;
      kept = told;
      show(told);
    },

    /** Whether the phone app has taken the choice. Where it hasn't, the user is told. */
    async choose(value: Value): Promise<boolean> {
      dropLoads(beginLoad);
      kept ??= shown();
      show(value);
      const choice = reportIfRefused(tag, write(value));
      lastChoice = choice;
      const isTaken = await choice;
      if (isTaken) kept = value;
      else if (lastChoice === choice) goBack(kept);
      return isTaken;
    },
  };
}
