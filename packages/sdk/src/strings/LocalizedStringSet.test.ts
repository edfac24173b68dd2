import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { commonStringTables } from './commonStringTables';
import { localizedStringSet } from './LocalizedStringSet';
import { tableFaults } from './testing/tableFaults';

test('what a language lacks is read in English, then in simplified Chinese', () => {
  const set = localizedStringSet({
    de: () => ({ own: 'eigen', marked: 'bald ###', empty: '', last: '###', beyond: 'mehr' }),
    // @ts-expect-error: Chinese lacks "beyond", which is taken for a misspelt key.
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

test('Chinese users read English where there is no Chinese', () => {
  const set = localizedStringSet({ en: () => ({ on: 'On' }), de: () => ({ on: 'An' }) });
  set.setLanguage('de');
  expect(set.on).toBe('An');
  set.setLanguage('zh-HK');
  expect(set.on).toBe('On');
});

const many = ['ar', 'de', 'es', 'es-LA', 'he', 'id', 'zh-Hant'];

test.each([
  ['de', many, 'de'],
  ['de-AT', many, 'de'],
  ['ar-AE', many, 'ar'],
  ['iw-IL', many, 'he'],
  ['iw-IL', [], 'en'],
  ['iw', many, 'he'],
  ['in-ID', many, 'id'],
  ['es-ES', many, 'es'],
  ['es-US', many, 'es-LA'],
  ['es-US', ['es'], 'es'],
  ['zh', many, 'zh-Hans'],
  ['zh-CN', many, 'zh-Hans'],
  ['zh-Hans-CN', many, 'zh-Hans'],
  ['zh-Hant-TW', many, 'zh-Hant'],
  ['zh-Hant-TW', [], 'zh-Hans'],
  ['zh-HK', many, 'zh-Hant'],
  ['zh-HK', [...many, 'zh-HK'], 'zh-HK'],
  ['', many, 'en'],
  ['constructor', many, 'en'],
])('for "%s", texts in English, Chinese and [%s] are read in %s', (code, others, language) => {
  const table = (text: string) => () => ({ text });
  const set = localizedStringSet({
    ...Object.fromEntries(others.map(other => [other, table(other)])),
    en: table('en'),
    'zh-Hans': table('zh-Hans'),
  });
  set.setLanguage(code);
  expect(set).toMatchObject({ language, text: language });
});

test('texts start in the language of the phone, which is simplified Chinese on HarmonyOS', async () => {
  const texts = await Promise.all(
    [{ language: 'de-DE' }, { language: 'ar-AE' }, { system: 'harmony' as const }].map(async options => {
      const phone = await openPhone(options);
      const { commonLocalizationStrings } = await phone.load<typeof import('./commonLocalizationStrings')>(
        '/packages/sdk/src/strings/commonLocalizationStrings.ts',
      );
      return commonLocalizationStrings.u_cancel;
    }),
  );
  expect(texts).toEqual(['Abbrechen', 'إلغاء', '取消']);
});

test('the common tables are sound', () => {
  expect(tableFaults(commonStringTables)).toEqual([]);
});
