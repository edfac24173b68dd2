import { afterEach, expect, test } from 'vitest';
import { commonLocalizationStrings } from '../strings/commonLocalizationStrings';
import { formatDateTime, getDate } from './dates';
import { countryCodeAddPlus, phoneCountryCodeAddPlus } from './dialCodes';
import { fillIn } from './fillIn';
import { formatString } from './formatString';
import { fromTheRight } from './fromTheRight';
import { InputValidateUtil as util } from './InputValidateUtil';
import { keptTogether } from './keptTogether';
import { maskString } from './maskString';
import { nationalNumber } from './nationalNumber';
import { plainDigits } from './plainDigits';
import { withoutBlanks } from './withoutBlanks';

afterEach(() => commonLocalizationStrings.setLanguage('en'));

test.each([
  ['phone', util.checkPhone, ['123456', '1234567890123'], ['12345', '12345678901234', '+123456', undefined]],
  ['e-mail', util.checkEmailFormat, ['a.b+c@d-e.co.uk'], ['a@b', 'a..b@c.de', 'a b@c.de', 'a@b.de\n']],
  [
    'password',
    util.checkPasswordFormat,
    ['Aa345678', 'abcdefg1é', `Aa1${'x'.repeat(17)}`],
    ['Aa34567', 'AAAA1111', 'aaaa aaa1', `Aa1${'x'.repeat(18)}`, 'Aa345678\n'],
  ],
  ['code', util.checkSmsCode, ['123456', '12345678'], ['12345', '123 456']],
] as const)('accepts and refuses a %s', (_, check, good, bad) => {
  expect(good.filter(text => !check(text))).toEqual([]);
  expect(bad.filter(text => check(text))).toEqual([]);
});

test('a Chinese phone number has eleven characters, any other at least one', () => {
  const cases = [
    ['13800138000', '86'],
    ['1380013800', '86'],
    ['1', '49'],
    ['', '49'],
  ] as const;
  expect(cases.map(([phone, code]) => util.checkPhoneFormat(phone, code))).toEqual([
    true,
    false,
    true,
    false,
  ]);
});

test('masks keep the ends', () => {
  expect(['13800138000', '123456789', '1234', '123', '', 13800138000].map(util.maskPhoneNumber)).toEqual([
    '138*****000',
    '12*****89',
    '1234',
    '123',
    '',
    '',
  ]);
  expect(['ab@c.de', 'abc@d.ef', 'none'].map(util.maskEmail)).toEqual(['ab@c.de', 'a*c@d.ef', 'none']);
  expect([maskString('secret', 'start', 2), maskString('secret', 'end', 9, '#')]).toEqual([
    '**cret',
    '######',
  ]);
});

test('blanks of keyboards and address books are dropped', () => {
  expect(['user@example.com ', '\u202a138 0013\u00a08000\u202c'].map(withoutBlanks)).toEqual([
    'user@example.com',
    '13800138000',
  ]);
});

test.each([
  ['+86 13800138000', '86', '13800138000'],
  ['138-0013-8000', '86', '13800138000'],
  ['+1 (555) 010-0123', '1', '5550100123'],
  ['1-555.010.0123', '1', '5550100123'],
  ['125550123', '1', '125550123'],
  ['+١ ٥٥٥ ٠١٠ ٠١٢٣', '1', '5550100123'],
  ['+49 (0)171/555', '49', '171555'],
  ['0049 171 555', '49', '171555'],
  ['001 555 010 0123', '1', '5550100123'],
  ['0086 171 555', '49', '0086171555'],
  ['86555', '86', '86555'],
  ['+49 171 555', '86', '+49171555'],
  ['+86 (138) 0013-8000', undefined, '+8613800138000'],
  ['first.last@my-site.com', '1', 'first.last@my-site.com'],
])('%j beside the dial code %s is the number %s', (text, dialCode, number) => {
  expect(nationalNumber(text, dialCode)).toBe(number);
});

test('the digits of any script that phones write are understood, and nothing else is touched', () => {
  const scripts =
    'arab arabext deva beng guru gujr orya tamldec telu knda mlym thai laoo tibt mymr khmr fullwide'.split(
      ' ',
    );
  const digits = scripts.map(script =>
    new Intl.NumberFormat(`en-u-nu-${script}`, { useGrouping: false }).format(9876543210),
  );
  expect(new Set([...digits, '9876543210']).size).toBe(scripts.length + 1);
  expect(new Set(digits.map(plainDigits))).toEqual(new Set(['9876543210']));
  const words = 'Straße 7, 三楼 ½ ئ ۽ ๏';
  expect(plainDigits(words)).toBe(words);
});

test('no line ends within an E-Mail or before the unit of a countdown', () => {
  expect(
    ['Per E-Mail-Adresse', 'Neu (58 s)', '重新获取（58 秒）', 'USB-C (2 of 3)'].map(keptTogether),
  ).toEqual(['Per E\u2011Mail-Adresse', 'Neu (58\u00a0s)', '重新获取（58\u00a0秒）', 'USB-C (2 of 3)']);
});

test('a line that begins with a foreign name runs from the right, unless all of it is foreign', () => {
  const marked = ['Kim يشارك', '“Ким” משתף', 'شكرا\nKim يشارك'];
  expect(marked.map(text => fromTheRight(text).indexOf('\u200f'))).toEqual([0, 0, 5]);
  const plain = ['يشارك Kim', '3 يشارك', 'Kim (Anna).', '+86 138', 'شكرا\nThank you!\n20 %'];
  expect(plain.map(fromTheRight)).toEqual(plain);
});

test('compounds part at their hyphen, whatever accents they have', () => {
  const compounds = ['telefonszám-formátum', 'conectați-vă', 'kávé-tea', 'часы-будильник'];
  expect(compounds.map(keptTogether)).toEqual(compounds);
});

test('placeholders take values as they are', () => {
  expect(formatString('{0} {1} {0} {2} {00}', '$&', 2, undefined)).toBe('$& 2 $& {2} {00}');
  expect(fillIn('%@, %i, %@', '$& %i', 2)).toBe('$& %i, 2, %@');
});

test('dates are read in seconds or milliseconds', () => {
  const moment = new Date(2024, 2, 5, 9, 7, 3).getTime();
  expect(getDate(moment)).toBe('2024/03/05 09:07');
  expect(getDate(String(moment / 1000), { format: 'YYYY-MM-DD HH:mm:ss', timeSeparator: '.' })).toBe(
    '2024-03-05 09.07.ss',
  );
  expect([getDate(0), getDate(''), getDate('soon')]).toEqual(['', '', '']);
  expect(formatDateTime(moment)).toBe('2024/3/5 9:07');
  const thisYear = new Date();
  thisYear.setMonth(0, 2);
  thisYear.setHours(23, 5);
  expect(formatDateTime(thisYear.getTime())).toBe('1/2 23:05');
  expect([formatDateTime(''), formatDateTime('soon')]).toEqual(['', '']);
});

test('numbers with their plus read the same in a line from right to left', () => {
  expect([countryCodeAddPlus('86'), phoneCountryCodeAddPlus('138', '86')]).toEqual(['+86', '+86 138']);
  commonLocalizationStrings.setLanguage('ar');
  expect([countryCodeAddPlus('86'), phoneCountryCodeAddPlus('138', '86')]).toEqual([
    '\u200e+86',
    '\u200e+86 138',
  ]);
});
