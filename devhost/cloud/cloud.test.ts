import { expect, test } from 'vitest';
import { passwordsUnder } from '../../packages/sdk/src/crypto/passwordsUnder';
import { apiDigestBase64, decodeContent } from './secrets';
import type { ForcedAnswer } from './World';

type Headers = Record<string, string>;

/** A cloud of its own, and what a phone needs to be heard there. */
function openCloud() {
  const world = crypto.randomUUID();
  const get = async (place: string, headers: Headers = {}) =>
    (await fetch(`/cloud/${world}/${place}`, { headers })).json();
  const post = async (place: string, fields: Headers | string = {}, headers: Headers = {}) => {
    const body = typeof fields === 'string' ? fields : new URLSearchParams(fields);
    return (await fetch(`/cloud/${world}/${place}`, { method: 'POST', body, headers })).json();
  };
  return {
    ...{ world, get, post },
    force: (answer: ForcedAnswer) => post('answers', JSON.stringify(answer)),
    async signKey(api: string, session: Headers = {}) {
      const seed = crypto.randomUUID();
      const { data } = await post(`${api}/api/v3/key/sign?s=${seed}`, {}, session);
      return { ...session, 'X-TOVRA-K': String(data.k), 'X-TOVRA-KS': seed };
    },
    async signIn(account = '1') {
      const { token } = await post('session', { account });
      return { Authorization: String(token) };
    },
  };
}

const agreement = { userAgreementVersion: 'DE-1', privacyPolicyVersion: 'DE-1' };

test('passwords are read under a sign key of the same data centre only', async () => {
  const cloud = openCloud();
  const [key, other, american] = [
    await cloud.signKey('eu'),
    await cloud.signKey('eu'),
    await cloud.signKey('us'),
  ];
  const signIn = async (password: string, headers: Headers, versions: Headers = agreement) => {
    const fields = { email: 'user@example.com', password, ...versions };
    return (await cloud.post('eu/api/v5/auth/email/login/pwd', fields, headers)).code;
  };
  const { encrypt } = passwordsUnder(key['X-TOVRA-K']);
  expect({
    right: await signIn(encrypt('Passw0rd1'), key),
    wrong: await signIn(encrypt('Passw0rd2'), key),
    inTheClear: await signIn('Passw0rd1', key),
    underAnotherSeed: await signIn(encrypt('Passw0rd1'), { ...key, 'X-TOVRA-KS': other['X-TOVRA-KS'] }),
    underAKeyFromElsewhere: await signIn(
      passwordsUnder(american['X-TOVRA-K']).encrypt('Passw0rd1'),
      american,
    ),
    withoutAgreement: await signIn(encrypt('Passw0rd1'), key, {}),
  }).toEqual({
    ...{ right: 200, wrong: 2012, inTheClear: 2006, underAnotherSeed: 1003, underAKeyFromElsewhere: 1003 },
    withoutAgreement: 3009,
  });
});

test('several wrong passwords lock an account', async () => {
  const cloud = openCloud();
  const key = await cloud.signKey('eu');
  const { encrypt } = passwordsUnder(key['X-TOVRA-K']);
  const signIn = async (password: string) => {
    const fields = { email: 'user@example.com', password: encrypt(password), ...agreement };
    return (await cloud.post('eu/api/v5/auth/email/login/pwd', fields, key)).code;
  };
  for (let tries = 0; tries < 5; tries++) expect(await signIn('Passw0rd2')).toBe(2012);
  expect(await signIn('Passw0rd1')).toBe(3040);
});

test('a code is sent for a solved captcha and a signed body, and holds for what and where it was sent', async () => {
  const cloud = openCloud();
  const key = await cloud.signKey('eu');
  const { data } = await cloud.post('eu/api/v4/key/captcha', { platform: 'WEB' }, key);
  const [siteKey] = decodeContent(data.content, key['X-TOVRA-K']).split(':');
  const path = '/api/v5/email/code/send';
  const send = async (token: string, sent = (body: string) => body) => {
    const body = JSON.stringify({
      type: 'login',
      email: 'new@example.com',
      captcha: { recaptcha: { token } },
    });
    const headers = { 'X-Sign': apiDigestBase64(`${path}::${body}`, 1), 'X-Sign-Timestamp': '1' };
    return (await cloud.post(`eu${path}`, sent(body), headers)).code;
  };
  const check = async (dataCentre: string, type = 'login', code = '123456') => {
    const fields = { email: 'new@example.com', type, code };
    return (await cloud.post(`${dataCentre}/api/v4/email/code/validate`, fields)).code;
  };

  expect(await check('eu')).toBe(2018);
  expect(await send(`passed-${siteKey}`, body => body.replace(':', ': '))).toBe(1003);
  expect(await send(String(siteKey))).toBe(9003);
  expect(await send(`passed-${siteKey}`)).toBe(200);
  expect(await send(`passed-${siteKey}`)).toBe(9003);
  expect({
    once: await check('eu'),
    again: await check('eu'),
    elsewhere: await check('us'),
    forSomethingElse: await check('eu', 'forget'),
    wrong: await check('eu', 'login', '654321'),
  }).toEqual({ once: 200, again: 200, elsewhere: 2018, forSomethingElse: 2018, wrong: 2018 });
});

test.each<[string, string, Headers, number]>([
  ['a name without letters', '/api/v1/changeNickname', { nickname: ' ' }, 3012],
  ['a name that is too long', '/api/v1/changeNickname', { nickname: 'R'.repeat(21) }, 3015],
  ['feedback that is too long', '/api/v1/addFeedback', { content: 'R'.repeat(501) }, 3015],
  ['a third party without proof', '/api/v1/third/bind', { platform: 'APPLE', platforminfo: '' }, 1001],
  ['a second first password', '/api/v3/user/password/set', { password: 'An0therPass' }, 9001],
  [
    'a password that is too simple',
    '/api/v4/user/password/change',
    { authType: 'PASSWORD', password: 'Passw0rd1', newPassword: 'password1' },
    2006,
  ],
])('a user is refused %s', async (_, path, fields, code) => {
  const cloud = openCloud();
  const key = await cloud.signKey('user', await cloud.signIn());
  const { encrypt } = passwordsUnder(key['X-TOVRA-K']);
  const sent = Object.entries(fields).map(([name, value]) => [
    name,
    name.toLowerCase().includes('password') ? encrypt(value) : value,
  ]);
  expect((await cloud.post(`user${path}`, Object.fromEntries(sent), key)).code).toBe(code);
});

test('each API knows its own tokens, until the account is gone', async () => {
  const cloud = openCloud();
  const session = await cloud.signIn();
  const { data } = await cloud.get('user/api/v1/mall/at', session);
  const mall = async (token: string) =>
    (await cloud.get('mall/api/members/user/profile', { 'X-Ecapi-Authorization': token })).error_code;
  const user = async (headers: Headers) => (await cloud.get('user/api/v1/userInfo', headers)).code;
  expect([await mall(data.token), await mall(session.Authorization)]).toEqual([0, 10001]);
  expect([await user(session), await user({})]).toEqual([200, 2010]);

  const key = await cloud.signKey('user', session);
  const remove = async (proof: Headers) =>
    (await cloud.post('user/api/v4/user/account/delete', proof, key)).code;
  const password = passwordsUnder(key['X-TOVRA-K']).encrypt('Passw0rd1');
  expect(await remove({ authType: '', password })).toBe(1002);
  expect(await remove({ authType: 'EMAIL', email: 'bound@example.com', code: '123456' })).toBe(2026);
  expect(await remove({ authType: 'PASSWORD', password })).toBe(200);
  expect([await mall(data.token), await user(session)]).toEqual([10001, 2010]);
});

test('a chosen answer is given once, and what it refuses is not done', async () => {
  const cloud = openCloud();
  const session = await cloud.signIn();
  const path = '/api/v1/changeNickname';
  const rename = (nickname: string) => cloud.post(`user${path}`, { nickname }, session);
  const name = async () => (await cloud.get('user/api/v1/userInfo', session)).data.nickname;

  await cloud.force({ path, api: 'us', answer: 'for another API' });
  await cloud.force({ path, answer: { code: 3013 } });
  await cloud.force({ path, status: 0 });
  await cloud.force({ path, answer: { code: 200, data: 'chosen' } });
  expect(await rename('First')).toEqual({ code: 3013 });
  await expect(rename('Second')).rejects.toThrow();
  expect(await name()).toBe('Robin');
  expect(await rename('Third')).toEqual({ code: 200, data: 'chosen' });
  expect(await name()).toBe('Third');
  expect(await rename('Fourth')).toMatchObject({ code: 200, msg: 'success' });

  const asked = await cloud.get('requests');
  expect(asked.filter((request: { path: string }) => request.path === path)).toMatchObject(
    ['First', 'Second', 'Third', 'Fourth'].map(nickname => ({
      ...{ api: 'user', method: 'POST', path, fields: { nickname } },
      headers: { authorization: session.Authorization },
    })),
  );
});

test.each<[string, Omit<ForcedAnswer, 'path'>, object]>([
  ['HTML', { status: 502, answer: '<p>Bad gateway</p>' }, { status: 502, body: '<p>Bad gateway</p>' }],
  ['a success without its data', { answer: { code: 200 } }, { status: 200, body: '{"code":200}' }],
  ['nothing', { answer: null }, { status: 200, body: 'null' }],
])('an answer can be %s', async (_, answer, expected) => {
  const cloud = openCloud();
  const path = '/api/v1/country/version';
  await cloud.force({ path, ...answer });
  const reply = await fetch(`/cloud/${cloud.world}/eu${path}`);
  expect({ status: reply.status, body: await reply.text() }).toEqual(expected);
});

test('the inbox has something of every kind, and loses only what its owner deletes', async () => {
  const cloud = openCloud();
  const [robin, sam] = [{ Authorization: 'iot-1000' }, { Authorization: 'iot-1003' }];
  const latest = async () => (await cloud.get('iot/user/inbox/latest/detail', robin)).result;
  const read = async (session: Headers, type: string) =>
    (await cloud.get(`iot/user/inbox?offset=0&limit=20&type=${type}`, session)).result.list;
  const kinds = new Set((await latest()).map(({ trigger }: { trigger: string }) => trigger));
  expect([...kinds].sort()).toEqual(['MARKETING', 'NOTIFICATION', 'SHARE', 'SYSTEM', 'WARNING']);

  const shares = await read(robin, 'SHARE');
  expect(shares[0]).toMatchObject({ duid: 'vacuum-1002', content: expect.stringContaining('Summer house') });
  const others = await read(sam, 'SHARE');
  const ids = [...shares, ...others].map(({ id }: { id: number }) => String(id));
  await cloud.post('iot/user/inbox/delete', JSON.stringify(ids), robin);
  expect([await read(robin, 'SHARE'), await read(sam, 'SHARE')]).toEqual([[], others]);

  await cloud.post('news', JSON.stringify({ to: 1000, what: 'share' }));
  const [{ duid }] = await read(robin, 'SHARE');
  const received = (await cloud.get('iot/user/deviceshare/query/receiveddevices', robin)).result;
  expect(received).toContainEqual(expect.objectContaining({ duid, status: 'PENDING' }));
});
