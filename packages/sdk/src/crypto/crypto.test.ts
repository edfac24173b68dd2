/*
 * Checks the encryption, decoding and random strings of this folder against fixed examples.
 */
import { expect, test, vi } from 'vitest';
import { aesDecrypt, aesEncryptString, getOriginalKey } from './aes';
import { base64GzipDecode } from './base64GzipDecode';
import { bytesOfBase64 } from './bytesOfBase64';
import { generateRandomLetterString } from './generateRandomLetterString';

test('passwords are encrypted as the cloud reads them', () => {
  // With a rotation of 5, 'abcde' moves from the start to the end. The 16 characters stay 16
  // bytes, a valid AES key length.
  const key = getOriginalKey('abcdefghijklmnop');
  expect(key).toBe('fghijklmnopabcde');
  const encrypted = aesEncryptString('Pässwörd 1', key);
  expect(encrypted).toBe('SYss7UdB7+eJSIP3rp8hmw==');
  expect(aesDecrypt(encrypted, key)).toBe('Pässwörd 1');
});

test('a packed document is read with its umlauts', async () => {
  const packed = 'H4sIAAAAAAAAA6tWykvMTVWyUjo8rbgktagoNTM5Q6kWAFC5LawWAAAA';
  expect(await base64GzipDecode(packed)).toBe('{"name":"Österreich"}');
});

// The same bytes with padding, with line breaks, and without padding.
test.each(['dG9rZW46eA==', 'dG9r\nZW46\neA==\n', 'dG9rZW46eA'])('%j reads as phones mean it', text => {
  expect(new TextDecoder().decode(bytesOfBase64(text))).toBe('token:x');
});

test('every letter is as likely as any other', () => {
  const draws = 8 * 62;
  let next = 0;
  // Replaces chance with 496 evenly spaced values. Times 62, they give (n + 0.5) / 8, so draws 0
  // to 7 pick the first letter, 8 to 15 the second, and so on: eight of each.
  const source = vi.spyOn(Math, 'random').mockImplementation(() => (next++ + 0.5) / draws);
  const drawn = generateRandomLetterString(draws);
  source.mockRestore();
  const counts = Map.groupBy(drawn, letter => letter);
  expect(counts.size).toBe(62);
  expect(new Set([...counts.values()].map(({ length }) => length))).toEqual(new Set([8]));
});
