import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { createStore } from 'zustand';

interface Setting<Value, Choice> {
  /** Stands in the log before each value that was saved. */
  name: string;
  /** Shown when the cloud can't tell. It is never sent to the cloud. */
  fallback: Value;
  read(): Promise<Value>;
  write(value: Value): Promise<unknown>;
  /** The value after a choice. The screen and the cloud both get this one. */
  choose(value: Value, choice: Choice): Value;
}

/**
 * What the cloud keeps of one user's choices. They show at once and are saved one request after another, each with all
 * that was chosen until then. What can't be saved is taken back.
 */
export function cloudSetting<Value, Choice>({ name, fallback, read, write, choose }: Setting<Value, Choice>) {
  const unknown = () => ({
    saved: fallback,
    /** Undefined until the cloud has answered, and false while it never could tell. */
    isRead: undefined as boolean | undefined,
    choices: [] as Choice[],
    lastTurn: Promise.resolve(),
  });
  let current = unknown();
  const store = createStore<{ value?: Value }>(() => ({}));

  function draw(): void {
    const { saved, isRead, choices } = current;
    store.setState({ value: isRead === undefined ? undefined : choices.reduce(choose, saved) });
  }

  // Requests that are under way keep the record of the former user.
  sessionEndObservable.subscribe(() => {
    current = unknown();
    draw();
  });

  /** Runs one task after another, until the user signs out. */
  function inTurn(task: () => Promise<void>): Promise<void> {
    const user = current;
    const take = async () => {
      if (user === current) await task();
    };
    user.lastTurn = user.lastTurn.then(take, take);
    return user.lastTurn;
  }

  async function refresh(): Promise<void> {
    const reading = loadForUser(async () => {
      const user = current;
      try {
        user.saved = await read();
        user.isRead = true;
      } catch (error) {
        user.isRead ??= false;
        throw error;
      }
    });
    await reading.finally(draw);
  }

  async function save(): Promise<void> {
    const user = current;
    let { choices } = user;
    // The request before this one has saved them already.
    if (choices.length === 0) return;
    try {
      if (!user.isRead) await refresh();
      if (user !== current) return;
      choices = user.choices;
      const value = choices.reduce(choose, user.saved);
      await asShownUser(() => write(value));
      QXLog.info('cloudSetting', name, value);
      user.saved = value;
    } catch (error) {
      // The user who made the choice has signed out.
      if (user !== current) return;
      // The cloud may have saved it although its answer got lost.
      if (user.isRead) attempt('cloudSetting', inTurn(refresh));
      throw error;
    } finally {
      user.choices = user.choices.slice(choices.length);
      draw();
    }
  }

  return {
    /** What shows. Undefined until the cloud has answered. */
    store,
    /** Reads the value from the cloud. One that it couldn't tell before is unknown until then. */
    refresh(): Promise<void> {
      if (!current.isRead) current.isRead = undefined;
      draw();
      return inTurn(refresh);
    },
    /** Reads it only if no read has worked yet, or if `isDoubtful` is true for the known value. */
    refreshIfNeeded: (isDoubtful: (saved: Value) => boolean = () => false) =>
      inTurn(async () => {
        if (!current.isRead || isDoubtful(current.saved)) await refresh();
      }),
    /** One request can save several choices. If it fails, only the promise of the first one rejects. */
    choose(choice: Choice): Promise<void> {
      current.choices = [...current.choices, choice];
      draw();
      return inTurn(save);
    },
  };
}
