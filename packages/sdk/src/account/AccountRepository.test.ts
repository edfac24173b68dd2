import { openPhone, type Phone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import type { CaptchaResult } from '../captcha/CaptchaResult';
import { quick } from '../limits/limits';
import { hurry } from '../testing/hurry';
import { VerifyCodePlatform } from './VerifyCodePlatform';
import { VerifyCodeRequestType } from './VerifyCodeRequestType';

async function accountOn(phone: Phone, country = 'DE') {
  const { container } = await phone.load<typeof import('../composition/container')>(
    '/packages/sdk/src/composition/container.ts',
  );
  const account = container.get('AccountRepository');
  account.changeDataCenter(await container.get('RegionRepository').getDataCenterUrl(country));
  await container.get('AgreementRepository').changeCountry(country);
  return account;
}

async function open(options?: PhoneOptions, country?: string) {
  const phone = await openPhone(options);
  return { phone, account: await accountOn(phone, country) };
}

const handedOver = ({ host }: Phone) =>
  host.calls
    .filter(({ method }) => method === 'loginSuccess')
    .map(({ args: [response, address] }) => [
      JSON.parse(String(response)).uid,
      String(address).split('/').pop(),
    ]);

/** Solves the captcha that stands before a code. */
async function sendCode(
  account: Awaited<ReturnType<typeof accountOn>>,
  send: (proof: CaptchaResult) => Promise<unknown>,
) {
  const { res } = await account.getCaptchaKey('WEB');
  await send({
    type: res.type,
    recaptcha: { token: `passed-${res.content}`, platform: 'WEB' },
    intelligentCaptcha: null,
  });
}

test.each(['android', 'ios', 'harmony'] as const)(
  'a password signs in on %s, at one data centre',
  async system => {
    const { phone, account } = await open({ system });
    await account.loginByEmailPwd('DE', 'user@example.com', 'Passw0rd1');

    const path = '/api/v5/auth/email/login/pwd';
    expect(await phone.cloud.requests(path)).toMatchObject([
      {
        api: 'eu',
        fields: { email: 'user@example.com', password: 'Passw0rd1', userAgreementVersion: 'DE-1' },
      },
    ]);
    expect(handedOver(phone)).toEqual([[1000, 'eu']]);
    expect(await account.getLastLoginInfo()).toEqual({
      userName: 'user@example.com',
      loginType: 'email',
      verifyType: 'pwd',
      countryAbbr: 'DE',
    });
  },
);

test('what is begun for a country stays with its data centre, whatever is chosen meanwhile', async () => {
  const { phone, account } = await open();
  const signingIn = account.loginByEmailPwd('DE', 'user@example.com', 'Passw0rd1');
  const { FORGET_PASSWORD } = VerifyCodeRequestType;
  const email = 'user@example.com';
  account.changeDataCenter(`${location.origin}/cloud/nowhere/us`);
  await signingIn;
  const { res } = await account.getCaptchaKey('WEB', 'DE');
  const recaptcha = { token: `passed-${res.content}`, platform: 'WEB' };
  const captcha = { type: res.type, recaptcha, intelligentCaptcha: null };
  const platform = VerifyCodePlatform.No;
  await account.emailVerifyCode(FORGET_PASSWORD, email, platform, captcha, 'DE');
  await account.validateEmailVerifyCode(email, FORGET_PASSWORD, '123456', 'DE');
  await account.resetPasswordByEmail('DE', email, 'An0therPass', '123456');
  expect(new Set((await phone.cloud.requests()).map(({ api }) => api))).toEqual(new Set(['eu']));
  const session = [1000, 'eu'];
  expect(handedOver(phone)).toEqual([session, session]);
});

test('a sign-in that was given up leaves nothing on the phone', async () => {
  const { phone, account } = await open();
  const signIn = account.whileWanted(() => false).loginByEmailPwd('DE', 'user@example.com', 'Passw0rd1');
  await expect(signIn).rejects.toThrow();
  expect(handedOver(phone)).toEqual([]);
  expect(await account.getLastLoginInfo()).toBeNull();
});

test.each([null, {}, { uid: null }, { uid: 0, token: 'token' }])(
  'a sign-in that the cloud answers with %j is none',
  async data => {
    const { phone, account } = await open({}, 'CN');
    const paths = {
      '/api/v5/auth/email/login/pwd': () => account.loginByEmailPwd('CN', 'a@example.com', 'Passw0rd1'),
      '/api/v5/auth/mobile/login/code': () => account.loginByPhoneCode('CN', '86', '1', '123456'),
      '/api/v5/user/password/email/reset': () =>
        account.resetPasswordByEmail('CN', 'a@example.com', 'Passw0rd1', '123456'),
      '/api/v3/third/wechat/login': () => account.loginByPlatformWechat('code', 'CN'),
      '/api/v4/auth/onekey/login': () => account.loginByOneKey('token'),
    };
    for (const [path, signIn] of Object.entries(paths)) {
      await phone.cloud.answer({ path, answer: { code: 200, data } });
      await expect(signIn()).rejects.toMatchObject({ type: 2, code: 9000 });
    }
    expect(handedOver(phone)).toEqual([]);
    expect(await account.getLastLoginInfo()).toBeNull();
  },
);

test.each([
  ['refuses', () => Promise.reject(new Error('full'))],
  ['stays silent', () => new Promise(() => {})],
])('a phone whose store %s signs in all the same', async (_, setString) => {
  const phone = await openPhone();
  phone.host.answer('EncryptedKvNative', 'setString', setString);
  hurry(phone.window, quick);
  const account = await accountOn(phone);
  await account.loginByEmailPwd('DE', 'user@example.com', 'Passw0rd1');
  expect(handedOver(phone)).toEqual([[1000, 'eu']]);
});

test('agreements that came without their versions are asked for again', async () => {
  const phone = await openPhone();
  const path = '/api/v4/app/agreement/latest';
  await phone.cloud.answer({ path, answer: { code: 200, data: {} } });
  await expect(accountOn(phone)).rejects.toMatchObject({ code: 9000 });
  const account = await accountOn(phone);
  await account.loginByEmailPwd('DE', 'user@example.com', 'Passw0rd1');
  expect(await phone.cloud.requests(path)).toHaveLength(2);
});

test.each([3006, 3009])('agreements that the cloud refuses with %i are not sent again', async code => {
  const phone = await openPhone();
  const old = { version: 'DE-0', langUrl: {} };
  const data = { userAgreement: old, privacyProtocol: old };
  await phone.cloud.answer({ path: '/api/v4/app/agreement/latest', answer: { code: 200, data } });
  const account = await accountOn(phone);
  const path = '/api/v5/auth/email/login/pwd';
  await phone.cloud.answer({ path, answer: { code } });
  const signIn = () => account.loginByEmailPwd('DE', 'user@example.com', 'Passw0rd1');
  await expect(signIn()).rejects.toMatchObject({ code });
  await signIn();
  const sent = (await phone.cloud.requests(path)).map(({ fields }) => fields.userAgreementVersion);
  expect(sent).toEqual(['DE-0', 'DE-1']);
});

test('codes are sent behind a captcha, checked without being used up, and sign in', async () => {
  const { phone, account } = await open();
  const { LOGIN, FORGET_PASSWORD } = VerifyCodeRequestType;
  const email = 'new@example.com';
  const byCode = ['DE', '49', email, '123456'] as const;
  await expect(account.loginByEmailCode(...byCode)).rejects.toMatchObject({ code: 2018 });

  const sendEmail = (type: VerifyCodeRequestType) =>
    sendCode(account, captcha => account.emailVerifyCode(type, email, VerifyCodePlatform.No, captcha));
  await sendEmail(LOGIN);
  await account.loginByEmailCode(...byCode);
  await sendEmail(FORGET_PASSWORD);
  await account.validateEmailVerifyCode(email, FORGET_PASSWORD, '123456');
  await account.resetPasswordByEmail('DE', email, 'An0therPass', '123456');
  await account.loginByEmailPwd('DE', email, 'An0therPass');
  await sendCode(account, captcha =>
    account.sendSmsVerifyCode('DE', '49', LOGIN, '1701', captcha, VerifyCodePlatform.No),
  );
  await account.loginByPhoneCode('DE', '49', '1701', '123456');
  expect(handedOver(phone)).toHaveLength(4);
});

test('a third-party account is unknown until it is bound', async () => {
  const { phone, account } = await open({}, 'CN');
  const { code = '' } = await account.getWechatAuthInfo();
  await expect(account.loginByPlatformWechat(code, 'CN')).rejects.toMatchObject({ type: 2, code: 2008 });
  const platform = VerifyCodePlatform.WECHAT;
  const mobile = '13800138000';
  await sendCode(account, captcha =>
    account.sendSmsVerifyCode('CN', '86', VerifyCodeRequestType.CONNECT, mobile, captcha, platform),
  );
  await account.loginByPlatformBindPhone(platform, code, 'CN', '86', mobile, '123456', '', '');
  await account.loginByPlatformWechat(code, 'CN');
  expect(handedOver(phone)).toEqual([
    [1001, 'cn'],
    [1001, 'cn'],
  ]);
});

test('one-click sign-in belongs to China, with the agreements that its page showed', async () => {
  const { phone, account } = await open();
  await account.loginByOneKey('carrier-token');
  const [request] = await phone.cloud.requests('/api/v4/auth/onekey/login');
  expect(request).toMatchObject({ api: 'cn', fields: { userAgreementVersion: 'CN-1' } });
  expect(handedOver(phone)).toEqual([[1001, 'cn']]);
});

test('a picture of the platform is uploaded, or stays there when it cannot be fetched', async () => {
  const { phone, account } = await open();
  const path = '/api/v5/third/platformInfo/connect';
  const { GOOGLE } = VerifyCodePlatform;
  const bind = (avatar: string) =>
    account.loginByPlatformBindEmail(GOOGLE, 'google-alex', 'DE', '49', '', '', 'Alex', avatar);
  await bind(`/cloud/any/files/avatar.png`);
  await bind('/cloud/any/files/lost.png').catch(() => {});
  const sent = (await phone.cloud.requests(path)).map(({ fields }) => fields.avatar);
  expect(sent).toEqual([{ file: expect.stringMatching(/^\d+\.jpg$/) }, '/cloud/any/files/lost.png']);
});

test('a host without sign-in services is told as such', async () => {
  const { account } = await open({ without: 'QXAuthTurboModule' });
  await expect(account.loginByEmailPwd('DE', 'user@example.com', 'Passw0rd1')).rejects.toMatchObject({
    type: 3,
    code: 104,
    msg: 'app 不支持该功能',
  });
  await expect(account.getGoogleAuthInfo()).rejects.toMatchObject({ type: 8, code: 1, msg: '' });
  await expect(account.getCTIDAuthInfo()).rejects.toMatchObject({ code: 104 });
});

test.each([
  ['android', 'getWechatAuthInfo', { code: 'E7', message: 'no' }, { type: 6, code: 'E7', msg: 'no' }],
  ['android', 'getAppleAuthInfo', 'no', { type: 5, code: 1000, msg: '' }],
  [
    'android',
    'getHuaweiAuthInfo',
    { message: 'Network error 6' },
    { type: 10, code: 2, msg: 'Network error 6' },
  ],
  ['harmony', 'getCTIDAuthInfo', { code: 'C1', message: 'no' }, { type: 9, code: 'C1', msg: 'no' }],
] as const)('on %s, what the host refuses %s with reaches the page', async (system, ask, refusal, error) => {
  const { phone, account } = await open({ system }, 'CN');
  phone.host.answer('QXAuthTurboModule', 'getThirdPartyAuthToken', () => {
    throw refusal;
  });
  await expect(account[ask]()).rejects.toMatchObject(error);
});
