import type { Outcome } from '@norvane/sdk/src/host/QXPluginSDK';

/** Passes an answer to a callback as the maker's own app does: whether it worked, and then the result or the error. */
export const answerTo = (callback: Outcome, answer: Promise<unknown>): void =>
  void answer.then(
    result => callback(true, result),
    error => callback(false, error),
  );
