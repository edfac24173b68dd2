import { gzipSync } from 'node:zlib';
import {
  InbuiltCountryList,
  InbuiltCountryListVersion,
} from '../../packages/sdk/src/region/countries/InbuiltCountryList';
import { agreements } from './agreements';
import { type CloudRequest, type Endpoint, type Endpoints, signed, text } from './CloudRequest';
import { checkCode, codeEndpoints, phoneOf } from './verificationCodes';
import { type Account, Refusal } from './World';

type Kind = 'phone' | 'email';

const nameOf = (kind: Kind, fields: CloudRequest['fields']) =>
  kind === 'phone' ? phoneOf(fields) : text(fields.email);

const accountOf = ({ world, fields }: CloudRequest, kind: Kind) =>
  world.accounts.find(account => account[kind] === nameOf(kind, fields));

/** Nobody signs in without having agreed to something. */
const agreed =
  (endpoint: Endpoint): Endpoint =>
  request => {
    const { userAgreementVersion, privacyPolicyVersion } = request.fields;
    if (!userAgreementVersion || !privacyPolicyVersion) throw new Refusal(3009, 'No agreement');
    return endpoint(request);
  };

const mostWrongPasswords = 5;

const byPassword = (kind: Kind) =>
  signed(
    agreed(request => {
      const account = accountOf(request, kind);
      if (!account) throw new Refusal(2008, 'Unknown user');
      if (account.wrongPasswords >= mostWrongPasswords) throw new Refusal(3040, 'Locked');
      if (account.password !== request.fields.password) {
        account.wrongPasswords += 1;
        throw new Refusal(2012, 'Wrong password');
      }
      if (request.world.settings.newDevice) throw new Refusal(2031, 'Unknown device');
      return request.world.signIn(account);
    }),
  );

/** Signs in the account of a verified number or address, making it if there is none. */
function verifiedAccount(request: CloudRequest, kind: Kind): Account {
  const { world, fields } = request;
  const name = nameOf(kind, fields);
  checkCode(request, name);
  const known = accountOf(request, kind);
  const password = text(fields.password) || undefined;
  if (!known) return world.addAccount({ [kind]: name, password, country: text(fields.country) || undefined });
  if (!known.password && !password && world.accounts.indexOf(known) < 5)
    throw new Refusal(3039, 'No password yet');
  known.password ??= password;
  return known;
}

const byCode = (kind: Kind) =>
  signed(
    agreed(request => {
      const account = verifiedAccount(request, kind);
      request.world.settings.newDevice = false;
      return request.world.signIn(account);
    }),
  );

const resetPassword = (kind: Kind) =>
  signed(
    agreed(request => {
      const account = accountOf(request, kind);
      if (!account) throw new Refusal(2008, 'Unknown user');
      checkCode(request, nameOf(kind, request.fields));
      account.password = text(request.fields.password);
      return request.world.signIn(account);
    }),
  );

const byPlatform = (platform: string, proof: string) =>
  agreed(({ world, fields }) => {
    const account = world.accounts.find(({ identities }) => identities[platform] === text(fields[proof]));
    if (!account) throw new Refusal(2008, 'Unknown third-party account');
    return world.signIn(account);
  });

function bind(request: CloudRequest, account: Account) {
  const platform = text(request.fields.platform);
  if (account.identities[platform]) throw new Refusal(2028, 'Another account of that platform is linked');
  account.identities[platform] = text(request.fields.platformInfo);
  return request.world.signIn(account);
}

const connect = (kind: Kind) => signed(agreed(request => bind(request, verifiedAccount(request, kind))));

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
  'POST /api/v3/third/wechat/login': byPlatform('WECHAT', 'authCode'),
  'POST /api/v3/third/harmony/login': byPlatform('HARMONY', 'authCode'),
  'POST /api/v3/third/apple/login': byPlatform('APPLE', 'jwt'),
  'POST /api/v3/third/ctid/pre': signed(() => ({ bizSeq: 'ctid-step' })),
  'POST /api/v3/third/ctid/login': byPlatform('CTID', 'idCardAuthData'),
  'POST /api/v3/third/FACEBOOK/login': byPlatform('FACEBOOK', 'platformInfo'),
  'POST /api/v3/third/GOOGLE/login': byPlatform('GOOGLE', 'platformInfo'),
  'POST /api/v5/third/mobile/connect': connect('phone'),
  'POST /api/v5/third/email/connect': connect('email'),
  'POST /api/v5/third/platformInfo/connect': signed(
    agreed(request => {
      if (text(request.fields.email)) return bind(request, verifiedAccount(request, 'email'));
      // The platform vouches for the address behind its token.
      const email = `${text(request.fields.platformInfo).split('-').pop()}@example.com`;
      const known = request.world.accounts.find(account => account.email === email);
      return bind(
        request,
        known ?? request.world.addAccount({ email, nickname: text(request.fields.nickname) }),
      );
    }),
  ),
  'POST /api/v4/auth/onekey/login': agreed(({ world, fields }) => {
    if (fields.token !== 'carrier-token') throw new Refusal(2010, 'Unknown carrier token');
    const account = world.accounts.find(({ phone }) => phone === '86 13800138000');
    if (!account) throw new Refusal(2008, 'Unknown user');
    return world.signIn(account);
  }),
};
