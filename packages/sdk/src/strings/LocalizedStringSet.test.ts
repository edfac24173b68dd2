import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { commonStringTables } from './commonStringTables';
import { localizedStringSet } from './LocalizedStringSet';
import { tableFaults } from './testing/tableFaults';

test('what a language lacks is read in English, then in simplified Chinese', () => {
  const set = localizedStringSet({
    de: () => ({ own: 'eigen', marked: 'bald ###', empty: '', last: '###', beyond: 'mehr' }),
    en: () => ({ own: 'own', marked: 'soon', empty: 'none', missing: 'lost', last: '###' }),
    'zh-Hans': () => ({ own: '自', marked: '快', empty: '空', missing: '缺', last: '末', todo: '###' }),
  });
  set.setLanguage('de');
  expect(set).toMatchObject({
    own: 'eigen',
    marked: 'soon',
    empty: 'none',
    missing: 'lost',
    last: '末',
    todo: '###',
  });
  expect(set).not.toHaveProperty('beyond');
});

test.each([
  ['de', 'de'],
  ['de-AT', 'de'],
  ['es-LA', 'es-LA'],
  ['es-US', 'es'],
  ['zh', 'zh-Hans'],
  ['zh-CN', 'zh-Hans'],
  ['zh-Hans-CN', 'zh-Hans'],
  ['zh-Hant-TW', 'zh-Hant'],
  // Regional codes are laid out from left to right.
  ['ar-EG', 'en'],
  ['he-IL', 'en'],
  ['iw', 'en'],
  ['', 'en'],
  ['constructor', 'en'],
])('%s reads the table of %s', (code, language) => {
  const table = (text: string) => () => ({ text });
  const set = localizedStringSet({
    ar: table('ar'),
    de: table('de'),
    en: table('en'),
    es: table('es'),
    'es-LA': table('es-LA'),
    he: table('he'),
    'zh-Hans': table('zh-Hans'),
    'zh-Hant': table('zh-Hant'),
  });
  set.setLanguage(code);
  expect(set).toMatchObject({ language, text: language });
});

test('texts start in the language of the phone, which is simplified Chinese on HarmonyOS', async () => {
  const texts = await Promise.all(
    [{ language: 'de' }, { system: 'harmony' as const }].map(async options => {
      const phone = await openPhone(options);
      const { commonLocalizationStrings } = await phone.load<typeof import('./commonLocalizationStrings')>(
        '/packages/sdk/src/strings/commonLocalizationStrings.ts',
      );
      return commonLocalizationStrings.u_cancel;
    }),
  );
  expect(texts).toEqual(['Abbrechen', '取消']);
});

test('the common tables are sound', () => {
  expect(tableFaults(commonStringTables)).toEqual([]);
});
