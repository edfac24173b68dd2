import { Subject } from 'rxjs';
import { isLostConnection } from '../errors/lostConnection';
import { patiently } from '../host/hostContract';
import { QXAmbitUserTurboModule, type QXAmbitUserTurboModuleSpec } from '../host/QXAmbitUserTurboModule';
import { FeatureCacheType, QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';
import { quick } from '../limits/limits';
import { withinLimit } from '../limits/withinLimit';
import { attempt } from '../log/attempt';
import { QXLog } from '../log/QXLog';
import { dropLoads, loadOrder } from '../state/loadOrder';
import { isSignedIn, type LoginResponse } from './LoginResponse';
import { endMarks } from './markSession';

const sessionEnds = new Subject<{ hadUser: boolean }>();
/**
 * Emits when the session ends. Nothing of the user may be shown any longer. `hadUser` is false when nobody was known to be
 * signed in.
 */
export const sessionEndObservable = sessionEnds.asObservable();

/** The id of the user whose data this plug-in holds. Empty for nobody, undefined until the phone app has told. */
let holder: string | undefined;
const beginLook = loadOrder();

/** Whether the phone app has told that nobody is signed in. */
export const isNobodySignedIn = (): boolean => holder === '';

export function forgetUser(): void {
  // A check under way could still find the former user.
  dropLoads(beginLook);
  const hadUser = Boolean(holder);
  QXLog.info('forgetUser', { hadUser });
  holder = undefined;
  endMarks();
  sessionEnds.next({ hadUser });
}

/**
 * Checks who is signed in, since somebody else may have signed in through another plug-in. If the user has changed, all
 * data of the former one is dropped. Returns false when the phone app couldn't tell; then the session is taken to go
 * on. `loadForUser` calls this by itself.
 */
export async function noticeUser(limit = quick): Promise<boolean> {
  const takeOver = beginLook();
  const look = attempt('noticeUser', currentUid(patiently(QXAmbitUserTurboModule))).then(uid => {
    if (uid === undefined) return false;
    if (!takeOver()) return true;
    if (holder !== undefined && holder !== uid) forgetUser();
    holder = uid;
    return true;
  });
  // What the phone app tells later still counts.
  return (await attempt('noticeUser', withinLimit(look, limit))) ?? false;
}

/**
 * The id of whoever is signed in, also for keys under which data is stored. Empty for nobody. What the phone app itself
 * tells counts. In its first seconds it may refuse to, send no id or take long: then its session names the user. Fails
 * when neither can tell.
 */
export async function currentUid(
  host: Pick<QXAmbitUserTurboModuleSpec, 'getQXUid'> | undefined,
): Promise<string> {
  const telling = Promise.resolve(host?.getQXUid());
  const told = await withinLimit(telling, quick).catch(() => '');
  return told || (await uidOfSession()) || (await telling) || '';
}

async function uidOfSession(): Promise<string> {
  try {
    const kept = await QXPluginStateSyncTurboModule?.loadFeatureCache(FeatureCacheType.LoginResponse);
    const session = kept as LoginResponse | null | undefined;
    return isSignedIn(session) ? String(session.qxuid || session.uid) : '';
  } catch (error) {
    if (isLostConnection(error)) throw error;
    // The phone app refuses to return a session that it doesn't have.
    return '';
  }
}
