let session = {};

/** Call it when something begins for the user. The returned function tells whether the same user is still signed in. */
export function markSession(): () => boolean {
  const begun = session;
  return () => session === begun;
}

/** Only `forgetUser` calls this: it notices when the session has ended. */
export function endMarks(): void {
  session = {};
}
