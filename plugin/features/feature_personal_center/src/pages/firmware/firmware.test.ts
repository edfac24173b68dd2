/*
 * Runs the firmware pages against a simulated phone app and cloud, and checks what the user sees,
 * what the phone app is asked and which requests reach the cloud. Most tests open one device with
 * openDevice, whose helpers start an update, send events as the phone app would and end the
 * update. Answers prepared for a path replace those of the simulated cloud, by default for one
 * request, so it matters when they are set. For that reason tests often let the page come to rest
 * first. The last tests open the list of devices, or change the home that the phone app keeps.
 */
import { cloudOf } from '@norvane/devhost/cloudOf';
import type { Host, Prepare } from '@norvane/devhost/host';
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { listen } from '@norvane/devhost/testing/listen';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const [vacuum, mower, wetdryvac] = ['vacuum-1000', 'mower-1000', 'wetdryvac-1000'];
/**
 * A forced update goes to a longer path under this one, and requests to that aren't counted here.
 */
const startOf = (duid: string) => `/ota/device/${duid}/upgrade`;
const [versions, statuses] = ['/ota/firmware/updatev2', '/ota/firmware/upgrade/status'];
/**
 * The cloud answers with a list of records, in which fetchStatus looks for the one with the
 * device's duid. Hence the duid in the records that are passed in.
 */
const told = (...result: object[]) => ({ success: true, result });
/**
 * The same version that the page offers from the start. When it is still offered after an update,
 * fetchStatus takes the cloud to be lagging behind, not a new firmware to be there.
 */
const offer = { version: '1.1.0', updatable: true, currentVersion: '1.0.2' };
/** Where the machine is busy, an update of the usual speed can have ended before anybody looks. */
const [endless, atOnce] = [{ updateSpeed: 0 }, { updateSpeed: 1000 }];

/**
 * Opens the page of one device. From then on an update doesn't move by itself, so a test can look
 * at the button in peace and call finish when it wants the end.
 */
async function openDevice(duid: string, options: PhoneOptions = {}, prepare?: Prepare) {
  const data = JSON.stringify({ duid });
  const user = await openPersonalCenter({ name: 'QXFirewareUpdateDetail', data, ...options }, prepare);
  await user.cloud.set(endless);
  const button = (name: string | RegExp) => user.screen.getByRole('button', { name });
  return {
    ...user,
    button,
    /** Starts an update. The phone app only tells of what happens after its first look at the device. */
    async update() {
      // The button is disabled until a start is possible, and again after a failed start until the
      // command is dropped.
      await expect.element(button('Update Now')).toBeEnabled();
      await user.rests();
      await user.tap('Update Now');
    },
    starts: async () => (await user.cloud.requests(startOf(duid))).length,
    // The fields in more come last, so a test can replace the progress or even the duid, to send
    // an event about another device.
    hears: (status: string, more: object = {}) =>
      user.host.emit('otaUpgradeEvent', { params: { duid, status, progress: 0, ...more } }),
    // A pattern, because a percentage follows the title from 1% on.
    isDownloading: () => expect.element(button(/^Downloading/)).toBeDisabled(),
    /** The update that runs is over at once. */
    finish: () => user.cloud.set(atOnce),
    isUpToDate: () => expect.element(button('Up to Date')).toBeDisabled(),
    /** What the button says, from now on. */
    titles() {
      // A set keeps the order of first appearance, so a title that is drawn again adds nothing,
      // and tests can compare the whole sequence.
      const titles = new Set<string>();
      const { body } = user.window.document;
      const note = () => {
        // Takes the title without its dots and number, so that Downloading...37% and
        // Downloading...38% count as one.
        const [title] =
          /Please wait…|Downloading|Installing…|Up to Date|Update Now/.exec(body.textContent ?? '') ?? [];
        if (title) titles.add(title);
      };
      // The observer reports later changes alone, so the title that is already there has to be
      // noted by hand.
      note();
      new MutationObserver(note).observe(body, { subtree: true, childList: true, characterData: true });
      return titles;
    },
    /** The page doesn't wait for long until it asks again, once it has an answer. */
    hurry() {
      // These are the window's own timers, fetched before setTimeout is replaced below. Looked up
      // later, the replacement would call itself.
      const { setTimeout, setInterval, clearInterval } = user.window;
      const hurried = (work: () => void, ms = 0) => {
        // Short delays keep their length. From two seconds on, a delay is taken for the pause
        // between two questions and cut short.
        if (ms < 2000) return setTimeout(work, ms);
        // Looks every 200 ms whether the phone app still has a question to answer. The work has to
        // wait for that, or questions would overtake their own answers.
        const look = setInterval(() => {
          if (user.host.isAsked) return;
          clearInterval(look);
          work();
        }, 200);
        // Browsers draw the ids of timeouts and intervals from one pool, so the page can still
        // cancel this with clearTimeout.
        return look;
      };
      user.window.setTimeout = hurried as typeof setTimeout;
    },
  };
}

test('an update goes on while its page is left, and ends with the new version', async () => {
  const user = await openPersonalCenter({ name: 'QXFirewareUpdate' });
  // Right after the start either title can show, depending on how soon the first news comes.
  const state = user.screen.getByRole('button', { name: /^(Please|Downloading)/ });
  await user.cloud.set(endless);
  await user.sees('Living room');
  await user.misses("Sam's dryer");
  await user.tap('Living room');
  await user.sees('Latest Version: V1.1.0');
  await user.rests();
  await user.tap('Update Now');
  await expect.element(state).toBeDisabled();
  await user.sees('The device is unavailable while updating.');

  user.host.back();
  await user.tap('Living room');
  await expect.element(state).toBeVisible();
  await user.rests();
  // Listens from here on, so that the last announcement belongs to the end of the update and not
  // to its start.
  const heard = listen(user.window);
  await user.cloud.set(atOnce);
  await expect.element(user.screen.getByRole('button', { name: 'Up to Date' })).toBeDisabled();
  await expect.poll(() => heard.at(-1)).toBe('Up to Date');
  await user.sees('V1.1.0');
  // Leaving the page has to release the listener before the next visit creates one. A missing
  // release would show here as two creations in a row.
  expect(user.calls(/OtaDevice/)).toEqual([
    ['createOtaDevice', vacuum, `key-of-${vacuum}`],
    ['deallocOtaDeviceListener'],
    ['createOtaDevice', vacuum, `key-of-${vacuum}`],
  ]);
  // Coming back to the page mustn't start the update a second time.
  expect(await user.cloud.requests(startOf(vacuum))).toHaveLength(1);
});

// In none of these is the former version still updatable, so the lag rule in fetchStatus doesn't
// apply and the idle device is shown as it is. The version on the page has to stay 1.0.2, even
// where the last record names no current version.
test.each([
  { version: '1.0.2', updatable: false, currentVersion: '1.0.2' },
  { version: '1.1.0', updatable: false, currentVersion: '1.0.2' },
  { version: '', updatable: false },
])('a firmware that was withdrawn is not taken for installed: %o', async firmwareUpdateResponse => {
  const user = await openDevice(vacuum);
  await user.sees('Latest Version: V1.1.0');
  await user.rests();
  // Has to be in place before the event: IDLE makes the page ask for the offer, and that question
  // should get this answer.
  await user.cloud.answer({ path: versions, answer: told({ duid: vacuum, firmwareUpdateResponse }) });
  user.hears('IDLE');
  await user.isUpToDate();
  await user.sees('V1.0.2');
  await user.misses('Cleans along edges more thoroughly.');
  await user.misses('The device is unavailable while updating.');
});

// LOW_POWER is the seventh failure in the list of failureText, hence the (7) behind the reason.
test('a failed update says why, and the next try works', async () => {
  const user = await openDevice(vacuum);
  await user.cloud.set({ updateFailure: 'LOW_POWER', ...atOnce });
  await user.update();
  const reason = 'Low battery. Make sure the battery level is above 20% before updating.(7)';
  await user.sees(reason);
  await user.cloud.set({ updateFailure: '' });
  await user.tap('Try again');
  await user.isUpToDate();
  await user.misses(reason);
  // One start that failed and one from the dialog's button.
  expect(await user.starts()).toBe(2);
});

// Here the command itself fails, before any update runs. The failure is prepared for one request,
// so the second start gets through.
test.each([
  ['refused', { answer: { success: false, code: 'ota.err' } }, 'Firmware update failed. Please try again.'],
  ['lost', { status: 0 }, 'Network unavailable'],
])('a start that is %s is told, and can be tried again', async (_, failure, message) => {
  const user = await openDevice(vacuum);
  await user.cloud.answer({ path: startOf(vacuum), ...failure });
  await user.update();
  await user.sees(message);
  expect(user.calls(/^log$/).join('\n')).toContain('开始升级err');
  await user.tap('OK');
  await user.update();
  await user.isDownloading();
});

// After an update, the same offer is believed to be outdated for up to five answers. Three such
// answers are within that, and the next one shows the new version. With 99, the sixth raises the
// lag to 6, and the page gives in and offers the update again.
test.each([
  ['that the cloud hears of later', {}, 3, 'Up to Date'],
  ['that nobody tells', { without: 'QXNativeEventDispatch' }, 3, 'Up to Date'],
  ['without a new firmware', {}, 99, 'Update Now'],
])('the end of an update %s shows once it is sure', async (_, options, times, end) => {
  const user = await openDevice(vacuum, options);
  // Has to come before the update, because timers that are already set keep their length.
  user.hurry();
  await user.update();
  await user.isDownloading();
  await user.cloud.answer({
    path: versions,
    times,
    answer: told({ duid: vacuum, firmwareUpdateResponse: offer }),
  });
  // The watching begins, and the outdated offers are ready, before the update may end. Otherwise a
  // title that flashes up too early could be missed.
  const titles = user.titles();
  await user.finish();
  await expect.element(user.button(end)).toBeVisible();
  // Neither end may show before Installing…, which bridges the time in which the cloud lags.
  expect([...titles]).toEqual(['Downloading', 'Installing…', end]);
});

// The device goes on saying IDLE although the command was taken. As long as the command is kept,
// fetchStatus leaves it in place and counts the lag, and the button says Please wait….
test('a device that rests still after the start is waited for', async () => {
  const user = await openDevice(vacuum, { without: 'QXNativeEventDispatch' });
  await expect.element(user.button('Update Now')).toBeEnabled();
  // Offer and status are both fetched through iotGet, so the path decides which of the two is
  // answered.
  const hears = (status: string) =>
    user.host.answer('QXPluginHttpTurboModule', 'iotGet', (path: unknown) =>
      String(path).startsWith(statuses)
        ? told({ duid: vacuum, upgradeStatusResponse: { status, progress: '0' } })
        : told({ duid: vacuum, firmwareUpdateResponse: offer }),
    );
  hears('IDLE');
  await user.update();
  await expect.poll(user.starts).toBe(1);
  await user.rests();
  const titles = user.titles();
  const asked = () => user.calls(/^iotGet$/).length;
  const before = asked();
  // Makes the page ask at once, instead of after its usual pause.
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  // One look at the device takes two calls, for the offer and for the status. More than two means
  // that the page has asked again after the first look.
  await expect.poll(asked).toBeGreaterThan(before + 2);
  hears('DOWNLOADING');
  await expect.element(user.button('Downloading...')).toBeDisabled();
  // Update Now in between would mean that the start was forgotten.
  expect([...titles]).toEqual(['Please wait…', 'Downloading']);
});

test.each([
  ['an empty list', []],
  ['nothing', null],
  ['other devices alone', [{ duid: mower, firmwareUpdateResponse: offer }]],
])('a device is up to date when the cloud has %s for it', async (_, result) => {
  // The answer must be there before the page opens, because the first question already counts. So
  // the test picks the name of the cloud itself, and a random one keeps it apart from other tests.
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: versions, times: 99, answer: { success: true, result } });
  const user = await openDevice(vacuum, { world });
  await user.isUpToDate();
});

test('the notes on a firmware follow the language', async () => {
  const user = await openDevice(vacuum);
  await user.sees('Cleans along edges more thoroughly.');
  const desc = 'Reinigt Kanten gründlicher.';
  const answer = told({ duid: vacuum, firmwareUpdateResponse: { ...offer, desc } });
  await user.cloud.answer({ path: versions, times: 99, answer });
  // The phone app has to answer with the new language before the event, which makes the page ask
  // for it.
  user.host.answer('LocalizationModule', 'getLanguage', 'de');
  user.host.emit('langDidChange');
  await user.sees(desc);
});

// Without events, the page learns of the installation by asking, and returning to the foreground
// has to cause that.
test('back in the foreground, the page shows what happened meanwhile', async () => {
  const user = await openDevice(vacuum, { without: 'QXNativeEventDispatch' });
  await expect.element(user.button('Update Now')).toBeEnabled();
  const status = { status: 'INSTALLING', progress: '100', errMsg: '', errCode: '' };
  const result = [{ duid: vacuum, upgradeStatusResponse: status }];
  await user.cloud.answer({ path: statuses, times: 99, answer: { success: true, result } });
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(user.button('Installing…')).toBeDisabled();
});

test('only what the phone tells of this device counts', async () => {
  const user = await openDevice(vacuum);
  await expect.element(user.button('Update Now')).toBeEnabled();
  // Sets a known state, which the events below mustn't disturb.
  user.hears('DOWNLOADING', { progress: 37 });
  await expect.element(user.button('Downloading...37%')).toBeDisabled();
  // Four events that hearOfUpdate ignores: one about another device, one whose progress is no
  // number, one with an unknown status and one without any params.
  user.hears('FAILED', { duid: mower });
  user.hears('FAILED', { progress: 'half' });
  user.hears('EXPLODED');
  user.host.emit('otaUpgradeEvent');
  // The button limits the progress to 100, so 150 neither shows as a number nor widens the bar.
  user.hears('DOWNLOADING', { progress: 150 });
  await expect.element(user.button('Downloading...100%')).toBeDisabled();
});

test('a mower asks before it updates through mobile data', async () => {
  // An iPhone shows one dialog at a time.
  const user = await openDevice(mower, { system: 'ios' });
  // An answer without a result doesn't tell how the mower is connected, so nothing is started and
  // the user gets a message.
  await user.cloud.answer({ path: `/devices/${mower}/shadow`, answer: { success: true } });
  await user.update();
  await user.sees('Network unavailable');
  await user.tap('OK');
  const place = '48.137,11.576';
  await user.cloud.answer({
    path: `/devices/${mower}/shadow`,
    answer: { success: true, result: { 145: 3, place } },
  });
  await user.update();
  await user.tap('Later');
  // Support reads the log, and needn't know where the garden is.
  const lines = user.calls(/^info$/).join('\n');
  expect(lines).toContain('loadShadow {"145":3}');
  expect(lines).not.toContain(place);
  await expect.element(user.button('Update Now')).toBeEnabled();
  // Later has to leave the cloud alone, not just close the sheet.
  expect(await user.starts()).toBe(0);
  user.hears('FAILED');
  // The dialog waits for the sheet to go, and covers the page's own button then.
  await user.sees('Failed');
  await user.tap('Try again');
  // A new try after a failure goes through the same question, and the one start counted below
  // comes from this answer.
  await user.tap('Continue');
  await user.isDownloading();
  expect(await user.starts()).toBe(1);
});

test('a dealer installs the newest firmware once more', async () => {
  // The role is set while the phone app is prepared, so the page finds it when it opens.
  const user = await openDevice(wetdryvac, {}, host =>
    host.answer('QXProfileTurboModule', 'getUserRole', 'DEALER'),
  );
  await expect.element(user.button('Force update')).toBeEnabled();
  await user.rests();
  await user.tap('Force update');
  await user.sees('A forced update will download the latest firmware again.');
  await user.tap('OK');
  await user.isDownloading();
  await user.finish();
  // The device now has the newest version, and still the button doesn't turn to Up to Date as it
  // does for others.
  await expect.element(user.button('Force update')).toBeEnabled();
  // The next update has to stand still again, or it could be over before isDownloading looks.
  await user.cloud.set(endless);
  expect(await user.cloud.requests(`${startOf(wetdryvac)}/latest-stable`)).toHaveLength(1);

  user.hears('FAILED');
  await user.tap('Try again');
  await user.tap('OK');
  await user.isDownloading();
  expect(await user.cloud.requests(`${startOf(wetdryvac)}/latest-stable`)).toHaveLength(2);
  // Both went to the path for the newest firmware, none to the ordinary one.
  expect(await user.starts()).toBe(0);
});

test('the auto update turns back when the cloud refuses it', async () => {
  const user = await openDevice(vacuum);
  const autoUpdate = user.screen.getByRole('switch', { name: /^Auto Update/ });
  await user.cloud.answer({ path: `/user/devices/${vacuum}`, answer: { success: false } });
  await user.turn('Auto Update');
  await user.sees('The setting could not be changed. Please try again.');
  await expect.element(autoUpdate).not.toBeChecked();
  await user.tap('OK');
  await user.turn('Auto Update');
  await expect.element(autoUpdate).toBeChecked();
  // The refused change mustn't be passed on to the phone app, so there is one call for two turns
  // of the switch.
  await expect.poll(() => user.calls(/^syncDeviceListData$/)).toHaveLength(1);
});

test('an auto update that the cloud takes after the page was left is on the next time', async () => {
  const user = await openPersonalCenter({ name: 'QXFirewareUpdate' });
  await user.tap('Living room');
  // The delay lets the answer arrive after the page is gone. The change must reach the device's
  // record all the same, which the next visit shows.
  await user.cloud.answer({ path: `/user/devices/${vacuum}`, delay: 1000 });
  await user.turn('Auto Update');
  user.host.back();
  await user.tap('Living room');
  await expect.element(user.screen.getByRole('switch', { name: /^Auto Update/ })).toBeChecked();
});

test('a device that is not there is said to be missing', async () => {
  const user = await openDevice('nobody');
  await user.sees('No device');
});

test('without an answer, no device is called up to date, and no red dot goes out', async () => {
  const user = await openPersonalCenter();
  // Collects the first argument of the calls, which says whether there is a dot.
  const dots = () => user.calls(/^updateRedDot/).map(([, hasDot]) => hasDot);
  await expect.poll(dots).toEqual([true]);
  // Set after the first dot has been reported, so the questions from here on fail. A lost answer
  // must not count as nothing to update, which would report false.
  await user.cloud.answer({ path: versions, status: 0, times: 99 });
  await user.tap('Settings');
  await user.tap('Firmware Update');
  await user.tap('Kitchen');
  await user.sees('Network unavailable');
  await user.misses('Up to Date');
  expect(dots()).toEqual([true]);
});

/**
 * What the phone app keeps, by the name of the record. Both devices share one product.
 */
const homeWith = (online: boolean): Record<string, unknown> => ({
  HomeID: { homeId: 1, qxHomeId: 2 },
  HomeDevices: {
    devices: [vacuum, mower].map(duid => ({ duid, name: duid, online, productId: 'p' })),
    products: [{ id: 'p', model: 'norvane.vacuum.one' }],
  },
});
/** A phone app that keeps the home, but not the catalogue. */
const keepHome = (host: Host, online: boolean) =>
  host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) => {
    // Thrown as the phone app's refusal, while a record that it merely doesn't have comes back as
    // null.
    if (type === 'ProductResponse') throw { code: 404, message: '' };
    return homeWith(online)[String(type)] ?? null;
  });
const withoutCatalogue = (host: Host) => keepHome(host, true);

test.each([
  ['', undefined],
  [', and whose catalogue is that of the cloud,', withoutCatalogue],
])('a list that lost an answer%s shows what can be updated all the same', async (_, prepare) => {
  const world = crypto.randomUUID();
  // Fails the first question alone. The list asks a second time, and that answer brings the dots
  // of both devices.
  await cloudOf(world).answer({ path: versions, status: 0 });
  const user = await openPersonalCenter({ name: 'QXFirewareUpdate', world }, prepare);
  await user.redDots().toBe(2);
});

// The types in the records promise texts and lists, but these phone apps send numbers and objects.
// Opening and updating the device must get past both.
test.each([
  { pv: 1, newFeatureSet: 40, pictures: {} },
  { pv: 'B01', pictures: [{ colors: 5 }], productTags: {} },
])('a phone app that tells numbers for texts, or no lists, gets its device updated: %j', async odd => {
  // Pictures and tags belong to the product in the catalogue, the other fields to the device.
  const { pictures, productTags, ...device } = odd;
  const told: Record<string, unknown> = {
    HomeID: homeWith(true).HomeID,
    HomeDevices: {
      devices: [{ duid: vacuum, name: 7, online: true, productId: 'p', sn: 12345, ...device }],
      products: [{ id: 'p', model: 8 }],
    },
    ProductResponse: {
      categoryDetailList: [{ category: { code: 'c' }, productList: [{ model: 8, pictures, productTags }] }],
    },
  };
  const user = await openDevice(vacuum, {}, host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) => told[String(type)]),
  );
  await user.update();
  await user.isDownloading();
});

test('a list whose later questions fail goes on showing what can be updated', async () => {
  const user = await openPersonalCenter({ name: 'QXFirewareUpdate' });
  await user.redDots().toBe(2);
  await user.rests();
  const asked = async () => (await user.cloud.requests(versions)).length;
  // Counted once the page is at rest, so that the two requests below are surely new ones.
  const before = await asked();
  await user.cloud.answer({ path: versions, status: 0, times: 99 });
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  // The list tries twice.
  await expect.poll(asked).toBe(before + 2);
  await user.rests();
  await user.redDots().toBe(2);
});

test('a device that is back online can be updated, though the cloud cannot be asked just then', async () => {
  // The function that ends the pause exists once the phone app is prepared, hence the empty one
  // until then.
  let endPause = () => {};
  const user = await openDevice(vacuum, {}, (host, window) => {
    keepHome(host, false);
    endPause = holdTimers(window, 30_000);
  });
  await expect.element(user.button('Update Now(Device Offline)')).toBeDisabled();
  await user.rests();
  // From here the cloud gives no offer, so the button has to rely on the one that was fetched
  // while the device was offline.
  await user.cloud.answer({ path: versions, status: 0, times: 99 });
  // The home has to change before the timers run on, because the page then looks at it again.
  keepHome(user.host, true);
  endPause();
  await expect.element(user.button('Update Now')).toBeEnabled();
});

// Nobody touches the page after the network is back: the list has to ask again by itself.
test('a list that was opened offline shows what can be updated once there is network', async () => {
  const user = await openPersonalCenter({ name: 'QXFirewareUpdate' }, host => host.setOnline(false));
  await user.sees('Network unavailable');
  user.host.setOnline(true);
  await user.redDots().toBe(2);
});
