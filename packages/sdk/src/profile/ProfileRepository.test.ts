import { openPhone, type Phone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { UserAuthType } from '../account/UserAuthType';
import { VerifyCodePlatform } from '../account/VerifyCodePlatform';
import { VerifyCodeRequestType } from '../account/VerifyCodeRequestType';
import { deepSortObjectKeys } from './deepSortObjectKeys';
import { Gender } from './Gender';
import { MallUserProfileUpdateRequestKey } from './MallUserProfileUpdateRequestKey';

const sdk = '/packages/sdk/src';

async function open(options: PhoneOptions = {}) {
  const phone = await openPhone({ signedIn: '1', ...options });
  const { getProfileRepository } = await phone.load<typeof import('../composition/getProfileRepository')>(
    `${sdk}/composition/getProfileRepository.ts`,
  );
  return { phone, profile: getProfileRepository() };
}

const tokensAsked = (phone: Phone) => phone.cloud.requests('/api/v1/mall/at');

test.each(['android', 'ios', 'harmony'] as const)('the account is managed on %s', async system => {
  const { phone, profile } = await open({ system });
  const proof = [UserAuthType.PASSWORD, 'Passw0rd1', '', '', '', ''] as const;
  await profile.updateNickname('Robin B.');
  expect(await profile.getCloudUserProfile()).toMatchObject({ qxuid: '1000', nickname: 'Robin B.' });

  await profile.updatePassword(...proof, 'An0therPass');
  await profile.checkPassword('An0therPass');
  const wrong = system === 'ios' ? { type: 2, code: 2033 } : { code: 2033 };
  await expect(profile.checkPassword('Passw0rd1')).rejects.toMatchObject(wrong);
  const [change] = await phone.cloud.requests('/api/v4/user/password/change');
  expect(change?.fields).toMatchObject({ authType: 'PASSWORD', newPassword: 'An0therPass' });
});

test('a phone number is bound with a code, over a body that was signed in the order of its keys', async () => {
  const { phone, profile } = await open();
  const sendCode = async (type: VerifyCodeRequestType) => {
    const { res } = await profile.getCaptchaKey('WEB');
    const captcha = {
      type: res.type,
      recaptcha: { token: `passed-${res.content}`, platform: 'WEB' },
      intelligentCaptcha: null,
    };
    await profile.sendSmsVerifyCode('DE', '49', type, '1701', captcha, VerifyCodePlatform.No);
  };
  await sendCode(VerifyCodeRequestType.BIND);
  const [request] = await phone.cloud.requests('/api/v4/sms/code/send');
  expect(Object.keys(request?.fields ?? {})).toEqual([
    'captcha',
    'country',
    'countryCode',
    'mobile',
    'platform',
    'type',
  ]);
  await profile.bindMobile('1701', '49', '123456');
  await sendCode(VerifyCodeRequestType.ID_AUTH);
  await profile.unbindEmail(UserAuthType.MOBILE, '', '49', '1701', '', '123456');
  expect(await profile.getCloudUserProfile()).toMatchObject({ mobile: '1701', countrycode: '49' });
});

test('an expired mall token is renewed once, and kept', async () => {
  const { phone, profile } = await open();
  const gender = { key: MallUserProfileUpdateRequestKey.GENDER, value: Gender.FEMALE };
  await profile.updateMallUserProfile({ data: [gender] }, '1000');
  expect(await profile.getCloudMallUserProfile('1000')).toMatchObject({ gender: 'FEMALE' });
  expect(await tokensAsked(phone)).toHaveLength(1);

  const expired = { path: '/api/members/user/profile', answer: { error_code: 10001 } };
  await phone.cloud.answer(expired);
  await profile.getCloudMallUserProfile('1000');
  expect(await tokensAsked(phone)).toHaveLength(2);

  await phone.cloud.answer({ ...expired, times: 2 });
  await expect(profile.getCloudMallUserProfile('1000')).rejects.toMatchObject({ code: 10001 });
  expect(await tokensAsked(phone)).toHaveLength(3);
  expect(await profile.getLocalMallUserProfile('1000')).toMatchObject({ gender: 'FEMALE' });
});

test.each(['unnoticed', 'noticed at once'])(
  'nothing that began for one user changes the next one, whose sign-in is %s',
  async when => {
    const { phone, profile } = await open();
    const { noticeUser } = await phone.load<typeof import('../session/signedInUser')>(
      `${sdk}/session/signedInUser.ts`,
    );
    await noticeUser();
    await profile.getMallToken('1000');
    const [signKey, mallUpdate] = ['/api/v3/key/sign', '/api/members/user/profile/update'];
    await phone.cloud.answer({ path: signKey, delay: 60_000, times: 3 });
    await phone.cloud.answer({ path: mallUpdate, answer: { error_code: 10001 }, delay: 60_000 });
    const before = await phone.cloud.requests();
    const proof = [UserAuthType.PASSWORD, 'Passw0rd1', '', '', '', ''] as const;
    const changes = Promise.allSettled([
      profile.setPassword('An0therPass'),
      profile.updatePassword(...proof, 'An0therPass'),
      profile.deleteAccount(...proof),
      profile.updateMallUserProfile({ data: [] }, '1000'),
    ]);
    await expect.poll(() => phone.cloud.requests()).toHaveLength(before.length + 4);

    phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1001');
    if (when === 'noticed at once') await noticeUser();
    for (const path of [signKey, mallUpdate]) await phone.cloud.release(path);
    expect((await changes).map(({ status }) => status)).toEqual(Array(4).fill('rejected'));
    expect(await phone.cloud.requests()).toHaveLength(before.length + 4);
  },
);

test('the next user, who may be at another data centre, gets a sign key from there', async () => {
  const { phone, profile } = await open();
  const { noticeUser } = await phone.load<typeof import('../session/signedInUser')>(
    `${sdk}/session/signedInUser.ts`,
  );
  const keysAfter = async (uid: string) => {
    phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', uid);
    await noticeUser();
    await profile.checkPassword('Passw0rd1');
    return (await phone.cloud.requests('/api/v3/key/sign')).length;
  };
  expect([await keysAfter('1000'), await keysAfter('1000'), await keysAfter('1001')]).toEqual([1, 1, 2]);
});

test('what is damaged in a mall profile is missing, also in the copy on the phone', async () => {
  const { phone, profile } = await open({ without: 'EncryptedKvNative' });
  const sound = { gender: 'FEMALE', birthdayEditable: 1, floorType: ['TILE'], level: 3 };
  const odd = { ...sound, birthday: 699_321_600_000, region: 330_000, petType: {}, houseArea: [] };
  await phone.cloud.answer({ path: '/api/members/user/profile', answer: { error_code: 0, data: odd } });
  expect(await profile.getCloudMallUserProfile('1000')).toEqual(sound);
  phone.window.localStorage.setItem('mallUserProfile_1000', JSON.stringify({ ...odd, floorType: 'TILE' }));
  expect(await profile.getLocalMallUserProfile('1000')).toEqual({ ...sound, floorType: undefined });
});

test('an empty answer of the mall is a failure, is not kept, and counts for nothing where it was', async () => {
  const { phone, profile } = await open();
  const kept = (value: object) => JSON.stringify({ ...value, timestamp: Date.now() });
  const store = new (
    await phone.load<typeof import('../storage/QXStorage')>(`${sdk}/storage/QXStorage.ts`)
  ).QXStorage('qx_feature_storage');
  await store.setStringAsync('mallToken_1000', kept({ token: {} }));
  await store.setStringAsync('regionList', kept({ regions: { error_code: 0 } }));

  await phone.cloud.answer({ path: '/api/v1/mall/at', answer: { code: 200, data: { token: null } } });
  await expect(profile.getRegionList('1000')).rejects.toThrow('no mall token');
  await phone.cloud.answer({ path: '/v2/ecapi.region.list', answer: { error_code: 0, regions: null } });
  await expect(profile.getRegionList('1000')).rejects.toMatchObject({ code: 9000 });
  expect((await profile.getRegionList('1000')).regions).not.toEqual([]);
  expect(await tokensAsked(phone)).toHaveLength(2);
});

const beijing = { id: 1, name: 'Beijing' };

test.each<[string, number, object[], string]>([
  ['is fresh', -1_000, [beijing], 'serves'],
  ['is dated in the future', 60_000, [beijing], 'is fetched anew'],
  ['holds what cannot be shown', -1_000, [beijing, { id: 2, name: {} }], 'is fetched anew'],
])('a kept list of regions that %s', async (_, age, regions, outcome) => {
  const { phone, profile } = await open({ without: 'EncryptedKvNative' });
  const kept = { regions: { regions }, timestamp: Date.now() + age };
  phone.window.localStorage.setItem('regionList', JSON.stringify(kept));
  await profile.getRegionList('1000');
  const requests = await phone.cloud.requests('/v2/ecapi.region.list');
  expect(requests).toHaveLength(outcome === 'serves' ? 0 : 1);
});

test('the mall token is never readable on the phone, and belongs to one user', async () => {
  const { phone, profile } = await open({ without: 'EncryptedKvNative' });
  const plain = phone.window.localStorage;
  plain.setItem('mallToken_1000', JSON.stringify({ token: { token: 'old' }, timestamp: Date.now() }));
  expect(await profile.getMallAuthHeader('1000')).toEqual({
    'X-Ecapi-Authorization': expect.stringMatching(/^mall-/),
  });
  await profile.getMallAuthHeader('1000');
  expect(await tokensAsked(phone)).toHaveLength(1);
  await profile.getMallAuthHeader('');
  await profile.getMallAuthHeader('');
  expect(await tokensAsked(phone)).toHaveLength(3);
  expect(Object.keys(plain).filter(key => key.startsWith('mallToken'))).toEqual([]);
});

test('keys are sorted at every depth, lists keep their order', () => {
  const sorted = deepSortObjectKeys({
    type: 1,
    Z: null,
    captcha: [{ b: 1, a: 2 }, 'x'],
    country: 2,
    countryCode: 3,
  });
  expect(JSON.stringify(sorted)).toBe(
    '{"Z":null,"captcha":[{"a":2,"b":1},"x"],"country":2,"countryCode":3,"type":1}',
  );
});
