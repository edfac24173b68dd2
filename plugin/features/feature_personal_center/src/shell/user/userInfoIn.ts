import type { UserProfile } from '@norvane/sdk/src/profile/ProfileRepository';
import type { UserInfo } from './useInfoStore';

/** The user in a profile. Undefined when the profile has no account id, or nothing else: then it couldn't be read. */
export function userInfoIn({ qxuid, ...told }: UserProfile): UserInfo | undefined {
  if (!qxuid || Object.keys(told).length === 0) return undefined;
  const { hasPassword } = told;
  return {
    qxuid,
    email: textIn(told.email),
    mobile: textIn(told.mobile),
    countrycode: textIn(told.countrycode),
    country: textIn(told.country),
    nickname: textIn(told.nickname),
    avatarurl: textIn(told.avatarurl),
    hasPassword: hasPassword === undefined ? undefined : Boolean(hasPassword),
  };
}

/** Phone apps send some of these as numbers, and a blank for what isn't known. */
const textIn = (value: unknown): string | undefined => String(value ?? '').trim() || undefined;
