import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { attempt } from '@norvane/sdk/src/log/attempt';

/**
 * Hears what a phone tells that is asked patiently. While it takes too long, and when it can't tell, `hear` gets nothing;
 * a late answer counts all the same.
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
