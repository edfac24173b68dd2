import type { Account, AccountName } from './accounts';
import { agreements } from './agreements';
import { type AccountEndpoint, type Endpoints, forTokenIn, text } from './CloudRequest';
import { feedbackEndpoints } from './feedback';
import { homeServiceEndpoints } from './homeServices';
import { activityEndpoints } from './inbox';
import { newPassword, tryPassword } from './passwords';
import { Refusal } from './Refusal';
import { signed } from './signed';
import { publish, uploadsIn } from './Upload';
import { userRecord } from './userRecord';
import { checkCode, codeEndpoints, nameIn } from './verificationCodes';

const checkPassword: AccountEndpoint = ({ fields }, user) => tryPassword(user, fields.password, 2016);

/** A code proves something only where the account's own phone or mailbox got it. */
const checkOwnCode =
  (kind: AccountName, strangeCode: number): AccountEndpoint =>
  (request, user) => {
    if (user[kind] !== nameIn(request.fields, kind)) throw new Refusal(strangeCode, 'Not of this account');
    checkCode(request, kind, 'idAuth');
  };

/** How an owner proves to be one, by `authType`. */
const proofs: Record<string, AccountEndpoint> = {
  PASSWORD: checkPassword,
  MOBILE: checkOwnCode('phone', 2025),
  EMAIL: checkOwnCode('email', 2026),
};

/** Whoever changes the account's security proves to own it. */
const forOwner = (change: AccountEndpoint) =>
  signed((request, user: Account) => {
    const prove = proofs[text(request.fields.authType)];
    if (!prove) throw new Refusal(1002, 'Unknown kind of proof');
    prove(request, user);
    return change(request, user);
  });

const bind =
  (kind: AccountName, takenCode: number): AccountEndpoint =>
  (request, user) => {
    checkCode(request, kind, 'bind');
    const name = nameIn(request.fields, kind);
    if (request.world.accounts.some(account => account[kind] === name)) {
      throw new Refusal(takenCode, 'Bound already');
    }
    user[kind] = name;
  };

/** An account keeps at least one name to sign in with. */
const unbind = (kind: AccountName, other: AccountName, missingCode: number) =>
  forOwner((_, user) => {
    if (!user[other]) throw new Refusal(missingCode, 'The only way to sign in');
    delete user[kind];
  });

const endpoints: Record<string, AccountEndpoint> = {
  ...codeEndpoints,
  ...homeServiceEndpoints,
  ...feedbackEndpoints,
  ...activityEndpoints,
  'GET /api/v4/app/agreement/latest': agreements,
  'POST /api/v1/user/app/agreement/cancel': () => undefined,
  'GET /api/v1/userInfo': ({ files }, user) => userRecord(user, files),
  /** Only the phone app itself asks this. */
  'POST /api/v1/avatar'(request, user) {
    const [picture] = uploadsIn(request.fields.avatar);
    if (!picture) throw new Refusal(1001, 'No picture');
    user.avatar = publish(request, picture);
  },
  'POST /api/v4/user/account/email/bind': bind('email', 3024),
  'POST /api/v4/user/account/mobile/bind': bind('phone', 3023),
  'POST /api/v4/user/account/email/unbind': unbind('email', 'phone', 2022),
  'POST /api/v4/user/account/mobile/unbind': unbind('phone', 'email', 2023),
  'POST /api/v4/user/account/delete': forOwner(({ world }, user) => {
    world.accounts.splice(world.accounts.indexOf(user), 1);
  }),
  'POST /api/v4/user/password/change': forOwner(({ fields }, user) => {
    if (fields.newPassword === user.password) throw new Refusal(2017, 'The same password');
    user.password = newPassword(fields.newPassword);
  }),
  'POST /api/v3/user/password/set': signed(({ fields }, user: Account) => {
    if (user.password) throw new Refusal(9001, 'There is a password already');
    user.password = newPassword(fields.password);
  }),
  'POST /api/v4/user/password/check': signed(checkPassword),
  'POST /api/v1/changeNickname'({ fields }, user) {
    const nickname = text(fields.nickname).trim();
    if (!nickname) throw new Refusal(3012, 'No name');
    if (nickname.length > 20) throw new Refusal(3015, 'The name is too long');
    user.nickname = nickname;
  },
  'GET /api/v1/third/bindinglist': (_, { identities }) => Object.keys(identities),
  'POST /api/v1/third/bind'({ world, fields }, user) {
    const platform = text(fields.platform);
    const identity = text(fields.platforminfo);
    if (!identity) throw new Refusal(1001, 'The proof of that platform is missing');
    if (user.identities[platform]) throw new Refusal(2028, 'Another account of that platform is linked');
    if (world.accounts.some(({ identities }) => identities[platform] === identity)) {
      throw new Refusal(2029, 'Linked to somebody else');
    }
    user.identities[platform] = identity;
  },
  'POST /api/v1/third/unbind'({ fields }, user) {
    delete user.identities[text(fields.platform)];
  },
  'GET /api/v1/mall/at': ({ world }, user) => ({ token: world.issueToken('mall', user) }),
};

const forUser = forTokenIn('authorization', new Refusal(2010, 'Nobody is signed in'));

/** All of it is for whoever is signed in. */
export const userApi: Endpoints = Object.fromEntries(
  Object.entries(endpoints).map(([place, endpoint]) => [place, forUser(endpoint)]),
);
