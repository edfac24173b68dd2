import { expect, test } from 'vitest';
import { modalSize } from './modalSize';

const upright = { width: 360, height: 800 };
const turned = { width: 568, height: 320 };

test.each([
  ['between the bars of a phone', upright, { width: 360, height: 728 }, upright],
  ['beside the bar of a turned phone', turned, { width: 520, height: 296 }, turned],
  ['above another app', upright, { width: 360, height: 380 }, { width: 360, height: 380 }],
  ['beside another app', turned, { width: 280, height: 296 }, { width: 280, height: 320 }],
])('a modal of a window %s covers what it can', (_, screen, window, expected) => {
  expect(modalSize(screen, window)).toEqual(expected);
});
