import { tableFaults } from '@norvane/sdk/src/strings/testing/tableFaults';
import { expect, test } from 'vitest';
import { messageStringTables } from './localizationStrings';

test('the tables of the message center are sound', () => {
  expect(tableFaults(messageStringTables)).toEqual([]);
});
