/*
 * Exercises the cloud through real HTTP requests and compares the codes, the sessions and the
 * state that they leave behind. Each test opens a world under a random id, so that accounts, codes
 * and chosen answers don't carry over between tests. Most tests sign in or use a ready token, and
 * those that send passwords first fetch a sign key and encrypt under it. The tests need a browser
 * page, since they use relative addresses, DOMParser and an iframe.
 */
import { expect, onTestFinished, test } from 'vitest';
import { passwordsUnder } from '../../packages/sdk/src/crypto/passwordsUnder';
import { apiDigestBase64, decodeContent } from './secrets';
import type { ForcedAnswer } from './World';

/**
 * Hides the DOM's type of the same name in this module. Form fields use this plain record too.
 */
type Headers = Record<string, string>;

/** Opens a new world, with helpers that send the requests of a phone. */
function openCloud() {
  const world = crypto.randomUUID();
  // The body is parsed as JSON whatever the status, here and in `post`. An HTML answer or a broken
  // connection therefore makes the helper reject instead of returning something.
  const get = async (place: string, headers: Headers = {}) =>
    (await fetch(`/cloud/${world}/${place}`, { headers })).json();
  const post = async (place: string, fields: Headers | string = {}, headers: Headers = {}) => {
    // An object goes out as a form. A string is sent unchanged, which JSON bodies need, and above
    // all signed ones, where each character counts.
    const body = typeof fields === 'string' ? fields : new URLSearchParams(fields);
    return (await fetch(`/cloud/${world}/${place}`, { method: 'POST', body, headers })).json();
  };
  // The cloud returns a key for a seed that the caller chose. The headers must carry both, because
  // a key that comes with another seed is refused. The session is copied in, so that the result
  // serves as the complete headers of later requests.
  const signKey = async (api: string, session: Headers = {}) => {
    const seed = crypto.randomUUID();
    const { data } = await post(`${api}/api/v3/key/sign?s=${seed}`, {}, session);
    return { ...session, 'X-TOVRA-K': String(data.k), 'X-TOVRA-KS': seed };
  };
  return {
    world,
    get,
    post,
    signKey,
    // Queues an answer for a coming request with the same path. Several answers for one path are
    // used up in the order in which they were queued.
    force: (answer: ForcedAnswer) => post('answers', JSON.stringify(answer)),
    /** Requests a captcha and returns the proof of having solved it. */
    async solveCaptcha(api: string, session: Headers = {}) {
      const key = await signKey(api, session);
      const { data } = await post(`${api}/api/v4/key/captcha`, { platform: 'WEB' }, key);
      // The captcha scripts report "passed-" followed by the id they were given. The same proof
      // can be put together here from the first part of the decoded content, without running a
      // script.
      return `passed-${decodeContent(data.content, key['X-TOVRA-K']).split(':')[0]}`;
    },
    /** Requests a code. `sent` can change the body after it was signed. */
    async sendCode(api: string, { token, ...fields }: Headers, session = {}, sent = (body: string) => body) {
      // A mobile number selects the text message, and without one the code goes out by email.
      const path = fields.mobile ? '/api/v4/sms/code/send' : '/api/v5/email/code/send';
      // The body is turned into text once, and this same text is signed and sent. Serialising it a
      // second time could give other characters and spoil the signature.
      const body = JSON.stringify({ ...fields, captcha: { recaptcha: { token } } });
      // The digest covers the path and the body. The header must repeat the 1 that went into the
      // digest as its time.
      const signature = { 'X-Sign': apiDigestBase64(`${path}::${body}`, 1), 'X-Sign-Timestamp': '1' };
      return (await post(`${api}${path}`, sent(body), { ...session, ...signature })).code;
    },
    // Gets a session without a password. An account is named by a number or an email address, and
    // the default leads to Robin, whose nickname later tests expect.
    async signIn(account = '1') {
      const { token } = await post('session', { account });
      return { Authorization: String(token) };
    },
  };
}

/**
 * "DE-1" is what versionFor makes of "DE". A sign-in that leaves the versions out is refused with
 * 3009.
 */
const agreement = { userAgreementVersion: 'DE-1', privacyPolicyVersion: 'DE-1' };

test('passwords are read under a sign key of the same data centre only', async () => {
  const cloud = openCloud();
  // `american` has a key and a seed that belong together, so in its case only the data centre is
  // wrong.
  const [key, other, american] = [
    await cloud.signKey('eu'),
    await cloud.signKey('eu'),
    await cloud.signKey('us'),
  ];
  const signIn = async (password: string, headers: Headers, versions: Headers = agreement) => {
    const fields = { email: 'user@example.com', password, ...versions };
    return (await cloud.post('eu/api/v5/auth/email/login/pwd', fields, headers)).code;
  };
  // Bound to the first key. The case with another seed uses it too, and so differs from the right
  // one in nothing but the seed.
  const { encrypt } = passwordsUnder(key['X-TOVRA-K']);
  // The properties are evaluated from top to bottom, each after the previous answer. The one wrong
  // password stays below the five that lock the account, so the later cases still get codes of
  // their own.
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
    right: 200,
    wrong: 2012,
    inTheClear: 2006,
    underAnotherSeed: 1003,
    underAKeyFromElsewhere: 1003,
    withoutAgreement: 3009,
  });
});

test('several wrong passwords lock an account', async () => {
  const cloud = openCloud();
  // One key serves all six sign-ins, so a key isn't used up by a request.
  const key = await cloud.signKey('eu');
  const { encrypt } = passwordsUnder(key['X-TOVRA-K']);
  const signIn = async (password: string) => {
    const fields = { email: 'user@example.com', password: encrypt(password), ...agreement };
    return (await cloud.post('eu/api/v5/auth/email/login/pwd', fields, key)).code;
  };
  // The five wrong tries are still answered with 2012. The lock shows at the sixth, where even the
  // right password gets 3040.
  for (let tries = 0; tries < 5; tries++) expect(await signIn('Passw0rd2')).toBe(2012);
  expect(await signIn('Passw0rd1')).toBe(3040);
});

test('a code is sent for a solved captcha and a signed body, and holds for what and where it was sent', async () => {
  const cloud = openCloud();
  // All the attempts below share this token. It is spent by the first one that succeeds, not by a
  // refused one.
  const token = await cloud.solveCaptcha('eu');
  const code = { type: 'login', email: 'new@example.com', token };
  const check = async (dataCentre: string, type = 'login', code = '123456') => {
    const fields = { email: 'new@example.com', type, code };
    return (await cloud.post(`${dataCentre}/api/v4/email/code/validate`, fields)).code;
  };

  // Nothing has been sent yet, so even the code that works later is refused.
  expect(await check('eu')).toBe(2018);
  // The space after the first colon leaves the meaning of the JSON as it was but changes the
  // signed text. The signature no longer fits, and the token remains usable.
  expect(await cloud.sendCode('eu', code, {}, body => body.replace(':', ': '))).toBe(1003);
  expect(await cloud.sendCode('eu', { ...code, token: 'unsolved' })).toBe(9003);
  expect(await cloud.sendCode('eu', code)).toBe(200);
  // The same request as before, now refused because its captcha has been used.
  expect(await cloud.sendCode('eu', code)).toBe(9003);
  // Validating doesn't use up a code, hence 200 twice. The code stays tied to its data centre and
  // its type, so "us" and "forget" get the same 2018 as wrong digits.
  expect({
    once: await check('eu'),
    again: await check('eu'),
    elsewhere: await check('us'),
    forSomethingElse: await check('eu', 'forget'),
    wrong: await check('eu', 'login', '654321'),
  }).toEqual({ once: 200, again: 200, elsewhere: 2018, forSomethingElse: 2018, wrong: 2018 });
});

test('a code proves one thing, for one change', async () => {
  const cloud = openCloud();
  const session = await cloud.signIn('charlie@example.com');
  const key = await cloud.signKey('user', session);
  const [email, phone] = [{ email: 'charlie@example.com' }, { countryCode: '1', mobile: '2025550123' }];
  // Solves a new captcha for each code, since a token passes only once.
  const send = async (type: string, name: Headers) =>
    cloud.sendCode('user', { ...name, type, token: await cloud.solveCaptcha('user', session) }, session);
  const ask = async (path: string, fields: Headers) =>
    (await cloud.post(`user/api/v4/${path}`, { code: '123456', ...fields }, key)).code;

  // The code is sent for "idAuth", so validating it as "bind" fails, and this failure doesn't
  // spoil it for the right type.
  expect(await send('idAuth', email)).toBe(200);
  expect(await ask('email/code/validate', { ...email, type: 'bind' })).toBe(2018);
  expect(await ask('email/code/validate', { ...email, type: 'idAuth' })).toBe(200);
  const proof = { authType: 'EMAIL', ...email };
  // The change uses up the code, unlike the validation before it. The same proof is therefore
  // worth nothing for the deletion that follows.
  expect(await ask('user/account/mobile/unbind', proof)).toBe(200);
  expect(await ask('user/account/delete', proof)).toBe(2018);

  // The order matters: a code for "idAuth" must not bind a number, and only the one sent for
  // "bind" does. Here the wrong type gives 2005, where the validation above gave 2018.
  await send('idAuth', phone);
  expect(await ask('user/account/mobile/bind', phone)).toBe(2005);
  await send('bind', phone);
  expect(await ask('user/account/mobile/bind', phone)).toBe(200);
  expect(await ask('user/account/mobile/bind', phone)).toBe(2020);
});

// Each row has a title, a path, the fields and the expected code. Passwords stand here in the
// clear, because the key to encrypt them exists only once the test runs. The refusal of 21 and 501
// characters means that names may have at most 20 and feedback at most 500.
test.each<[string, string, Headers, number]>([
  ['a name without letters', '/api/v1/changeNickname', { nickname: ' ' }, 3012],
  ['a name that is too long', '/api/v1/changeNickname', { nickname: 'R'.repeat(21) }, 3015],
  ['feedback that is too long', '/api/v1/addFeedback', { content: 'R'.repeat(501) }, 3015],
  ['a third party without proof', '/api/v1/third/bind', { platform: 'APPLE', platforminfo: '' }, 1001],
  ['a wrong password', '/api/v4/user/password/check', { password: 'Passw0rd2' }, 2033],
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
  // Comparing in lower case catches `newPassword` as well as `password`. The test looks at names
  // and not values, so an `authType` of "PASSWORD" stays readable.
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
  // The mall has its own header for the token and reports its result as `error_code`, with 0 for
  // success, where the user API has `code` and 200.
  const mall = async (token: string) =>
    (await cloud.get('mall/api/members/user/profile', { 'X-Ecapi-Authorization': token })).error_code;
  const user = async (headers: Headers) => (await cloud.get('user/api/v1/userInfo', headers)).code;
  // Both users of a token are tried: the mall refuses the token of the user API with 10001,
  // although both belong to the same account.
  expect([await mall(data.token), await mall(session.Authorization)]).toEqual([0, 10001]);
  expect([await user(session), await user({})]).toEqual([200, 2010]);

  const key = await cloud.signKey('user', session);
  const remove = async (proof: Headers) =>
    (await cloud.post('user/api/v4/user/account/delete', proof, key)).code;
  const password = passwordsUnder(key['X-TOVRA-K']).encrypt('Passw0rd1');
  // The two refused proofs come first, since the third removes the account. Afterwards both tokens
  // are dead, the mall's too.
  expect(await remove({ authType: '', password })).toBe(1002);
  expect(await remove({ authType: 'EMAIL', email: 'bound@example.com', code: '123456' })).toBe(2026);
  expect(await remove({ authType: 'PASSWORD', password })).toBe(200);
  expect([await mall(data.token), await user(session)]).toEqual([10001, 2010]);
  // Sam had accepted a share of Robin's vacuum. It disappears together with Robin's account, which
  // leaves Sam's list empty.
  const sam = { Authorization: 'iot-1003' };
  expect((await cloud.get('iot/user/deviceshare/query/receiveddevices', sam)).result).toEqual([]);
});

test('nobody stays signed in who takes the consent back', async () => {
  const cloud = openCloud();
  // The second session belongs to another user and shows that withdrawing consent doesn't sign out
  // everybody.
  const [session, other] = [await cloud.signIn(), await cloud.signIn('1003')];
  await cloud.post('user/api/v1/cancelAgreementAndPolicy', {}, session);
  const read = async (headers: Headers) => (await cloud.get('user/api/v1/userInfo', headers)).code;
  expect([await read(session), await read(other)]).toEqual([2010, 200]);
});

test('a chosen answer is given once, and what it refuses is not done', async () => {
  const cloud = openCloud();
  const session = await cloud.signIn();
  const path = '/api/v1/changeNickname';
  const rename = (nickname: string) => cloud.post(`user${path}`, { nickname }, session);
  const name = async () => (await cloud.get('user/api/v1/userInfo', session)).data.nickname;

  // The renaming goes to the API "user", so this answer for "us" is passed over and doesn't hold
  // up those queued behind it.
  await cloud.force({ path, api: 'us', answer: 'for another API' });
  // A code that isn't a success counts as a refusal, so "First" is never stored.
  await cloud.force({ path, answer: { code: 3013 } });
  // Status 0 breaks the connection after one of two announced bytes. The request for "Second"
  // therefore rejects, and it isn't carried out either.
  await cloud.force({ path, status: 0 });
  // This body counts as a success, so the name does change to "Third", while the caller gets the
  // chosen body and not the real one.
  await cloud.force({ path, answer: { code: 200, data: 'chosen' } });
  expect(await rename('First')).toEqual({ code: 3013 });
  await expect(rename('Second')).rejects.toThrow();
  // Reading the name uses another path and so takes none of the queued answers.
  expect(await name()).toBe('Robin');
  expect(await rename('Third')).toEqual({ code: 200, data: 'chosen' });
  expect(await name()).toBe('Third');
  expect(await rename('Fourth')).toMatchObject({ code: 200, msg: 'success' });

  // Refused and lost requests are listed as well, since the cloud notes a request before it looks
  // at the chosen answer. The match ignores further headers but not further entries, so there must
  // be exactly four.
  const asked = await cloud.get('requests');
  expect(asked.filter((request: { path: string }) => request.path === path)).toMatchObject(
    ['First', 'Second', 'Third', 'Fourth'].map(nickname => ({
      api: 'user',
      method: 'POST',
      path,
      fields: { nickname },
      headers: { authorization: session.Authorization },
    })),
  );
});

// A chosen answer replaces the real body as a whole, and nothing is added to it. Null is sent as
// the text "null", because only undefined means that no body was chosen.
test.each<[string, Omit<ForcedAnswer, 'path'>, object]>([
  ['HTML', { status: 502, answer: '<p>Bad gateway</p>' }, { status: 502, body: '<p>Bad gateway</p>' }],
  ['a success without its data', { answer: { code: 200 } }, { status: 200, body: '{"code":200}' }],
  ['nothing', { answer: null }, { status: 200, body: 'null' }],
])('an answer can be %s', async (_, answer, expected) => {
  const cloud = openCloud();
  const path = '/api/v1/country/version';
  await cloud.force({ path, ...answer });
  // Uses fetch directly, because `get` would hide the status and fail on HTML. The chosen answer
  // names no API, so it also fits "eu".
  const reply = await fetch(`/cloud/${cloud.world}/eu${path}`);
  expect({ status: reply.status, body: await reply.text() }).toEqual(expected);
});

test('the inbox has something of every kind, and loses only what its owner deletes', async () => {
  const cloud = openCloud();
  // Tokens of the IoT API are "iot-" and the user's id, so these need no sign-in.
  const [robin, sam] = [{ Authorization: 'iot-1000' }, { Authorization: 'iot-1003' }];
  const latest = async () => (await cloud.get('iot/user/inbox/latest/detail', robin)).result;
  const read = async (session: Headers, type: string) =>
    (await cloud.get(`iot/user/inbox?offset=0&limit=20&type=${type}`, session)).result.list;
  const kinds = new Set((await latest()).map(({ trigger }: { trigger: string }) => trigger));
  expect([...kinds].sort()).toEqual(['MARKETING', 'NOTIFICATION', 'SHARE', 'SYSTEM', 'WARNING']);

  const shares = await read(robin, 'SHARE');
  // Kim's vacuum "Summer house" is offered to Robin in the seeded shares and isn't accepted yet.
  expect(shares[0]).toMatchObject({ duid: 'vacuum-1002', content: expect.stringContaining('Summer house') });
  const others = await read(sam, 'SHARE');
  // Robin asks to delete Sam's messages along with his own. The cloud must drop the foreign ids,
  // and Sam's list has to be unchanged afterwards.
  const ids = [...shares, ...others].map(({ id }: { id: number }) => String(id));
  await cloud.post('iot/user/inbox/delete', JSON.stringify(ids), robin);
  expect([await read(robin, 'SHARE'), await read(sam, 'SHARE')]).toEqual([[], others]);

  await cloud.post('news', JSON.stringify({ to: 1000, what: 'share' }));
  // The inbox for shares was just emptied, so the first entry is the new one. Its `duid` must also
  // turn up among the received devices, which shows that the message comes with a real offer.
  const [{ duid }] = await read(robin, 'SHARE');
  const received = (await cloud.get('iot/user/deviceshare/query/receiveddevices', robin)).result;
  expect(received).toContainEqual(expect.objectContaining({ duid, status: 'PENDING' }));
});

test('every document that the cloud names is there, and leads on to the others', async () => {
  const cloud = openCloud();
  const session = await cloud.signIn();
  const ask = async (place: string) => (await cloud.get(`user/api/${place}`, session)).data;
  // The small letters in "cn" are deliberate: the endpoint has to recognise the country regardless
  // of case.
  const [german, chinese] = [
    await ask('v4/app/agreement/latest?country=DE'),
    await ask('v4/app/agreement/latest?country=cn'),
  ];
  expect(Object.keys(german)).toEqual(['userAgreement', 'privacyProtocol', 'improvementPlan']);
  expect(Object.keys(chinese)).toEqual([...Object.keys(german), 'personalInfoCol', 'thirdPartyInfoShare']);

  // The numbers 1 to 5 are the positions in the cloud's list of kinds, and the dial code fills the
  // place of the country.
  const own = await Promise.all([1, 2, 3, 4, 5].map(kind => ask(`v1/appHtml?countrycode=49&type=${kind}`)));
  const titles = new Set<string>();
  for (const { langUrl } of [...Object.values<{ langUrl: Headers }>(chinese), ...own]) {
    const page = new DOMParser().parseFromString(await (await fetch(String(langUrl.de))).text(), 'text/html');
    expect(page.documentElement.lang).toBe('de');
    titles.add(page.title);
    const [link] = page.querySelectorAll('a');
    // A parsed document doesn't know the address it was fetched from, so the relative link has to
    // be resolved against it by hand.
    expect((await fetch(new URL(String(link?.getAttribute('href')), langUrl.de))).status).toBe(200);
  }
  // China has five documents and the app's list five more. The user agreement and the privacy
  // policy are in both, which leaves eight titles.
  expect(titles.size).toBe(8);
});

test('a device has room for three, of whom each can get a new share', async () => {
  const cloud = openCloud();
  const charlie = { Authorization: 'iot-1006' };
  const share = async (to: string) => {
    const fields = { to, duids: 'vacuum-1006', type: 'ONE_DAY' };
    // The IoT envelope has a `code` in refusals only, so undefined stands for success.
    return (await cloud.post('iot/v2/user/deviceshare/share', fields, charlie)).code;
  };
  // Charlie's vacuum is already shared with 1007, 1008 and 1009. Robin would be the fourth, and
  // Charlie can't share with himself. A new share for 1007 takes no further place.
  expect(await share('iot-1000')).toBe('userinfo.err.device.share.exceed.limit');
  expect(await share('iot-1006')).toBe('3014');
  expect(await share('iot-1007')).toBeUndefined();

  // Accepting the new share brings the list back to three accepted users. A fourth entry would
  // show that the old share had been kept beside it.
  await cloud.post('news', JSON.stringify({ to: 1006, what: 'acceptance' }));
  const users = await cloud.get('iot/user/deviceshare/query/vacuum-1006/users', charlie);
  expect(users.result.map(({ status }: { status: string }) => status)).toEqual(Array(3).fill('ACCEPTED'));
});

test('an update fails with the chosen code, and can be tried again', async () => {
  const cloud = openCloud();
  const robin = { Authorization: 'iot-1000' };
  // The seeded mower has a newer firmware waiting, which this update installs.
  const start = () => cloud.post('iot/ota/device/mower-1000/upgrade', {}, robin);
  const read = async () => {
    const [{ upgradeStatusResponse }] = (
      await cloud.get('iot/ota/firmware/upgrade/status?duids=mower-1000', robin)
    ).result;
    return upgradeStatusResponse;
  };
  const set = (settings: object) => cloud.post('settings', JSON.stringify(settings));

  // Where the machine is busy, an update of the usual speed can be over before it is read.
  await set({ updateFailure: 'LOW_POWER', updateSpeed: 0 });
  // At speed 0 the update makes no progress, so "DOWNLOADING" can be read reliably before the
  // speed is raised.
  await start();
  expect(await read()).toMatchObject({ status: 'DOWNLOADING' });
  await set({ updateSpeed: 1000 });
  // Progress depends on the time that has passed, so the status is polled until the failure shows.
  await expect.poll(read).toMatchObject({ status: 'FAILED', errCode: 'LOW_POWER' });
  // The chosen failure stays set until it is cleared. Without this, the second attempt would end
  // like the first.
  await set({ updateFailure: '' });
  await start();
  await expect.poll(read).toMatchObject({ status: 'IDLE', errCode: '' });
});

test('a reply waits to be read, and pictures of feedback can be seen', async () => {
  const cloud = openCloud();
  const session = await cloud.signIn();
  const unread = async () =>
    (await cloud.post('user/api/v1/getUnreadRepliedFeedback', {}, session)).data.feedbackIds;
  expect(await unread()).toEqual([2]);
  // The news adds a reply to feedback 1. Marking that one as read must leave 2 unread.
  await cloud.post('news', JSON.stringify({ to: 1000, what: 'reply' }));
  expect(await unread()).toEqual([2, 1]);
  await cloud.post('user/api/v1/markRepliedFeedbackRead', { feedbackId: '1' }, session);
  expect(await unread()).toEqual([2]);

  // Feedback 3 needs pictures both in the message and in the reply, as the loop checks nothing for
  // an empty list.
  const { data } = await cloud.get('user/api/v1/getFeedbackDetail?feedbackId=3', session);
  for (const { thumbnailUrl } of [...data.images, ...data.reply.images]) {
    expect((await fetch(thumbnailUrl)).headers.get('Content-Type')).toContain('image/');
  }
});

test('a birthday can be corrected once', async () => {
  const cloud = openCloud();
  const { data } = await cloud.get('user/api/v1/mall/at', await cloud.signIn('xiaohong@example.com'));
  const token = { 'X-Ecapi-Authorization': String(data.token) };
  const change = async (value: string) => {
    // The changes travel as a JSON list of keys and values inside a single form field.
    const update = { data: JSON.stringify([{ key: 'BIRTHDAY', value }]) };
    return (await cloud.post('mall/api/members/user/profile/update', update, token)).error_code;
  };
  // The second change is sent only after the first was answered. It gets 3037, and the date of the
  // first one stays.
  expect([await change('1992-03-01'), await change('1992-03-02')]).toEqual([0, 3037]);
  expect((await cloud.get('mall/api/members/user/profile', token)).data).toMatchObject({
    birthday: '1992-03-01',
    birthdayEditable: 0,
  });
});

test('other web pages that a developer visits get nothing from the cloud', async () => {
  const cloud = openCloud();
  // The chosen answer would apply to the very path that is read at the end, so its effect couldn't
  // go unnoticed.
  const body = JSON.stringify({ path: '/api/v1/userInfo', answer: '<script>alert(1)</script>' });
  // A sandbox that allows scripts but not the same origin gives the frame an origin of its own. To
  // the cloud, its request looks like that of a foreign page.
  const foreign = document.createElement('iframe');
  foreign.sandbox.add('allow-scripts');
  // With "no-cors" the browser sends the request without asking first, so the cloud itself has to
  // turn it down. The closing tag in the body is escaped, because it would otherwise end the
  // frame's script early. The message is posted whether the request succeeds or fails.
  foreign.srcdoc = `<script>
    fetch('${location.origin}/cloud/${cloud.world}/answers', { method: 'POST', mode: 'no-cors', body: '${body.replace('</', '<\\/')}' })
      .finally(() => parent.postMessage('sent', '*'));
  </script>`;
  // The listener is in place before the frame is added, so its message can't be missed.
  const sent = new Promise(resolve =>
    window.addEventListener('message', ({ data }) => data === 'sent' && resolve(data)),
  );
  document.body.append(foreign);
  onTestFinished(() => foreign.remove());
  await sent;
  // Had the answer been taken, this request would get HTML, and parsing it as JSON would fail.
  expect((await cloud.get('user/api/v1/userInfo', await cloud.signIn())).data.nickname).toBe('Robin');
});
