import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { attempt } from '@norvane/sdk/src/log/attempt';

/**
 * Waits for an answer of the phone app that was asked `patiently`. `hear` gets undefined when the answer takes long or
 * fails, and a late answer after that.
 */
export async function hearPhone<Answer>(
  tag: string,
  answer: Promise<Answer> | undefined,
  hear: (told: Answer | undefined) => void,
): Promise<void> {
  const told = attempt(tag, Promise.resolve(answer));
  withinLimit(told, quick).catch(() => hear(undefined));
  hear(await told);
}
