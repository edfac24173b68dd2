/*
 * Turns a stored account into the record its user receives: it splits the phone, fills in missing
 * values, and reports only whether there is a password.
 */
import { countries } from '../../packages/sdk/src/region/countries/countries';
import type { Account } from './accounts';

/** The account's data as its user gets them, also when signing in. */
export function userRecord(account: Account, files: string) {
  const { uid, nickname, email, phone, password, country = account.lastCountry ?? 'US' } = account;
  // "49 1701234567" gives 49 and 1701234567; without a phone, both stay undefined.
  const [dialCode, mobile] = phone?.split(' ') ?? [];
  return {
    uid,
    qxuid: String(uid),
    nickname,
    email,
    mobile,
    country,
    countrycode: dialCode ?? countries.find(({ abbr }) => abbr === country)?.code,
    hasPassword: Boolean(password),
    avatarurl: account.avatar ?? `${files}/avatar.png`,
  };
}
