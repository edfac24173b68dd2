import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import type { AccountRemoteSource } from './AccountRemoteSource';
import { VerifyCodePlatform } from './VerifyCodePlatform';

const { WECHAT, GOOGLE } = VerifyCodePlatform;
const versions = ['uav', 'ppv'] as const;
const accepted = { userAgreementVersion: 'uav', privacyPolicyVersion: 'ppv' };
const bound = { platform: WECHAT, platformInfo: 'info', country: 'DE', countryCode: '49', code: '123456' };
const signedBinding = ['K', 'S', WECHAT, 'info', 'DE', '49'] as const;
const proof = { authCode: 'auth', bizSeq: 'seq', password: 'P' };

/** Each operation takes many texts in a row. A swapped pair compiles, and only shows in the request. */
const operations: [path: string, send: (remote: AccountRemoteSource) => Promise<unknown>, fields: object][] =
  [
    [
      '/api/v5/auth/mobile/login/code',
      remote => remote.loginByPhoneCode('K', 'S', 'DE', '49', '1701', '123456', 'P', ...versions),
      { country: 'DE', countryCode: '49', mobile: '1701', code: '123456', password: 'P', ...accepted },
    ],
    [
      '/api/v5/user/password/mobile/reset',
      remote => remote.resetPasswordByPhone('K', 'S', '49', '1701', 'P', '123456', ...versions),
      { countryCode: '49', mobile: '1701', password: 'P', code: '123456', ...accepted },
    ],
    [
      '/api/v5/third/mobile/connect',
      remote =>
        remote.loginByPlatformBindPhone(...signedBinding, '1701', '123456', ...versions, 'auth', 'seq', 'P'),
      { ...bound, mobile: '1701', ...proof, ...accepted },
    ],
    [
      '/api/v5/third/email/connect',
      remote =>
        remote.loginByPlatformCNBindEmail(
          ...signedBinding,
          'a@b.de',
          '123456',
          ...versions,
          'auth',
          'seq',
          'P',
        ),
      { ...bound, email: 'a@b.de', ...proof, ...accepted },
    ],
    [
      '/api/v5/third/platformInfo/connect',
      remote =>
        remote.loginByPlatformBindEmail(...signedBinding, 'a@b.de', '123456', ...versions, 'Alex', '', 'P'),
      { ...bound, email: 'a@b.de', nickname: 'Alex', avatar: '', password: 'P', ...accepted },
    ],
    [
      '/api/v3/third/GOOGLE/login',
      remote => remote.loginByPlatformFG('token', GOOGLE, ...versions),
      { platformInfo: 'token', ...accepted },
    ],
  ];

test('each argument arrives under its name, at the data centre that was asked for', async () => {
  const phone = await openPhone();
  const { container } = await phone.load<typeof import('../composition/container')>(
    '/packages/sdk/src/composition/container.ts',
  );
  const address = await container.get('RegionRepository').getDataCenterUrl('DE');
  for (const [path, send, fields] of operations) {
    // The cloud refuses most of these, since the accounts don't exist. What was sent is all that counts here.
    await send(container.get('AccountRemoteSource').at(address)).catch(() => {});
    const [request] = await phone.cloud.requests(path);
    expect.soft({ api: request?.api, fields: request?.fields }, path).toEqual({ api: 'eu', fields });
  }
});
