import { QXApiExecption } from '@norvane/sdk/src/errors/QXApiExecption';
import { afterEach, expect, test } from 'vitest';
import { localizationStrings } from '../strings/localizationStrings';
import { parseMsgByErro } from './parseMsgByErro';

afterEach(() => localizationStrings.setLanguage('en'));

const offline = 'Network unavailable';

test.each([
  ['a code of the server', new QXApiExecption(2, 2005, ''), 'Verification code expired or incorrect'],
  ['a code that leads to a page of its own', new QXApiExecption(2, 2031, ''), offline],
  ['a code that came as text', new QXApiExecption(2, '2005', ''), offline],
  ['a condition of our own', new QXApiExecption(3, 101, ''), 'CAPTCHA error'],
  ['a missing identity app', new QXApiExecption(8, 'C0412002', ''), '您未安装国家网络身份认证App'],
  ['an authorisation without network', new QXApiExecption(10, 2, ''), offline],
  ['the same on Android', new QXApiExecption(10, '2', ''), offline],
  ['an authorisation that was refused', new QXApiExecption(6, 2, ''), 'Authorization failed'],
  ['no network', new QXApiExecption(1, 400, ''), offline],
  ['an ordinary error', new Error('{"msg":"secret"}'), offline],
  ['nothing', undefined, offline],
])('%s is told in words', (_, error, text) => expect(parseMsgByErro(error).read()).toBe(text));

test('the words follow the language', () => {
  localizationStrings.setLanguage('de');
  expect(parseMsgByErro(new QXApiExecption(2, 2016, '')).read()).toBe('Falsches Passwort');
});
