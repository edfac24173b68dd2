import type { Outcome } from '@norvane/sdk/src/host/QXPluginSDK';

/** Tells a callback of an answer as the maker's own app does: whether it worked, with the result or the error. */
export const answerTo = (callback: Outcome, answer: Promise<unknown>): void =>
  void answer.then(
    result => callback(true, result),
    error => callback(false, error),
  );
