import { Subject } from 'rxjs';
import { NetworkErrorCode } from '../errors/clientErrorCodes';
import { codeOfError } from '../errors/codeOfError';
import { QXAmbitUserTurboModule, type QXAmbitUserTurboModuleSpec } from '../host/QXAmbitUserTurboModule';
import { FeatureCacheType, QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';
import { quick } from '../limits/limits';
import { withinLimit } from '../limits/withinLimit';
import { attempt } from '../log/attempt';
import { dropLoads, loadOrder } from '../state/loadOrder';
import { isSignedIn, type LoginResponse } from './LoginResponse';

const sessionEnds = new Subject<void>();
/** Emits when nothing of the user may show any longer. */
export const sessionEndObservable = sessionEnds.asObservable();

/** Whose values are held, as the phone app names its users; empty for nobody, undefined until it has told. */
let holder: string | undefined;
let session = {};
const beginLook = loadOrder();

/** Call it when something begins for the user. What it returns tells whether that is still the same one. */
export function markSession(): () => boolean {
  const begun = session;
  return () => session === begun;
}

export function forgetUser(): void {
  // A look under way may find the user who is gone.
  dropLoads(beginLook);
  holder = undefined;
  session = {};
  sessionEnds.next();
}

/**
 * Looks who is signed in: meanwhile somebody else may be, through another plug-in. `loadForUser` does it by itself.
 * Answers whether the phone app could tell. While it can't, the session is taken to go on.
 */
export async function noticeUser(): Promise<boolean> {
  const isNewest = beginLook();
  const uid = await attempt('noticeUser', findUser());
  if (uid === undefined) return false;
  if (!isNewest()) return true;
  if (holder !== undefined && holder !== uid) forgetUser();
  holder = uid;
  return true;
}

/**
 * The id under which things are kept for the user; empty for nobody. A phone app that is at a loss is taken to mean whom
 * it named last.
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
  const uid = await QXAmbitUserTurboModule.getQXUid();
  if (uid) return uid;
  // It names nobody when nobody is signed in, but also while it is at a loss. The session that it keeps tells which.
  return (await keepsSession()) ? undefined : '';
}

/** Also when the phone app doesn't say. It refuses to hand out what it doesn't keep. */
async function keepsSession(): Promise<boolean> {
  if (!QXPluginStateSyncTurboModule) return true;
  try {
    const kept = QXPluginStateSyncTurboModule.loadFeatureCache(FeatureCacheType.LoginResponse);
    return isSignedIn((await withinLimit(kept, quick)) as LoginResponse | null);
  } catch (error) {
    return codeOfError(error) === NetworkErrorCode.Network_ERROR;
  }
}
