/*
 * Answers the requests that sign users in, reset passwords and link third-party accounts, and
 * serves the country list and the agreements. The endpoints are put together from small functions:
 * one finds or creates the account, `signIn` checks the agreements and issues the session, and
 * `signed` wraps most of the results. Whoever identifies a user either throws a `Refusal` or
 * returns undefined, which `signIn` turns into refusal 2008.
 */
import { gzipSync } from 'node:zlib';
import {
  InbuiltCountryList,
  InbuiltCountryListVersion,
} from '../../packages/sdk/src/region/countries/InbuiltCountryList';
import type { Account, AccountName } from './accounts';
import { agreements, countryOfVersion } from './agreements';
import { type CloudRequest, type Endpoint, type Endpoints, text } from './CloudRequest';
import { newPassword, tryPassword } from './passwords';
import { provenIdentity } from './provenIdentity';
import { Refusal } from './Refusal';
import { signed } from './signed';
import { publish, uploadsIn } from './Upload';
import { checkCode, codeEndpoints, nameIn, type Purpose } from './verificationCodes';

/**
 * Searches only the data centre that was asked. An account known to `cn` and `test` is not found
 * elsewhere, so a code sign-in there creates a second one.
 */
const accountOf = ({ world, api, fields }: CloudRequest, kind: AccountName) =>
  world.accountsAt(api).find(account => account[kind] === nameIn(fields, kind));

/** An endpoint that signs in the account found by `identify`. Refuses users who haven't accepted the agreements. */
const signIn =
  (identify: (request: CloudRequest) => Account | undefined): Endpoint =>
  request => {
    const { userAgreementVersion, privacyPolicyVersion } = request.fields;
    // Comes before `identify`, so that without an agreement no password is tried and no account is
    // created.
    if (!userAgreementVersion || !privacyPolicyVersion) throw new Refusal(3009, 'No agreement');
    const account = identify(request);
    if (!account) throw new Refusal(2008, 'Unknown user');
    account.lastCountry = countryOfVersion(text(userAgreementVersion));
    // Also resets the wrong tries and the lock, however the account was identified.
    return request.world.signIn(account, request.files);
  };

const byPassword = (kind: AccountName) =>
  signed(
    signIn(request => {
      const account = accountOf(request, kind);
      if (!account) return undefined;
      tryPassword(account, request.fields.password, { wrong: 2012, locked: 3040 });
      // Follows the password check, so a wrong password is reported as such even on a new device.
      // A sign-in by code clears the setting for the whole world.
      if (request.world.settings.newDevice) throw new Refusal(2031, 'Unknown device');
      return account;
    }),
  );

/** The account of a phone number or e-mail address that was verified with a code. Creates it if there is none. */
function verifiedAccount(request: CloudRequest, kind: AccountName, ...purposes: Purpose[]): Account {
  const { world, api, fields } = request;
  checkCode(request, kind, ...purposes);
  // Read before an account is looked up or created, so that a password refused here leaves no new
  // account behind.
  const password = fields.password ? newPassword(fields.password) : undefined;
  const account =
    accountOf(request, kind) ??
    world.addAccount({
      [kind]: nameIn(fields, kind),
      country: text(fields.country) || undefined,
      dataCentres: [api],
    });
  // Only fills a gap: a password that exists is kept, and `resetPassword` is the way to replace
  // it.
  account.password ??= password;
  if (account.mustSetPassword && !account.password) throw new Refusal(3039, 'No password yet');
  return account;
}

const byCode = (kind: AccountName) =>
  signed(
    signIn(request => {
      // A user who links a third-party account may find that the address has an account already. The same code then
      // signs in to that one.
      const account = verifiedAccount(request, kind, 'login', 'auth', 'connect');
      request.world.settings.newDevice = false;
      return account;
    }),
  );

const resetPassword = (kind: AccountName) =>
  signed(
    signIn(request => {
      checkCode(request, kind, 'forget');
      const account = accountOf(request, kind);
      // Unlike `verifiedAccount`, this creates nothing: an unknown address stays undefined and is
      // refused by `signIn`.
      if (account) account.password = newPassword(request.fields.password);
      return account;
    }),
  );

function byPlatform(request: CloudRequest): Account | undefined {
  const { platform, identity } = provenIdentity(request);
  return request.world.accountsAt(request.api).find(({ identities }) => identities[platform] === identity);
}

/** Links a third-party account to the account that `find` returns. */
const connect = (find: (request: CloudRequest, identity: string) => Account) =>
  signed(
    signIn(request => {
      // The identity is established first, because `find` may create an account.
      const { platform, identity } = provenIdentity(request, 'platformInfo');
      const account = find(request, identity);
      // An account holds one identity per platform, and linking the same one again is refused too.
      if (account.identities[platform]) throw new Refusal(2028, 'Another account of that platform is linked');
      account.identities[platform] = identity;
      return account;
    }),
  );

const connectVerified = (kind: AccountName) => connect(request => verifiedAccount(request, kind, 'connect'));

/** Also works without an address and a code. The platform then confirms the address that belongs to its token. */
const connectVouched = connect((request, identity) => {
  const { world, api, fields } = request;
  if (text(fields.email)) return verifiedAccount(request, 'email', 'connect');
  const email = `${identity.split('-').pop()}@example.com`;
  const known = world.accountsAt(api).find(account => account.email === email);
  // Links to the existing account, so that this data centre doesn't get two with the same address.
  if (known) return known;
  const [picture] = uploadsIn(fields.avatar);
  // An uploaded picture takes precedence over an address sent as text, and an empty text counts as
  // no picture.
  const avatar = picture ? publish(request, picture) : text(fields.avatar) || undefined;
  return world.addAccount({ email, avatar, nickname: text(fields.nickname), dataCentres: [api] });
});

export const accountApi: Endpoints = {
  ...codeEndpoints,
  'GET /api/v1/country/version': () => InbuiltCountryListVersion,
  'GET /api/v1/country/list': () => ({
    d: gzipSync(JSON.stringify(InbuiltCountryList)).toString('base64'),
  }),
  'GET /api/v4/app/agreement/latest': agreements,
  'POST /api/v5/auth/mobile/login/pwd': byPassword('phone'),
  'POST /api/v5/auth/email/login/pwd': byPassword('email'),
  'POST /api/v5/auth/mobile/login/code': byCode('phone'),
  'POST /api/v5/auth/email/login/code': byCode('email'),
  'POST /api/v5/user/password/mobile/reset': resetPassword('phone'),
  'POST /api/v5/user/password/email/reset': resetPassword('email'),
  'POST /api/v3/third/ctid/pre': signed(() => ({ bizSeq: 'ctid-step' })),
  'POST /api/v3/third/{platform}/login': signIn(byPlatform),
  'POST /api/v5/third/mobile/connect': connectVerified('phone'),
  'POST /api/v5/third/email/connect': connectVerified('email'),
  'POST /api/v5/third/platformInfo/connect': connectVouched,
  'POST /api/v4/auth/onekey/login': signIn(({ world, api, fields }) => {
    if (fields.token !== 'carrier-token') throw new Refusal(2010, 'Unknown carrier token');
    // The number belongs to a seeded account that only `cn` and `test` know, so other data centres
    // answer with 2008.
    return world.accountsAt(api).find(({ phone }) => phone === '86 13800138000');
  }),
};
