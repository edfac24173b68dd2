import type { Outcome } from '@norvane/sdk/src/host/QXPluginSDK';
import type { Limit } from '@norvane/sdk/src/limits/limits';
import { callbackAnswer } from './callbackAnswer';

/** Calls a host method whose callback gets two values: whether it worked, and then the result or the error. */
export async function hostOutcome(limit: Limit, ask: (callback: Outcome) => unknown): Promise<unknown> {
  const { isDone, result } = await callbackAnswer<{ isDone: boolean; result: unknown }>(limit, tell =>
    ask((isDone, result) => tell({ isDone, result })),
  );
  if (!isDone) throw result;
  return result;
}
