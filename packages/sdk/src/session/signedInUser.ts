import { Subject } from 'rxjs';
import { isLostConnection } from '../errors/lostConnection';
import { patiently } from '../host/hostContract';
import { QXAmbitUserTurboModule, type QXAmbitUserTurboModuleSpec } from '../host/QXAmbitUserTurboModule';
import { FeatureCacheType, QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';
import { quick } from '../limits/limits';
import { withinLimit } from '../limits/withinLimit';
import { attempt } from '../log/attempt';
import { dropLoads, loadOrder } from '../state/loadOrder';
import { isSignedIn, type LoginResponse } from './LoginResponse';

const sessionEnds = new Subject<{ hadUser: boolean }>();
/**
 * Emits when the session ends. Nothing of the user may be shown any longer. `hadUser` is false when nobody was known to be
 * signed in.
 */
export const sessionEndObservable = sessionEnds.asObservable();

/**
 * The id of the user whose data this plug-in holds. Empty for nobody, undefined until the phone app has answered, and
 * null when it didn't say who: then whoever it names next may be somebody else.
 */
let holder: string | null | undefined;
let session = {};
const beginLook = loadOrder();

/** Call it when something begins for the user. The returned function tells whether the same user is still signed in. */
export function markSession(): () => boolean {
  const begun = session;
  return () => session === begun;
}

/** Whether the phone app has told that nobody is signed in. */
export const isNobodySignedIn = (): boolean => holder === '';

export function forgetUser(): void {
  // A check under way could still find the former user.
  dropLoads(beginLook);
  const hadUser = Boolean(holder);
  holder = undefined;
  session = {};
  sessionEnds.next({ hadUser });
}

/**
 * Checks who is signed in, since somebody else may have signed in through another plug-in. If the user has changed, all
 * data of the former one is dropped. Returns false when the phone app couldn't tell; then the session is taken to go
 * on. `loadForUser` calls this by itself.
 */
export async function noticeUser(limit = quick): Promise<boolean> {
  const isNewest = beginLook();
  const look = attempt('noticeUser', findUser()).then(uid => {
    if (uid === undefined) {
      holder ??= null;
      return false;
    }
    if (!isNewest()) return true;
    if (holder !== undefined && holder !== uid) forgetUser();
    holder = uid;
    return true;
  });
  // What the phone app tells later still counts.
  return (await attempt('noticeUser', withinLimit(look, limit))) ?? false;
}

/**
 * The user's id, for keys under which data is stored. Empty when nobody is signed in. When the phone app can't tell, it
 * is the id that it told last.
 */
export async function currentUid(
  host: Pick<QXAmbitUserTurboModuleSpec, 'getQXUid'> | undefined,
): Promise<string> {
  try {
    return (await host?.getQXUid()) || holder || '';
  } catch (error) {
    if (holder) return holder;
    throw error;
  }
}

async function findUser(): Promise<string | undefined> {
  if (!QXAmbitUserTurboModule) return undefined;
  const uid = await patiently(QXAmbitUserTurboModule).getQXUid();
  if (uid) return uid;
  // The phone app sends no id when nobody is signed in, but also when it can't tell. If it still has a session, it
  // can't tell.
  return (await keepsSession()) ? undefined : '';
}

/**
 * Whether the phone app has a session. No answer in time counts as yes. Other failures count as no, since the app
 * refuses to return a session that it doesn't have.
 */
async function keepsSession(): Promise<boolean> {
  if (!QXPluginStateSyncTurboModule) return true;
  try {
    const kept = QXPluginStateSyncTurboModule.loadFeatureCache(FeatureCacheType.LoginResponse);
    return isSignedIn((await withinLimit(kept, quick)) as LoginResponse | null);
  } catch (error) {
    return isLostConnection(error);
  }
}
