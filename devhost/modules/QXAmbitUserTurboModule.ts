/*
 * Tells plug-ins who is signed in, with user info that is fetched afresh or kept, as the argument
 * asks.
 */
import type { QXAmbitUserTurboModuleSpec } from '../../packages/sdk/src/host/QXAmbitUserTurboModule';
import { type Implementation, takes } from '../hostModule';
import { currentSession } from '../session';
import { freshUserInfo, keptUserInfo } from '../userInfo';

export const QXAmbitUserTurboModule: Implementation<QXAmbitUserTurboModuleSpec> = {
  // `??` acts before `String`, which would otherwise return the text "undefined".
  getQXUid: () => String(currentSession()?.uid ?? ''),
  getUserInfo: takes(1, fromCloud => (fromCloud ? freshUserInfo() : keptUserInfo())),
};
