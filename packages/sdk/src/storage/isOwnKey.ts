const keys = [
  'countryList',
  'countryListVersion',
  'testCountryList',
  'testcountryListVersion',
  'lastLoginRegion',
  'qx-lastLoginInfo',
  'regionList',
];
const prefixes = ['userProfile_', 'mallUserProfile_', 'mallToken_', 'messageList@', 'messageCenter@'];

/** Whether this system wrote the entry, in a store that it shares with the rest of the phone app. */
export const isOwnKey = (key: string) =>
  keys.includes(key) || prefixes.some(prefix => key.startsWith(prefix));
