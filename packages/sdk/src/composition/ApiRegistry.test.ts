import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

type Apis = typeof import('./ApiRegistry').ApiRegistry['full'];

/** Most operations take the sign key and its seed first. Those with nothing but a password take them last. */
const operations: [path: string, call: (apis: Apis) => Promise<unknown>, fields: object][] = [
  [
    '/api/v3/auth/mobile/login',
    ({ qxAccountApi }) => qxAccountApi.loginByPhone('K', 'S', '86', '13800138000', 'P', 3),
    { countryCode: '86', mobile: '13800138000', password: 'P', twoStep: 'true', version: '3' },
  ],
  [
    '/api/v3/auth/email/register',
    ({ qxAccountApi }) =>
      qxAccountApi.registerByEmail('K', 'S', '49', 'DE', 'a@b.de', 'P', '123456', 3, true),
    {
      countryCode: '49',
      country: 'DE',
      email: 'a@b.de',
      password: 'P',
      emailCode: '123456',
      version: '3',
      receiveEmailNotification: 'true',
    },
  ],
  [
    '/api/v3/user/password/change',
    ({ qxUserAuthApi }) => qxUserAuthApi.changePassword('old', 'new', 'K', 'S'),
    { old: 'old', new: 'new' },
  ],
  [
    '/api/v3/user/account/email/unbind',
    ({ qxUserAuthApi }) => qxUserAuthApi.unBindEmail('P', 'K', 'S'),
    { password: 'P', agreed: 'true' },
  ],
  ['/api/v4/key/captcha', ({ qxAuthApi }) => qxAuthApi.captcha('K', 'S', 'WEB'), { platform: 'WEB' }],
];

test('sign key and seed travel as headers, all else under its name', async () => {
  const phone = await openPhone({ signedIn: '1' });
  const { ApiRegistry } = await phone.load<typeof import('./ApiRegistry')>(
    '/packages/sdk/src/composition/ApiRegistry.ts',
  );
  for (const [path, call, fields] of operations) {
    await call(ApiRegistry.full);
    const [request] = await phone.cloud.requests(path);
    expect.soft(request?.fields, path).toEqual(fields);
    expect.soft(request?.headers, path).toMatchObject({ 'x-tovra-k': 'K', 'x-tovra-ks': 'S' });
  }
});
