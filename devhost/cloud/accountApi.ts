import { gzipSync } from 'node:zlib';
import {
  InbuiltCountryList,
  InbuiltCountryListVersion,
} from '../../packages/sdk/src/region/countries/InbuiltCountryList';
import type { Account, AccountName } from './accounts';
import { agreements, countryOfVersion } from './agreements';
import { type CloudRequest, type Endpoint, type Endpoints, text } from './CloudRequest';
import { Refusal } from './Refusal';
import { signed } from './signed';
import { checkCode, codeEndpoints, nameIn } from './verificationCodes';

const accountOf = ({ world, api, fields }: CloudRequest, kind: AccountName) =>
  world.accountsAt(api).find(account => account[kind] === nameIn(fields, kind));

/** Signs in whom the request names and proves to be. Nobody gets in without having agreed to something. */
const signIn =
  (identify: (request: CloudRequest) => Account | undefined): Endpoint =>
  request => {
    const { userAgreementVersion, privacyPolicyVersion } = request.fields;
    if (!userAgreementVersion || !privacyPolicyVersion) throw new Refusal(3009, 'No agreement');
    const account = identify(request);
    if (!account) throw new Refusal(2008, 'Unknown user');
    account.lastCountry = countryOfVersion(text(userAgreementVersion));
    return request.world.signIn(account);
  };

const mostWrongPasswords = 5;

const byPassword = (kind: AccountName) =>
  signed(
    signIn(request => {
      const account = accountOf(request, kind);
      if (!account) return undefined;
      if (account.wrongPasswords >= mostWrongPasswords) throw new Refusal(3040, 'Locked');
      if (account.password !== request.fields.password) {
        account.wrongPasswords += 1;
        throw new Refusal(2012, 'Wrong password');
      }
      if (request.world.settings.newDevice) throw new Refusal(2031, 'Unknown device');
      return account;
    }),
  );

/** The account of a verified number or address, made if there is none. */
function verifiedAccount(request: CloudRequest, kind: AccountName): Account {
  const { world, api, fields } = request;
  checkCode(request, kind);
  const account =
    accountOf(request, kind) ??
    world.addAccount({
      [kind]: nameIn(fields, kind),
      country: text(fields.country) || undefined,
      dataCentres: [api],
    });
  account.password ??= text(fields.password) || undefined;
  if (account.mustSetPassword && !account.password) throw new Refusal(3039, 'No password yet');
  return account;
}

const byCode = (kind: AccountName) =>
  signed(
    signIn(request => {
      const account = verifiedAccount(request, kind);
      request.world.settings.newDevice = false;
      return account;
    }),
  );

const resetPassword = (kind: AccountName) =>
  signed(
    signIn(request => {
      checkCode(request, kind);
      const account = accountOf(request, kind);
      if (account) account.password = text(request.fields.password);
      return account;
    }),
  );

/** In which field each third-party platform's proof comes, by the platform's name in the address. */
const platformProofs: Record<string, string> = {
  wechat: 'authCode',
  harmony: 'authCode',
  apple: 'jwt',
  ctid: 'idCardAuthData',
  FACEBOOK: 'platformInfo',
  GOOGLE: 'platformInfo',
};

function byPlatform({ world, api, fields }: CloudRequest): Account | undefined {
  const platform = text(fields.platform);
  const proof = fields[platformProofs[platform] ?? ''];
  if (!proof) throw new Refusal(1001, 'No proof of that platform');
  return world.accountsAt(api).find(({ identities }) => identities[platform.toUpperCase()] === proof);
}

function link({ fields }: CloudRequest, account: Account): Account {
  const platform = text(fields.platform);
  if (account.identities[platform]) throw new Refusal(2028, 'Another account of that platform is linked');
  account.identities[platform] = text(fields.platformInfo);
  return account;
}

const connect = (kind: AccountName) =>
  signed(signIn(request => link(request, verifiedAccount(request, kind))));

/** Without an address and a code, the platform vouches for the address behind its token. */
function connectWithProfile(request: CloudRequest): Account {
  const { world, api, fields } = request;
  if (text(fields.email)) return link(request, verifiedAccount(request, 'email'));
  const email = `${text(fields.platformInfo).split('-').pop()}@example.com`;
  const known = world.accountsAt(api).find(account => account.email === email);
  const { nickname } = fields;
  return link(request, known ?? world.addAccount({ email, nickname: text(nickname), dataCentres: [api] }));
}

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
  'POST /api/v5/third/mobile/connect': connect('phone'),
  'POST /api/v5/third/email/connect': connect('email'),
  'POST /api/v5/third/platformInfo/connect': signed(signIn(connectWithProfile)),
  'POST /api/v4/auth/onekey/login': signIn(({ world, api, fields }) => {
    if (fields.token !== 'carrier-token') throw new Refusal(2010, 'Unknown carrier token');
    return world.accountsAt(api).find(({ phone }) => phone === '86 13800138000');
  }),
};
