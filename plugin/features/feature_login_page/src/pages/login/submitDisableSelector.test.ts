import { taiwan } from '@norvane/sdk/src/region/LocalizedCountry';
import { expect, test } from 'vitest';
import { LoginType, VerifyType } from '../../shell/LoginType';
import { useLoginStore } from '../../shell/useLoginStore';
import { submitDisableSelector } from './submitDisableSelector';

const { PHONE, EMAIL } = LoginType;
const { VERIFY_CODE, PASSWORD } = VerifyType;

test.each([
  [{ loginType: PHONE, verifyType: VERIFY_CODE, phone: '1380013800' }, '86', true],
  [{ loginType: PHONE, verifyType: VERIFY_CODE, phone: '13800138000' }, '86', false],
  [{ loginType: PHONE, verifyType: PASSWORD, phone: '1', password: '12345' }, '49', true],
  [{ loginType: PHONE, verifyType: VERIFY_CODE, phone: 'a@b.de' }, '49', true],
  [{ loginType: EMAIL, verifyType: PASSWORD, email: 'a@b.de', password: '123456' }, '49', false],
])('the form %o with the dial code %s is incomplete: %s', (state, code, isDisabled) => {
  const form = { ...useLoginStore.getInitialState(), ...state, region: { ...taiwan, code } };
  expect(submitDisableSelector(form)).toBe(isDisabled);
});
