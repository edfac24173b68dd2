import type { LastLoginInfo } from '@norvane/sdk/src/account/LastLoginInfo';
import { countries } from '@norvane/sdk/src/region/countries/countries';
import { beforeEach, expect, test } from 'vitest';
import { LoginType, VerifyType } from './LoginType';
import { submitDisableSelector } from './submitDisableSelector';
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
  store().updateLoginType(kind, country);
  expect(store()).toMatchObject({ loginType: kind, verifyTypeTabs: tabs, verifyType: proof });
});

test('a kind that the country forbids changes nothing', () => {
  useLoginStore.setState({ password: 'typed', phone: '1' });
  const before = store();
  store().updateLoginType(EMAIL, noEmail, true);
  expect(store()).toEqual(before);
});

test.each<[string, Partial<LastLoginInfo>, typeof germany, object | undefined]>([
  ['of another country', { countryAbbr: 'FR' }, germany, undefined],
  ['with what it used', {}, germany, { verifyType: PASSWORD }],
  ['by the only way left', {}, onlyEmailCodes, { verifyType: VERIFY_CODE, verifyTypeTabs: [VERIFY_CODE] }],
  ['that is forbidden now', {}, noEmail, undefined],
])('the last sign-in %s', (_, changes, country, restored) => {
  const info: LastLoginInfo = {
    ...{ userName: 'a@b.de', loginType: 'email', verifyType: 'pwd', countryAbbr: 'DE' },
    ...changes,
  };
  expect(store().updateLastLoginInfo(info, country)).toBe(restored && EMAIL);
  if (restored) expect(store()).toMatchObject({ loginType: EMAIL, email: 'a@b.de', phone: '', ...restored });
  else expect(userNameSelector(store())).toBe('');
});

test('the form can be sent once it is complete', () => {
  const cases = [
    [{ loginType: PHONE, verifyType: VERIFY_CODE, phone: '1380013800' }, '86', true],
    [{ loginType: PHONE, verifyType: VERIFY_CODE, phone: '13800138000' }, '86', false],
    [{ loginType: PHONE, verifyType: PASSWORD, phone: '1', password: '12345' }, '49', true],
    [{ loginType: EMAIL, verifyType: PASSWORD, email: 'a@b.de', password: '123456' }, '49', false],
  ] as const;
  for (const [state, dialCode, isDisabled] of cases) {
    expect(submitDisableSelector(dialCode)({ ...store(), ...state }), JSON.stringify(state)).toBe(isDisabled);
  }
});
