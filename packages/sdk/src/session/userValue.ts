import { Subject } from 'rxjs';
import { QXAmbitUserTurboModule } from '../host/QXAmbitUserTurboModule';
import { attempt } from '../log/attempt';
import { LoadedValue } from '../state/LoadedValue';

const sessionEnds = new Subject<void>();
/** Emits when nothing of the user may show any longer. */
export const sessionEndObservable = sessionEnds.asObservable();
/** Whose values are held, as the host names its users; an empty text for nobody. */
let holder: string | undefined;

/** A value that belongs to the signed-in user. It goes with the session, and so does the answer to a load under way. */
export function userValue<Value>(initial: Value): LoadedValue<Value> {
  const value = new LoadedValue(initial);
  sessionEnds.subscribe(() => value.begin()(initial));
  return value;
}

export function forgetUser(): void {
  holder = undefined;
  sessionEnds.next();
}

/** Before a user's values are read again: meanwhile somebody else may have signed in through another plug-in. */
export async function noticeUser(): Promise<void> {
  const uid = await attempt('noticeUser', Promise.resolve(QXAmbitUserTurboModule?.getQXUid()));
  // Nobody can tell: the session is taken to go on.
  if (uid === undefined) return;
  if (holder !== undefined && holder !== (uid ?? '')) forgetUser();
  holder = uid ?? '';
}
