import { passwordHintFaults } from '@norvane/sdk/src/strings/testing/passwordHintFaults';
import { tableFaults } from '@norvane/sdk/src/strings/testing/tableFaults';
import { expect, test } from 'vitest';
import { personalCenterStringTables } from './localizationStrings';

test('the tables of the personal center are sound', () => {
  expect(tableFaults(personalCenterStringTables)).toEqual([]);
});

test('hints on new passwords tell the lengths that are accepted', () => {
  expect(passwordHintFaults(personalCenterStringTables, 'password_strong_tip')).toEqual([]);
});
