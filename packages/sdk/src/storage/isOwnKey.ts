const keys = [
  'countryList',
  'countryListVersion',
  'testCountryList',
  'testcountryListVersion',
  'lastLoginRegion',
  'qx-lastLoginInfo',
  'regionList',
  'mallEntryConfigs',
  'mallEntryConfigs_timestamp',
  'QXStorageKey_ProductSugSelectProduct',
];
const prefixes = ['userProfile_', 'mallUserProfile_', 'mallToken_', 'messageList@', 'messageCenter@'];

/** Whether the entry belongs to this system, in the store that the whole phone app shares. */
export const isOwnKey = (key: string) =>
  keys.includes(key) || prefixes.some(prefix => key.startsWith(prefix));
