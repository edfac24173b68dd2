import { expect, test } from 'vitest';
import { spinner } from './spinner';

test('themes write their colours in capitals too, and without alpha', () => {
  expect(spinner('#FFFFFF')).toEqual(spinner('#ffffffff'));
  expect(spinner('#FFFFFF')).not.toEqual(spinner('#000000'));
});
