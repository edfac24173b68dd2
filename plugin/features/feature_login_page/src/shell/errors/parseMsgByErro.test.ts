import { afterEach, expect, test } from 'vitest';
import { localizationStrings } from '../strings/localizationStrings';
import { parseMsgByErro } from './parseMsgByErro';

afterEach(() => localizationStrings.setLanguage('en'));

const offline = 'Network unavailable';

test.each([
  ['a code of the server', { type: 2, code: 2005 }, 'Verification code expired or incorrect'],
  ['a code that leads to a page of its own', { type: 2, code: 2031 }, offline],
  ['a code that came as text', { type: 2, code: '2005' }, offline],
  ['a condition of our own', { type: 3, code: 101 }, 'CAPTCHA error'],
  ['a missing identity app', { type: 8, code: 'C0412002' }, '您未安装国家网络身份认证App'],
  ['an authorisation without network', { type: 10, code: 2 }, offline],
  ['an authorisation that was refused', { type: 6, code: 2 }, 'Authorization failed'],
  ['no network', { type: 1, code: 400 }, offline],
  ['an ordinary error', new Error('{"msg":"secret"}'), offline],
  ['nothing', undefined, offline],
])('%s is told in words', (_, error, text) => expect(parseMsgByErro(error)).toBe(text));

test('the words follow the language', () => {
  localizationStrings.setLanguage('de');
  expect(parseMsgByErro({ type: 2, code: 2016 })).toBe('Falsches Passwort');
});
