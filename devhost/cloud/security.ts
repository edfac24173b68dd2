import type { Account, AccountName } from './accounts';
import { type AccountEndpoint, text } from './CloudRequest';
import { newPassword, tryPassword } from './passwords';
import { Refusal } from './Refusal';
import { signed } from './signed';
import { checkCode, nameIn, spendCode } from './verificationCodes';

const checkPassword: AccountEndpoint = ({ fields }, user) =>
  tryPassword(user, fields.password, { wrong: 2033, locked: 9002 });

/** Checks a code. Only codes that were sent to the account's own phone number or e-mail address count. */
const checkOwnCode =
  (kind: AccountName): AccountEndpoint =>
  (request, user) => {
    if (user[kind] !== nameIn(request.fields, kind)) throw new Refusal(refusals[kind].gone, 'Not linked');
    checkCode(request, kind, 'idAuth');
  };

/** The checks that a user owns the account, by `authType`. */
const proofs: Record<string, AccountEndpoint> = {
  PASSWORD: checkPassword,
  MOBILE: checkOwnCode('phone'),
  EMAIL: checkOwnCode('email'),
};

/** An endpoint that needs a proof that the user owns the account. Each change needs a new proof. */
const forOwner = (change: AccountEndpoint) =>
  signed((request, user: Account) => {
    const prove = proofs[text(request.fields.authType)];
    if (!prove) throw new Refusal(1002, 'Unknown kind of proof');
    prove(request, user);
    change(request, user);
    for (const kind of ['phone', 'email'] as const) spendCode(request, kind, 'idAuth');
  });

const refusals = {
  phone: { linked: 2020, taken: 3023, gone: 2025, only: 2023 },
  email: { linked: 2021, taken: 3024, gone: 2026, only: 2022 },
};

const bind =
  (kind: AccountName): AccountEndpoint =>
  (request, user) => {
    const { linked, taken } = refusals[kind];
    if (user[kind]) throw new Refusal(linked, 'This account has one');
    checkCode(request, kind, 'bind');
    const name = nameIn(request.fields, kind);
    if (request.world.accounts.some(account => account[kind] === name)) {
      throw new Refusal(taken, "Somebody else's");
    }
    user[kind] = name;
    spendCode(request, kind, 'bind');
  };

/** Removes a phone number or e-mail address from an account, unless it is the last one. */
const unbind = (kind: AccountName, other: AccountName) =>
  forOwner((_, user) => {
    const { gone, only } = refusals[kind];
    if (!user[kind]) throw new Refusal(gone, 'Nothing is linked');
    if (!user[other]) throw new Refusal(only, 'The only way to sign in');
    delete user[kind];
  });

/** The endpoints that change how a user signs in. */
export const securityEndpoints: Record<string, AccountEndpoint> = {
  'POST /api/v4/user/account/email/bind': bind('email'),
  'POST /api/v4/user/account/mobile/bind': bind('phone'),
  'POST /api/v4/user/account/email/unbind': unbind('email', 'phone'),
  'POST /api/v4/user/account/mobile/unbind': unbind('phone', 'email'),
  'POST /api/v4/user/account/delete': forOwner(({ world }, user) => world.removeAccount(user)),
  'POST /api/v4/user/password/change': forOwner(({ fields }, user) => {
    if (fields.newPassword === user.password) throw new Refusal(2017, 'The same password');
    user.password = newPassword(fields.newPassword);
  }),
  'POST /api/v3/user/password/set': signed(({ fields }, user: Account) => {
    if (user.password) throw new Refusal(9001, 'There is a password already');
    user.password = newPassword(fields.password);
  }),
  'POST /api/v4/user/password/check': signed(checkPassword),

  'GET /api/v1/third/bindinglist': (_, { identities }) => Object.keys(identities),
  'POST /api/v1/third/bind'({ world, fields }, user) {
    const platform = text(fields.platform);
    const identity = text(fields.platforminfo);
    if (!identity || (platform === 'APPLE' && !fields.authcode)) {
      throw new Refusal(1001, 'The proof of that platform is missing');
    }
    if (user.identities[platform]) throw new Refusal(2028, 'Another account of that platform is linked');
    if (world.accounts.some(({ identities }) => identities[platform] === identity)) {
      throw new Refusal(2029, 'Linked to somebody else');
    }
    user.identities[platform] = identity;
  },
  'POST /api/v1/third/unbind'({ fields }, { identities, phone, email }) {
    const platform = text(fields.platform);
    const hasOther = phone || email || Object.keys(identities).some(name => name !== platform);
    if (!hasOther) throw new Refusal(1000, 'The only way to sign in');
    delete identities[platform];
  },
};
