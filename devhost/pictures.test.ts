import { expect, test } from 'vitest';
import bin from '../packages/qxiot-sdk/src/ui/assets/images/general/ic_search_setting_delete.png';

test('a program may take its pictures by require, as on phones', () => {
  // One that is commented out needn't exist: require('./lost.png')
  const taken = {
    // These names look like the ends of a comment.
    'image/*': require('../packages/qxiot-sdk/src/ui/assets/images/general/ic_search_setting_delete.png'),
    '*/*': undefined,
  };
  expect(taken['image/*']).toBe(bin);
});
