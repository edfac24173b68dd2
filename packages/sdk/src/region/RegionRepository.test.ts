import { openPhone, type Phone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { quick } from '../limits/limits';
import { hurry } from '../testing/hurry';

const sdk = '/packages/sdk/src';

async function regionsOn(phone: Phone, kept: Record<string, string> = {}) {
  const { QXStorage } = await phone.load<typeof import('../storage/QXStorage')>(
    `${sdk}/storage/QXStorage.ts`,
  );
  const store = new QXStorage('qx_feature_storage');
  for (const [key, text] of Object.entries(kept)) await store.setStringAsync(key, text);
  const { getRegionRepository } = await phone.load<typeof import('../composition/getRegionRepository')>(
    `${sdk}/composition/getRegionRepository.ts`,
  );
  return { store, regions: getRegionRepository() };
}

test.each<[string | undefined, PhoneOptions, string]>([
  [undefined, { country: 'DE' }, 'DE'],
  ['FR', { country: 'US' }, 'FR'],
  ['TW', { country: 'DE' }, 'DE'],
  ['FR', { country: 'TW' }, 'TW'],
  ['TW', { country: 'TW' }, 'TW'],
  ['null', { country: 'DE' }, 'DE'],
  // The cloud's list may have it.
  ['AA', { country: 'DE' }, 'AA'],
  [undefined, { without: 'QXAuthTurboModule' }, 'US'],
])('after a sign-in in %s, a phone with %o starts in %s', async (last, options, expected) => {
  const phone = await openPhone(options);
  const { regions } = await regionsOn(phone, last ? { lastLoginRegion: last } : {});
  expect(await regions.getDefaultRegion()).toBe(expected);
});

test('a phone that tells late where it is corrects what stood in', async () => {
  const phone = await openPhone();
  hurry(phone.window, quick);
  const told = Promise.withResolvers<string>();
  phone.host.answer('QXAuthTurboModule', 'getDefaultRegion', () => told.promise);
  const { regions } = await regionsOn(phone);
  const corrections: string[] = [];
  expect(await regions.getDefaultRegion(abbr => corrections.push(abbr))).toBe('US');
  told.resolve('DE');
  await expect.poll(() => corrections).toEqual(['DE']);
});

const country = {
  abbr: 'AA',
  code: '1',
  region: 'eu',
  mobileCodeAuthEnabled: false,
  mobilePwdAuthEnabled: true,
  emailCodeAuthEnabled: true,
  emailPwdAuthEnabled: true,
};
const newer = { countries: [country], i18n: [{ lang: 'en', names: [{ abbr: 'AA', name: 'Newland' }] }] };

async function zipped(value: object): Promise<string> {
  const stream = new Blob([JSON.stringify(value)]).stream().pipeThrough(new CompressionStream('gzip'));
  const bytes = new Uint8Array(await new Response(stream).arrayBuffer());
  return btoa(String.fromCharCode(...bytes));
}

async function offer(phone: Phone, list: object) {
  await phone.cloud.answer({
    path: '/api/v1/country/version',
    times: 9,
    answer: { code: 200, data: { v: 7 } },
  });
  const data = { d: await zipped(list) };
  await phone.cloud.answer({ path: '/api/v1/country/list', times: 9, answer: { code: 200, data } });
}

test("the server's newer list is used, kept, and then served from the phone", async () => {
  const phone = await openPhone();
  await offer(phone, newer);
  const { regions, store } = await regionsOn(phone);
  const names = async () => (await regions.getCountryListByLanguage('fr')).map(({ name }) => name);
  // If the cloud answers too late for one call, the next call gets the new list.
  await expect.poll(names).toEqual(['Newland']);
  await expect.poll(() => store.getStringAsync('countryListVersion')).toBe('7');
  expect(await names()).toEqual(['Newland']);
  expect(await phone.cloud.requests('/api/v1/country/list')).toHaveLength(1);
});

test.each([
  ['that is no JSON', '{"countr'],
  ['without countries', '{"countries":[],"i18n":[]}'],
  [
    'with a country that nobody could sign in to',
    JSON.stringify({ ...newer, countries: [{ abbr: 'US', code: '1' }] }),
  ],
])('a kept list %s makes way for the sound one of the same version', async (_, countryList) => {
  const phone = await openPhone();
  await offer(phone, newer);
  const { regions, store } = await regionsOn(phone, { countryList, countryListVersion: '7' });
  const names = async () => (await regions.getCountryListByLanguage('fr')).map(({ name }) => name);
  await expect.poll(names).toEqual(['Newland']);
  await expect.poll(() => store.getStringAsync('countryList')).toBe(JSON.stringify(newer));
});

test('a list without names borrows those at hand and is not kept', async () => {
  const phone = await openPhone();
  await offer(phone, { countries: [{ ...country, abbr: 'FR' }] });
  const { regions, store } = await regionsOn(phone);
  expect(await regions.getCountryListByLanguage('de')).toMatchObject([{ abbr: 'FR', name: 'Frankreich' }]);
  expect(await store.getStringAsync('countryList')).toBeUndefined();
});

test('names that are no texts count as missing', async () => {
  const phone = await openPhone();
  const names = [null, 'AA', { abbr: 'AA', name: 5 }, { abbr: 'US', name: 'USA', spell: 5, code: 5 }];
  const list = { countries: [country, { ...country, abbr: 'US' }], i18n: [{ lang: 'en', names }] };
  const { regions } = await regionsOn(phone, { countryList: JSON.stringify(list), countryListVersion: '9' });
  expect(await regions.getCountryListByLanguage('en')).toEqual([
    country,
    { ...country, abbr: 'US', name: 'USA' },
  ]);
});

test('a country without a name stays the country that it is', async () => {
  const phone = await openPhone();
  const list = {
    countries: [country, { ...country, abbr: 'US' }],
    i18n: [{ lang: 'en', names: [{ abbr: 'US', name: 'USA' }] }],
  };
  const { regions } = await regionsOn(phone, { countryList: JSON.stringify(list), countryListVersion: '9' });
  expect(await regions.getCountryByAbbrAndLanguage('AA', 'en')).toEqual(country);
});

const never = () => new Promise(() => {});
const refuse = () => {
  throw new Error('no');
};
const brokenStore = (reply: () => unknown) => (phone: Phone) => {
  phone.host.answer('EncryptedKvNative', 'getString', reply);
  phone.host.answer('EncryptedKvNative', 'setString', reply);
};
const brokenHost = (reply: unknown) => (phone: Phone) => {
  phone.host.answer('QXAuthTurboModule', 'getDefaultRegion', reply);
  phone.host.answer('QXPluginStateSyncTurboModule', 'getUseTestEnvironment', reply);
};
const brokenCloud = (answer: object) => (phone: Phone) =>
  phone.cloud.answer({ path: '/api/v1/country/version', times: 9, ...answer });

test.each<[string, (phone: Phone) => unknown]>([
  ['a store that stays silent', brokenStore(never)],
  ['a store that refuses', brokenStore(refuse)],
  ['a host that stays silent', brokenHost(never)],
  ['a host that refuses', brokenHost(refuse)],
  ['a host that knows nothing', brokenHost(null)],
  ['a cloud that answers too late', brokenCloud({ delay: 5000 })],
  ['a cloud without a version', brokenCloud({ answer: { code: 200, data: { v: null } } })],
  ['a cloud without countries', phone => offer(phone, { countries: [null], i18n: null })],
  ['a cloud without anything', phone => offer(phone, {})],
  [
    'a cloud without the ways to sign in',
    phone => offer(phone, { ...newer, countries: [{ abbr: 'US', code: '1', region: 'us' }] }),
  ],
])('with %s, people sign in where they are used to', async (_, breakDown) => {
  const phone = await openPhone();
  hurry(phone.window, quick);
  await breakDown(phone);
  const { getRegionRepository } = await phone.load<typeof import('../composition/getRegionRepository')>(
    `${sdk}/composition/getRegionRepository.ts`,
  );
  const regions = getRegionRepository();
  const country = regions.getCountryAtHand('de');
  const countries = regions.getCountriesAtHand('de');
  expect(country).toMatchObject({ abbr: 'US', name: 'USA' });
  expect(await regions.getDefaultRegion()).toBe('US');
  expect(await regions.getCountryListByLanguage('de')).toEqual(countries);
  expect(await regions.getCountryByAbbrAndLanguage('US', 'de')).toEqual(country);
  expect(await regions.getDataCenterUrl('DE')).toMatch(/eu$/);
});

test('a phone of HarmonyOS is not asked for a region', async () => {
  const phone = await openPhone({ system: 'harmony' }, host =>
    host.answer('QXAuthTurboModule', 'getDefaultRegion', 'DE'),
  );
  const { regions } = await regionsOn(phone);
  expect(regions.getCountryAtHand('zh-Hans').abbr).toBe('CN');
  expect(await regions.getDefaultRegion()).toBe('CN');
});

test.each([
  ['no server', {}],
  ['a damaged list', { countryList: '{"countr', countryListVersion: '9' }],
])('with %s, the built-in list serves', async (_, kept) => {
  const phone = await openPhone();
  await phone.cloud.answer({ path: '/api/v1/country/version', times: 9, status: 0 });
  const { regions } = await regionsOn(phone, kept);
  expect(await regions.getCountryByAbbrAndLanguage('AT', 'de')).toMatchObject({
    name: 'Österreich',
    code: '43',
  });
  expect(await regions.getCountryByAbbrAndLanguage('XX', 'de')).toMatchObject({ abbr: 'US' });
  expect(await regions.getCountryByCodeAndLanguage('7', 'en')).toMatchObject({ abbr: 'KZ' });
  expect(await regions.getCountryByCodeAndLanguage('886', 'en')).toMatchObject({ abbr: 'TW', region: 'US' });
});

test('each country has its data centre, and the test environment of a test build one for all', async () => {
  const centresOn = async (options: PhoneOptions) => {
    const phone = await openPhone(options, host =>
      host.answer('QXPluginStateSyncTurboModule', 'getUseTestEnvironment', true),
    );
    const { regions } = await regionsOn(phone);
    const addresses = ['cn', 'DE', 'RU', 'US', 'XX'].map(abbr => regions.getDataCenterUrl(abbr));
    return (await Promise.all(addresses)).map(address => address.split('/').pop());
  };
  expect(await centresOn({})).toEqual(['cn', 'eu', 'ru', 'us', 'us']);
  expect(new Set(await centresOn({ testBuild: '1' }))).toEqual(new Set(['test']));
});

test('looking a country up leaves sign-ins where they are', async () => {
  const phone = await openPhone({ country: 'DE' });
  const { regions } = await regionsOn(phone);
  const { gereralAccountClient } = await phone.load<typeof import('../composition/gereralAccountClient')>(
    `${sdk}/composition/gereralAccountClient.ts`,
  );
  await regions.getRegionList();
  expect((await phone.cloud.requests('/api/v1/country/version'))[0]?.api).toBe('eu');
  await gereralAccountClient.get('/x');
  expect((await phone.cloud.requests('/x'))[0]?.api).toBe('cn');
});
