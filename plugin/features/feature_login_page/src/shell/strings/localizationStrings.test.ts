import { passwordHintFaults } from '@norvane/sdk/src/strings/testing/passwordHintFaults';
import { tableFaults } from '@norvane/sdk/src/strings/testing/tableFaults';
import { expect, test } from 'vitest';
import { loginStringTables } from './localizationStrings';

test('the tables of the sign-in pages are sound', () => {
  expect(tableFaults(loginStringTables)).toEqual([]);
});

test('hints on new passwords tell the lengths that are accepted', () => {
  expect(passwordHintFaults(loginStringTables, 'password_ruler')).toEqual([]);
});
