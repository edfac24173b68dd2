import { agreements } from './agreements';
import { type CloudRequest, type Endpoint, type Endpoints, signed, text } from './CloudRequest';
import { checkCode, codeEndpoints, phoneOf } from './verificationCodes';
import { type Account, Refusal, randomText } from './World';

export function userOf({ world, headers }: CloudRequest): Account {
  const user = world.tokens.get(headers.authorization ?? '');
  if (!user) throw new Refusal(2010, 'Nobody is signed in');
  return user;
}

const forUser =
  (endpoint: (user: Account, request: CloudRequest) => unknown): Endpoint =>
  request =>
    endpoint(userOf(request), request);

/** Whoever changes the account's security proves to own it. */
const forOwner = (change: (user: Account, request: CloudRequest) => unknown) =>
  signed(
    forUser((user, request) => {
      const { authType, password, email } = request.fields;
      if (authType === 'PASSWORD' && user.password !== password) throw new Refusal(2016, 'Wrong password');
      if (authType === 'MOBILE') checkCode(request, phoneOf(request.fields));
      if (authType === 'EMAIL') checkCode(request, text(email));
      return change(user, request);
    }),
  );

function bind(user: Account, request: CloudRequest, kind: 'phone' | 'email'): void {
  const name = kind === 'phone' ? phoneOf(request.fields) : text(request.fields.email);
  checkCode(request, name);
  if (request.world.accounts.some(account => account[kind] === name)) {
    throw kind === 'phone' ? new Refusal(3023, 'Bound already') : new Refusal(3024, 'Bound already');
  }
  user[kind] = name;
}

/** An account keeps at least one name to sign in with. */
const unbind = (kind: 'phone' | 'email', other: 'phone' | 'email', code: number) =>
  forOwner(user => {
    if (!user[other]) throw new Refusal(code, 'The only way to sign in');
    delete user[kind];
  });

export const userApi: Endpoints = {
  ...codeEndpoints,
  'GET /api/v4/app/agreement/latest': agreements,
  'POST /api/v1/user/app/agreement/cancel': forUser(() => undefined),
  'GET /api/v1/userInfo': forUser(({ uid, nickname, email, phone, country = 'US', password }) => {
    const [countrycode, mobile] = phone?.split(' ') ?? [];
    return { uid, nickname, email, mobile, countrycode, country, hasPassword: Boolean(password) };
  }),
  'POST /api/v4/user/account/email/bind': forUser((user, request) => bind(user, request, 'email')),
  'POST /api/v4/user/account/mobile/bind': forUser((user, request) => bind(user, request, 'phone')),
  'POST /api/v4/user/account/email/unbind': unbind('email', 'phone', 2022),
  'POST /api/v4/user/account/mobile/unbind': unbind('phone', 'email', 2023),
  'POST /api/v4/user/account/delete': forOwner((user, { world }) => {
    world.accounts.splice(world.accounts.indexOf(user), 1);
  }),
  'POST /api/v4/user/password/change': forOwner((user, { fields }) => {
    if (fields.newPassword === user.password) throw new Refusal(2017, 'The same password');
    user.password = text(fields.newPassword);
  }),
  'POST /api/v3/user/password/set': signed(
    forUser((user, { fields }) => {
      user.password = text(fields.password);
    }),
  ),
  'POST /api/v4/user/password/check': signed(
    forUser((user, { fields }) => {
      if (user.password !== fields.password) throw new Refusal(2016, 'Wrong password');
    }),
  ),
  'POST /api/v1/changeNickname': forUser((user, { fields }) => {
    if (!text(fields.nickname)) throw new Refusal(3012, 'No name');
    user.nickname = text(fields.nickname);
  }),
  'GET /api/v1/third/bindinglist': forUser(({ identities }) => Object.keys(identities)),
  'POST /api/v1/third/bind': forUser((user, { world, fields }) => {
    const platform = text(fields.platform);
    const identity = text(fields.platforminfo);
    if (user.identities[platform]) throw new Refusal(2028, 'Another account of that platform is linked');
    if (world.accounts.some(({ identities }) => identities[platform] === identity)) {
      throw new Refusal(2029, 'Linked to somebody else');
    }
    user.identities[platform] = identity;
  }),
  'POST /api/v1/third/unbind': forUser((user, { fields }) => {
    delete user.identities[text(fields.platform)];
  }),
  'GET /api/v1/mall/at': forUser((user, { world }) => {
    const token = `mall-${randomText(16)}`;
    world.tokens.set(token, user);
    return { token };
  }),
};
