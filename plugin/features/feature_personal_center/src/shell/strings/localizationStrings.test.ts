import { tableFaults } from '@norvane/sdk/src/strings/testing/tableFaults';
import { expect, test } from 'vitest';
import { personalCenterStringTables } from './localizationStrings';

test('the tables of the personal center are sound', () => {
  expect(tableFaults(personalCenterStringTables)).toEqual([]);
});
