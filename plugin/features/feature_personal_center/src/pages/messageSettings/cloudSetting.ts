import { attempt } from '@norvane/sdk/src/log/attempt';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';

interface Setting<Value, Choice> {
  /** Stands until the cloud has told. It is never written. */
  start: Value;
  read(): Promise<Value>;
  write(value: Value): Promise<unknown>;
  /** The value after a choice: for the screen as for the cloud, so the two can't differ. */
  choose(value: Value, choice: Choice): Value;
  show(value: Value): void;
}

/**
 * What the cloud keeps of one user's choices. They show at once and are saved one request after another, each with all
 * that was chosen until then. What can't be saved is taken back.
 */
export function cloudSetting<Value, Choice>({ start, read, write, choose, show }: Setting<Value, Choice>) {
  const unknown = () => ({ saved: start, isRead: false, choices: [] as Choice[] });
  let current = unknown();
  let lastTurn: Promise<void> = Promise.resolve();

  const draw = () => show(current.choices.reduce(choose, current.saved));

  // Requests under way go on with the record of their own user.
  sessionEndObservable.subscribe(() => {
    current = unknown();
    draw();
  });

  function inTurn(task: () => Promise<void>): Promise<void> {
    lastTurn = lastTurn.then(task, task);
    return lastTurn;
  }

  async function refresh(): Promise<void> {
    await loadForUser(async () => {
      const user = current;
      user.isRead = false;
      user.saved = await read();
      user.isRead = true;
    });
    draw();
  }

  async function save(): Promise<void> {
    const user = current;
    let { choices } = user;
    // The request before took them along.
    if (choices.length === 0) return;
    try {
      if (!user.isRead) await refresh();
      if (user !== current) return;
      choices = user.choices;
      const value = choices.reduce(choose, user.saved);
      await asShownUser(() => write(value));
      user.saved = value;
    } catch (error) {
      // Whoever it would concern is gone.
      if (user !== current) return;
      // What was sent may have arrived all the same.
      if (user.isRead) attempt('cloudSetting', inTurn(refresh));
      throw error;
    } finally {
      user.choices = user.choices.slice(choices.length);
      draw();
    }
  }

  return {
    /** Looks at what the cloud keeps now. */
    refresh: () => inTurn(refresh),
    /** The same, but only after a read that failed, or when what was read `isDoubtful`. */
    refreshIfNeeded: (isDoubtful: (saved: Value) => boolean = () => false) =>
      inTurn(async () => {
        if (!current.isRead || isDoubtful(current.saved)) await refresh();
      }),
    /** Of all choices that one request saves, the first rejects when it fails. */
    choose(choice: Choice): Promise<void> {
      current.choices = [...current.choices, choice];
      draw();
      return inTurn(save);
    },
  };
}
