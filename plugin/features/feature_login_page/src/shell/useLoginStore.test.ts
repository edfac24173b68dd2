import type { LastLoginInfo } from '@norvane/sdk/src/account/LastLoginInfo';
import { countries } from '@norvane/sdk/src/region/countries/countries';
import { beforeEach, expect, test } from 'vitest';
import { noConsents } from './koreanConsents';
import { LoginType, VerifyType } from './LoginType';
import { useLoginStore, userNameSelector } from './useLoginStore';

const { PHONE, EMAIL } = LoginType;
const { VERIFY_CODE, PASSWORD } = VerifyType;

function countryOf(abbr: string) {
  const country = countries.find(candidate => candidate.abbr === abbr);
  if (!country) throw new Error(abbr);
  return country;
}
const china = countryOf('CN');
const germany = countryOf('DE');
const onlyEmailCodes = { ...germany, emailPwdAuthEnabled: false };
const noEmail = { ...onlyEmailCodes, emailCodeAuthEnabled: false };

const store = () => useLoginStore.getState();
beforeEach(() => useLoginStore.setState(useLoginStore.getInitialState(), true));

test.each([
  [EMAIL, china, [PASSWORD], PASSWORD],
  [PHONE, china, [VERIFY_CODE, PASSWORD], VERIFY_CODE],
  [PHONE, germany, [VERIFY_CODE, PASSWORD], PASSWORD],
  [EMAIL, germany, [VERIFY_CODE, PASSWORD], VERIFY_CODE],
])('account kind %s gets the proofs of its country', (kind, country, tabs, proof) => {
  store().countryChosen(country);
  store().updateLoginType(kind);
  expect(store()).toMatchObject({ loginType: kind, verifyTypeTabs: tabs, verifyType: proof });
});

test('a kind that the country forbids changes nothing', () => {
  store().countryChosen(noEmail);
  useLoginStore.setState({ password: 'typed', phone: '1' });
  const before = store();
  store().updateLoginType(EMAIL);
  expect(store()).toEqual(before);
});

const filled = {
  loginType: PHONE,
  phone: '0171555',
  email: 'a@b.de',
  password: 'typed',
  agreementChecked: true,
  koreanConsents: { userAgreement: true, age: true },
};
const noConsent = { agreementChecked: false, koreanConsents: noConsents };

test.each([
  ['another', china, { ...noConsent, loginType: PHONE, phone: '', email: 'a@b.de', password: '' }],
  ['the same', germany, { ...noConsent, loginType: EMAIL, phone: '0171555', password: '' }],
])('choosing %s country takes back what was given for the one before', (_, country, expected) => {
  store().countryChosen(germany);
  useLoginStore.setState(filled);
  store().countryChosen(country);
  expect(store()).toMatchObject({ region: country, ...expected });
});

test('news of the chosen country leave the form alone, unless it no longer signs in there', () => {
  store().countryChosen(germany);
  useLoginStore.setState({ ...filled, loginType: EMAIL, verifyType: VERIFY_CODE });
  store().countryCorrected(onlyEmailCodes);
  expect(store()).toMatchObject({ ...filled, loginType: EMAIL, verifyTypeTabs: [VERIFY_CODE] });
  store().countryCorrected(noEmail);
  expect(store()).toMatchObject({ ...noConsent, loginType: PHONE, verifyType: PASSWORD, password: '' });
});

test.each<[string, Partial<LastLoginInfo>, typeof germany, object | undefined]>([
  ['of another country', { countryAbbr: 'FR' }, germany, undefined],
  ['with what it used', {}, germany, { verifyType: PASSWORD }],
  ['by the only way left', {}, onlyEmailCodes, { verifyType: VERIFY_CODE, verifyTypeTabs: [VERIFY_CODE] }],
  ['that is forbidden now', {}, noEmail, undefined],
])('the last sign-in %s', (_, changes, country, restored) => {
  store().countryChosen(country);
  store().updateLastLoginInfo({
    userName: 'a@b.de',
    loginType: 'email',
    verifyType: 'pwd',
    countryAbbr: 'DE',
    ...changes,
  });
  if (restored) expect(store()).toMatchObject({ loginType: EMAIL, email: 'a@b.de', phone: '', ...restored });
  else expect(userNameSelector(store())).toBe('');
});
