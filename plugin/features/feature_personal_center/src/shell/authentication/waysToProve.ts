import { UserAuthType } from '@norvane/sdk/src/account/UserAuthType';
import type { UserInfo } from '../user/useInfoStore';

/** How a user can prove to own the account, in the order in which that is offered. */
export function waysToProve({ hasPassword, mobile, email }: UserInfo): UserAuthType[] {
  const ways = {
    [UserAuthType.PASSWORD]: hasPassword,
    [UserAuthType.MOBILE]: mobile,
    [UserAuthType.EMAIL]: email,
  };
  return Object.values(UserAuthType).filter(way => ways[way]);
}

/** Whether a profile is complete enough for `waysToProve`. If not, read it anew: the user may have more ways. */
export const tellsWaysToProve = (user: UserInfo): boolean =>
  user.hasPassword !== undefined && waysToProve(user).length > 0;
