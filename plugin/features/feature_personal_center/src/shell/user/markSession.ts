import { sessionEndObservable } from '@norvane/sdk/src/session/userValue';

let session = {};
sessionEndObservable.subscribe(() => {
  session = {};
});

/** Call it when something begins for the user. What it returns tells whether that is still the same one. */
export function markSession(): () => boolean {
  const begun = session;
  return () => session === begun;
}
