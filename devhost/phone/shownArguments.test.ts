import { expect, test } from 'vitest';
import { shownArguments } from './shownArguments';

test.each([
  ['loginSuccess', ['{"uid":7,"token":"secret","qxiot":{"h":"secret"}}', 'https://eu'], '{"uid":7,'],
  [
    'userPostV2',
    ['/api/v3/key/sign?s=secret', undefined, { headers: { 'X-TOVRA-K': 'secret' } }],
    '/key/sign',
  ],
  ['apiDigestBase64', ['/sms/code/send::{"captcha":{"token":"secret"}}', 1], '::{'],
  ['apiCodecBase64', ['content', 'secret', false], 'content'],
  ['warn', ['App', '[a text of its own]'], '[a text of its own]'],
])('the shown arguments of %s keep its secrets', (method, args, expected) => {
  const shown = shownArguments({ module: 'QXModule', method, args });
  expect(shown).toContain(expected);
  expect(shown).not.toContain('secret');
});
