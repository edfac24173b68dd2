/*
 * Tests the host that stands in for the phone app. A typical test opens a phone, loads SDK modules
 * inside that page through moduleOf, and compares what they return, while phone.host steers the
 * app's side and phone.cloud the server's. Phones opened with the same world id share what is
 * stored, so tests about several plug-ins or a later start draw one random id and reuse it. The
 * test of blocked requests is different: it switches this very page offline through window.host,
 * and has to switch it back.
 */
import './host';
import NetInfo from '@react-native-community/netinfo';
import { expect, onTestFinished, test, vi } from 'vitest';
import { QXPluginHttpTurboModule } from '../packages/sdk/src/host/QXPluginHttpTurboModule';
import { memoryOf } from './memory';
import { parameters } from './parameters';
import { openPhone, openPlugin, type PhoneOptions } from './testing/phone';
import { pickPicture } from './testing/pickPicture';

/**
 * These are types only, so naming a module here doesn't load it into the test page. The instances
 * under test live in the page of each phone.
 */
type Http = typeof import('../packages/sdk/src/host/QXPluginHttpTurboModule');
type StateSync = typeof import('../packages/sdk/src/host/QXPluginStateSyncTurboModule');
type Profile = typeof import('../packages/sdk/src/host/QXProfileTurboModule');
type Auth = typeof import('../packages/sdk/src/host/QXAuthTurboModule');
type AppSys = typeof import('../packages/sdk/src/host/QXAppSysModule');
type Ambit = typeof import('../packages/sdk/src/host/QXAmbitAppSysTurboModule');
type DarkMode = typeof import('../packages/sdk/src/host/QXPluginDarkMode');
type Localization = typeof import('../packages/sdk/src/host/LocalizationModule');
type User = typeof import('../packages/sdk/src/host/QXAmbitUserTurboModule');

/**
 * The compiler can't link the name to the type argument, so a caller must keep the two in step; a
 * wrong pair would only show when the test runs.
 */
const moduleOf = <Module>(name: string, phone: Awaited<ReturnType<typeof openPhone>>) =>
  phone.load<Module>(`/packages/sdk/src/host/${name}.ts`);

test('a plug-in runs on the chosen system', async () => {
  const phone = await openPlugin('LoginPage', { system: 'harmony' });
  // The text is read anew at each poll, because the plug-in may still be loading when openPlugin
  // returns.
  await expect.poll(() => phone.window.document.body.textContent).toContain('欢迎来到');
});

test('a plug-in that fails at its start says why', async () => {
  const phone = await openPlugin('Teapot');
  const says = () => phone.window.document.body.textContent;
  // The reason has to appear in the page itself, where whoever adds a plug-in sees it, and it
  // names the row that is missing.
  await expect.poll(says).toContain('plugin/plugins.js has no row "Teapot"');
});

test('a module answers records in turn as object and as text, and refuses as its system does', async () => {
  const outcomes = await Promise.all(
    (['android', 'harmony'] as const).map(async system => {
      const phone = await openPhone({ system }, host => {
        host.answer('QXPluginHttpTurboModule', 'userGet', () => ({ code: 200 }));
        host.answer('QXPluginHttpTurboModule', 'userPut', () => {
          // A plain record is thrown instead of an Error, so that the test sees how each system's
          // bridge passes code and message on.
          throw { code: 7, message: 'no' };
        });
      });
      const { QXPluginHttpTurboModule: http } = await moduleOf<Http>('QXPluginHttpTurboModule', phone);
      // Copying the two fields gives a plain object, so the comparison below doesn't depend on the
      // class of the error.
      const refused = await http
        .userPut('/x', {}, {})
        .catch(error => ({ code: error.code, message: error.message }));
      const ask = () => http.userGet('/x', {}, {});
      // The two calls run one after the other, since their form depends on the order: the first
      // gives an object, the second the same record as JSON text. The refused userPut before them
      // doesn't shift this.
      return [await ask(), await ask(), refused];
    }),
  );
  // Android keeps the code 7 as a field of the error. Harmony leaves the code undefined and puts
  // the whole record into the message as JSON, so a caller there has to parse the message.
  expect(outcomes).toEqual([
    [{ code: 200 }, '{"code":200}', { code: 7, message: 'no' }],
    [{ code: 200 }, '{"code":200}', { code: undefined, message: '{"code":7,"message":"no"}' }],
  ]);
});

test.each([
  ['android', /called with 1 arguments \(expected argument count: 3\)/],
  ['ios', /^done$/],
] as const)('on %s, a call that leaves arguments out ends with %s', async (system, expected) => {
  const phone = await openPhone({ system }, host =>
    host.answer('QXPluginHttpTurboModule', 'userGet', 'done'),
  );
  const { QXPluginHttpTurboModule: http } = await moduleOf<Http>('QXPluginHttpTurboModule', phone);
  // The cast hides the two missing arguments from the compiler. Because the function is async, an
  // error thrown directly by the call also becomes a rejection, which the catch below turns into
  // its message.
  const ask = async () => (http.userGet as (path: string) => Promise<unknown>)('/x');
  expect(await ask().catch(error => error.message)).toMatch(expected);
});

test('all plug-ins of a phone see who is signed in, until somebody signs out', async () => {
  const world = crypto.randomUUID();
  const [signIn, other] = [await openPhone({ world }), await openPhone({ world })];
  const { QXPluginStateSyncTurboModule: sync, FeatureCacheType } = await moduleOf<StateSync>(
    'QXPluginStateSyncTurboModule',
    other,
  );
  const session = () => sync?.loadFeatureCache(FeatureCacheType.LoginResponse);
  // Nobody is signed in yet in this new world, so the lookup is refused with 404 rather than
  // answered with null.
  await expect(session()).rejects.toMatchObject({ code: 404 });

  const { QXAuthTurboModule } = await moduleOf<Auth>('QXAuthTurboModule', signIn);
  await QXAuthTurboModule?.loginSuccess('{"uid":7,"token":"t"}', '');
  // One phone signs in with JSON text, and the other reads the session as an object, which shows
  // that the session belongs to the world and not to a page.
  expect(await session()).toEqual({ uid: 7, token: 't' });
  await sync?.doLogout({ data: '{"uid":0}' });
  await expect(session()).rejects.toMatchObject({ code: 404 });
  // Signing out closes the plug-in that asked for it. The phone that signed in stays open,
  // although its session is gone too.
  expect([signIn.host.closed, other.host.closed]).toEqual([false, true]);
});

// An account can be named by its number, e-mail address, phone number or another sign-in name. In
// the third row, the phone is split into country code 86 and mobile 13800138000. "0" leaves nobody
// signed in.
test.each([
  ['1', { nickname: 'Robin', qxuid: '1000', country: 'DE', countrycode: '49' }],
  ['bound@example.com', { nickname: 'Sam', hasPassword: true }],
  ['+86 13800138000', { nickname: '小明', mobile: '13800138000', country: 'CN', countrycode: '86' }],
  ['apple-noa', { nickname: 'Noa', hasPassword: false }],
  ['0', null],
])('the address signs in "%s"', async (signedIn, expected) => {
  const phone = await openPhone({ signedIn, country: 'DE' });
  const { QXAmbitUserTurboModule: user } = await moduleOf<User>('QXAmbitUserTurboModule', phone);
  const info = await user?.getUserInfo(false);
  // toMatchObject needs an object to compare with, so the row without a user is checked
  // separately.
  if (expected) expect(info).toMatchObject(expected);
  else expect(info).toBeNull();
});

// The columns are the uid in the remembered session, the account in the address, and the user
// expected. Uid 1003 exists in a new cloud and 7 doesn't; naming a deleted account in the address
// doesn't help either.
test.each([
  [1003, undefined, { nickname: 'Sam' }],
  [7, undefined, null],
  [7, 'deleted@example.com', null],
])('the user %i is signed in again by a new cloud that has the account', async (uid, signedIn, expected) => {
  const world = crypto.randomUUID();
  // The session is stored before the phone opens, because the phone has to find it at its start.
  // This world's cloud has not issued the token, so the uid is what can bring the user back.
  memoryOf(world).set('session', { uid, token: 'of the old cloud' });
  const phone = await openPhone({ world, signedIn });
  const { QXAmbitUserTurboModule: user } = await moduleOf<User>('QXAmbitUserTurboModule', phone);
  const info = await user?.getUserInfo(false);
  if (expected) expect(info).toMatchObject(expected);
  else expect(info).toBeNull();
});

test('a new avatar reaches the cloud, and the phone remembers it without network', async () => {
  const phone = await openPhone({ signedIn: '1' });
  const { QXAmbitUserTurboModule: user } = await moduleOf<User>('QXAmbitUserTurboModule', phone);
  const { QXProfileTurboModule: profile } = await moduleOf<Profile>('QXProfileTurboModule', phone);
  const avatar = async (fromCloud: boolean) => String((await user?.getUserInfo(fromCloud))?.avatarurl);
  const before = await avatar(false);
  // modifyAvatar waits for a picture, so the picking has to run alongside it. Awaiting the first
  // before starting the second would block the test.
  await Promise.all([profile?.modifyAvatar(), pickPicture(phone)]);
  const after = await avatar(true);
  expect(after).not.toBe(before);
  // Fetching the address shows that the cloud serves the picture, and not just that the text of
  // the address has changed.
  expect((await fetch(after)).headers.get('Content-Type')).toBe('image/jpeg');
  phone.host.setOnline(false);
  // Offline, asking without the cloud still gives the new avatar, which proves that the earlier
  // answer was stored. Asking the cloud itself is refused with -1009 instead of falling back to
  // that copy.
  expect(await avatar(false)).toBe(after);
  await expect(avatar(true)).rejects.toMatchObject({ code: -1009 });
});

test('after a start without network, the devices come as soon as there is one', async () => {
  const phone = await openPhone({ signedIn: '1' });
  const { QXPluginStateSyncTurboModule: sync, FeatureCacheType } = await moduleOf<StateSync>(
    'QXPluginStateSyncTurboModule',
    phone,
  );
  const devices = () => sync?.loadFeatureCache(FeatureCacheType.HomeDevices);
  // The phone goes offline before the devices are first asked for, so there is no old copy to
  // return and the answer is 404. The failed attempt must not be remembered, or the second request
  // would fail as well once the network is back.
  phone.host.setOnline(false);
  await expect(devices()).rejects.toMatchObject({ code: 404 });
  phone.host.setOnline(true);
  expect(await devices()).toBeTruthy();
});

test('whoever picks no picture keeps the avatar', async () => {
  const phone = await openPhone({ signedIn: '1' });
  const { QXProfileTurboModule: profile } = await moduleOf<Profile>('QXProfileTurboModule', phone);
  const goBack = async () => {
    // Back is pressed only when the album is in the document, so that it cancels the picking and
    // doesn't reach the plug-in beforehand.
    await expect.poll(() => phone.window.document.querySelector('.album')).toBeTruthy();
    phone.host.back();
  };
  // Changing the avatar ends without an error when no picture is picked, whereas
  // getPictureBase64FromAlbum below rejects with "cancelled". A caller of the latter has to handle
  // that.
  await Promise.all([profile?.modifyAvatar(), goBack()]);
  expect(await phone.cloud.requests('/api/v1/avatar')).toEqual([]);
  // The expectation is attached before going back, so the rejection already has a handler when it
  // comes.
  const refused = expect(profile?.getPictureBase64FromAlbum()).rejects.toMatchObject({ code: 'cancelled' });
  await Promise.all([refused, goBack()]);
  expect(phone.host.closed).toBe(false);
});

test('every picture of a feedback arrives', async () => {
  const phone = await openPhone({ signedIn: '1' });
  const { QXProfileTurboModule: profile } = await moduleOf<Profile>('QXProfileTurboModule', phone);
  const { QXPluginHttpTurboModule: http } = await moduleOf<Http>('QXPluginHttpTurboModule', phone);
  const pick = async (number: number) => {
    const [picked] = await Promise.all([profile?.getPictureBase64FromAlbum(), pickPicture(phone, number)]);
    return String(picked?.path);
  };
  // The awaits in the list run in order, so the first album is finished before the second opens.
  const pictures = [await pick(1), await pick(2)];
  await http.userPostImages('/api/v1/addFeedback', pictures, { content: 'Two pictures', type: 'app' }, {});
  // The feedback is read back under id 4, and the check of its content confirms that this is the
  // one just posted. Two entries in images show that neither picture replaced the other.
  const detail = await http.userGet('/api/v1/getFeedbackDetail', { feedbackId: 4 }, {});
  expect(detail).toMatchObject({ data: { content: 'Two pictures', images: [{}, {}] } });
});

test('an update that fails tells its code, and can be tried again', async () => {
  const phone = await openPhone({ signedIn: '1' });
  const { QXProfileTurboModule: profile } = await moduleOf<Profile>('QXProfileTurboModule', phone);
  const { QXPluginHttpTurboModule: http } = await moduleOf<Http>('QXPluginHttpTurboModule', phone);
  // The emitter has to come from the phone's own page. One imported here would be another instance
  // and hear nothing of the update.
  const { DeviceEventEmitter } = await phone.load<typeof import('react-native')>('/devhost/react-native.ts');
  const heard: object[] = [];
  DeviceEventEmitter.addListener('otaUpgradeEvent', ({ params }) => heard.push(params));
  const start = () => http.iotPost('/ota/device/vacuum-1000/upgrade', {}, {});

  await profile?.createOtaDevice('vacuum-1000', 'key');
  await phone.cloud.set({ updateFailure: 'LOW_POWER' });
  await start();
  // Progress may be reported before the failure, so the newest event is the one compared.
  await expect.poll(() => heard.at(-1)).toMatchObject({ status: 'FAILED', errorCode: 'LOW_POWER' });
  // Emptying the list in place keeps the listener's reference valid, and stops events of the
  // failed attempt from satisfying the check of the second.
  heard.length = 0;
  await phone.cloud.set({ updateFailure: '' });
  await start();
  const downloads = expect.objectContaining({ duid: 'vacuum-1000', status: 'DOWNLOADING' });
  // The whole list is searched, because the update may have moved past DOWNLOADING by the time of
  // a poll.
  await expect.poll(() => heard).toContainEqual(downloads);
  profile?.deallocOtaDeviceListener();
});

test('what a person sets holds for a plug-in that is opened later', async () => {
  const world = crypto.randomUUID();
  // Each call opens another page in the same world, so the second one can know the changes only
  // from what was stored.
  const open = async () => {
    const phone = await openPhone({ world });
    const { QXAmbitAppSysTurboModule: app } = await moduleOf<Ambit>('QXAmbitAppSysTurboModule', phone);
    const { QXPluginDarkMode: look } = await moduleOf<DarkMode>('QXPluginDarkMode', phone);
    const { QXProfileTurboModule: profile } = await moduleOf<Profile>('QXProfileTurboModule', phone);
    const { QXPluginStateSyncTurboModule: sync } = await moduleOf<StateSync>(
      'QXPluginStateSyncTurboModule',
      phone,
    );
    const patched = async () => (await app?.getPluginList?.())?.filter(plugin => plugin.patchVersion).length;
    const state = () =>
      Promise.all([
        patched(),
        look?.getColorModel?.(),
        look?.getCardStyle?.(),
        profile?.getNetDataPackageProtect(),
        sync?.getAppCacheSize(),
      ]);
    return { app, look, profile, sync, state };
  };
  const { app, look, profile, sync, state } = await open();
  // In the order of state: one patched plug-in, the phone's own appearance, card style 0, no data
  // protection, and the size of the cache. The last line expects the changed value at each of
  // these places.
  expect(await state()).toEqual([1, 'default', 0, false, 12_345_678]);
  const [device] = (await app?.getPluginList?.())?.filter(plugin => plugin.patchVersion) ?? [];
  if (device) await app?.clearPluginCache?.(device);
  await look?.setColorModel('dark');
  await look?.setCardStyle?.(1);
  await profile?.setNetDataPackageProtect(true);
  await sync?.clearAppCache();
  expect(await (await open()).state()).toEqual([0, 'dark', 1, true, 0]);
});

test('other apps are not opened but recorded, and an old phone app can lack a method', async () => {
  // The level is given as text and read back below as the number 10034. "without" names one method
  // of a module, so getCardStyle remains while setCardStyle is undefined.
  const phone = await openPhone({ apiLevel: '10034', without: 'QXPluginDarkMode.setCardStyle' });
  const { Linking } = await phone.load<typeof import('react-native')>('/devhost/react-native.ts');
  const address = 'mailto:support@example.com';
  expect(await Linking.canOpenURL(address)).toBe(true);
  await Linking.openURL(address);
  await expect(Linking.openURL('')).rejects.toThrow('Could not open URL');
  // The list is compared in full: the refused call is recorded too, marked with isRefused, and the
  // question whether an address can be opened counts as a call of its own.
  expect(phone.host.calls).toEqual([
    { module: 'Linking', method: 'canOpenURL', args: [address] },
    { module: 'Linking', method: 'openURL', args: [address] },
    { module: 'Linking', method: 'openURL', args: [''], isRefused: true },
  ]);

  const { QXPluginDarkMode: look } = await moduleOf<DarkMode>('QXPluginDarkMode', phone);
  expect([typeof look?.getCardStyle, typeof look?.setCardStyle]).toEqual(['function', 'undefined']);
  const { QXAppSysModule } = await moduleOf<AppSys>('QXAppSysModule', phone);
  expect(QXAppSysModule?.apiLevel).toBe(10034);
});

test('a host question can fail, find nothing or stay open, and a constant can be missing', async () => {
  const phone = await openPhone({ signedIn: '1' });
  const { QXAmbitUserTurboModule: user } = await moduleOf<User>('QXAmbitUserTurboModule', phone);
  // Each reply replaces the one before. A function is run when the question comes, so it can throw
  // or return a promise; another value, such as null, is the answer itself.
  const ask = (reply: unknown) => {
    phone.host.answer('QXAmbitUserTurboModule', 'getUserInfo', reply);
    return user?.getUserInfo(false);
  };
  const fail = () => {
    throw { code: 5, message: 'busy' };
  };
  await expect(ask(fail)).rejects.toMatchObject({ code: 5 });
  expect(await ask(null)).toBeNull();
  // A promise that stays open can't be awaited, so it races a timer. setTimeout passes its third
  // argument to resolve, so "still open" wins after 300 ms unless the host has answered.
  const soon = new Promise(resolve => setTimeout(resolve, 300, 'still open'));
  expect(await Promise.race([ask(() => new Promise(() => {})), soon])).toBe('still open');

  // The constant is taken away before the module that reads it is loaded.
  phone.host.answer('QXAppSysModule', 'apiLevel', undefined);
  const { QXAppSysModule } = await moduleOf<AppSys>('QXAppSysModule', phone);
  expect(QXAppSysModule?.apiLevel).toBeUndefined();
});

test('a changed language reaches the open plug-ins and outlives a reload', async () => {
  const options: PhoneOptions = { world: crypto.randomUUID(), language: 'en' };
  // Both pages share the world, but only the second runs a plug-in. The language is changed in the
  // first, so the text of the second shows that the change travels between pages.
  const [settings, plugin] = [await openPhone(options), await openPlugin('LoginPage', options)];
  const isShown = (text: string) =>
    expect.poll(() => plugin.window.document.body.textContent).toContain(text);
  await isShown('Welcome to');

  const { QXProfileTurboModule } = await moduleOf<Profile>('QXProfileTurboModule', settings);
  await QXProfileTurboModule?.setLanguage('de-DE');
  await isShown('Willkommen');
  // The listener is added before the reload, so the load event can't be missed. Without this wait,
  // the last check could pass on the text of the old page.
  const reloaded = new Promise(resolve => plugin.window.frameElement?.addEventListener('load', resolve));
  plugin.window.location.reload();
  await reloaded;
  // The page was opened with "en", yet it stays German: after a reload, the stored choice counts
  // more than the language given at the start.
  await isShown('Willkommen');
});

// The columns after the system are the phone's language, its code on that system, a language to
// choose, and one that the system doesn't know. Android takes es-US and refuses es-LA; iOS does
// the reverse.
test.each([
  ['android', 'he', 'iw-IL', 'es-US', 'es-LA'],
  ['ios', 'he', 'he', 'es-LA', 'es-US'],
] as const)(
  '%s speaks as the phone until the user chooses',
  async (system, language, ofPhone, chosen, unknown) => {
    const options: PhoneOptions = { world: crypto.randomUUID(), system };
    const open = async (more: PhoneOptions = {}) => {
      const phone = await openPhone({ ...options, ...more });
      const { LocalizationModule: module } = await moduleOf<Localization>('LocalizationModule', phone);
      const { QXProfileTurboModule: app } = await moduleOf<Profile>('QXProfileTurboModule', phone);
      const spoken = () => new Promise(resolve => module?.getLanguage((_, code) => resolve(code)));
      // The pair is the user's setting and the language in force. They differ while the setting is
      // "default", as then the second is the phone's own code.
      return { module, app, now: async () => [await app?.getLanguage(), await spoken()] };
    };
    const { module, app, now } = await open({ language });
    expect(await now()).toEqual(['default', ofPhone]);
    // Setting the language through LocalizationModule changes what is spoken but leaves the user's
    // setting at "default". The profile module, used next, changes both.
    await module?.setLanguage(chosen);
    expect(await now()).toEqual(['default', chosen]);
    await app?.setLanguage(chosen);
    expect(await now()).toEqual([chosen, chosen]);
    // The two modules refuse an unknown language differently: one answers false, the other rejects
    // with code 400.
    expect(await app?.setLanguage(unknown)).toBe(false);
    await expect(module?.setLanguage(unknown)).rejects.toMatchObject({ code: 400 });

    const later = await open();
    expect(await later.now()).toEqual([chosen, chosen]);
    await later.app?.setLanguage('default');
    // The reset is made on the later phone and read on the first. It also drops the language
    // chosen through LocalizationModule, so the phone's own one is back.
    expect(await now()).toEqual(['default', ofPhone]);
  },
);

test('a page that is reloaded before it has begun still takes the language of its address', async () => {
  const world = crypto.randomUUID();
  // Another language is stored beforehand, so German can only come from the address.
  memoryOf(world).set('language', 'en');
  const frame = document.createElement('iframe');
  frame.src = `/plugin.html?${new URLSearchParams({ component: 'LoginPage', language: 'de', world })}`;
  document.body.append(frame);
  onTestFinished(() => frame.remove());
  // A new frame starts on a blank page. Polling every millisecond catches the moment when its
  // address has changed but the plug-in has hardly begun, which is when the reload has to happen.
  await expect.poll(() => frame.contentWindow?.location.pathname, { interval: 1 }).toBe('/plugin.html');
  frame.contentWindow?.location.reload();
  await expect.poll(() => frame.contentDocument?.body?.textContent).toContain('Willkommen');
});

/** Some libraries may still use `XMLHttpRequest`. */
const throughXhr = (address: string) =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    // onload also fires for an HTTP error status, so this promise rejects for a failed connection
    // and not for a refusal by the server.
    request.onload = resolve;
    request.onerror = reject;
    request.open('GET', address);
    request.send();
  });

test('offline, nothing gets through and the plug-in is told', async () => {
  const isConnected = vi.fn();
  const isTold = (flag: boolean) => expect.poll(() => isConnected.mock.lastCall).toEqual([flag]);
  // addEventListener returns the function that unsubscribes, which is run when the test ends.
  onTestFinished(NetInfo.addEventListener(state => isConnected(state.isConnected)));
  await isTold(true);
  // Three ways to the network are tried together. allSettled turns failures into statuses, so one
  // rejection doesn't hide the outcome of the others.
  const ask = () =>
    Promise.allSettled([
      throughXhr(`/cloud/${parameters.world}/requests`),
      fetch('/'),
      QXPluginHttpTurboModule.userGet('/api/v1/userInfo', {}, {}),
    ]).then(answers => answers.map(({ status }) => status));

  window.host.setOnline(false);
  // This page itself is offline now, so the network has to come back even if an expectation below
  // fails.
  onTestFinished(() => window.host.setOnline(true));
  expect(await ask()).toEqual(['rejected', 'rejected', 'rejected']);
  await isTold(false);
  window.host.setOnline(true);
  expect(await ask()).toEqual(['fulfilled', 'fulfilled', 'fulfilled']);
  await isTold(true);
});

test('a phone without network reaches no device', async () => {
  const phone = await openPhone({ signedIn: '1' });
  const { PluginHostFacade: facade } = await phone.load<
    typeof import('../packages/qxiot-sdk/src/PluginHostFacade')
  >('/packages/qxiot-sdk/src/PluginHostFacade.ts');
  const start = () =>
    new Promise(done => facade.callMethod('vacuum-1000', 'start', [], {}, isDone => done(isDone)));
  // The first value is the device's online status, the second the success flag that callMethod
  // hands to its callback. Both turn false with the phone's network, though nothing about the
  // device has changed.
  expect([await facade.getDeviceOnlineStatus('vacuum-1000'), await start()]).toEqual([true, true]);
  phone.host.setOnline(false);
  expect([await facade.getDeviceOnlineStatus('vacuum-1000'), await start()]).toEqual([false, false]);
});

test('the browser reports a refused call that nobody waits for', async () => {
  const phone = await openPhone({ signedIn: '1' }, host =>
    host.answer('QXPluginMultiDevice', 'getDeviceName', () => {
      throw { code: 5, message: 'busy' };
    }),
  );
  const { PluginHostFacade: facade } = await phone.load<
    typeof import('../packages/qxiot-sdk/src/PluginHostFacade')
  >('/packages/qxiot-sdk/src/PluginHostFacade.ts');
  // The listener sits on the phone's window, because the rejected promise belongs to that page,
  // and it is added before the call so that the event isn't missed.
  const reported = new Promise(resolve =>
    phone.window.addEventListener('unhandledrejection', ({ reason }) => resolve(reason)),
  );
  // The promise is deliberately left without await or catch, since a handler would keep the
  // browser from reporting it.
  facade.getDeviceName('vacuum-1000');
  expect(await reported).toEqual({ code: 5, message: 'busy' });
});
