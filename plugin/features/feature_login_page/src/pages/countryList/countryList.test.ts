import { expect, test } from 'vitest';
import { createSectionListItemLayout } from './createSectionListItemLayout';
import { groupCountries } from './groupCountries';

const countriesNamed = (...names: [name: string, spell?: string][]) =>
  names.map(([name, spell]) => ({ name, spell, abbr: name, code: '1' }) as never);

test.each([
  ['en', [['Zambia'], ['angola'], ['Albania'], ['Åland']], '#:Åland A:Albania,angola Z:Zambia'],
  [
    'zh-Hans',
    [
      ['中国', 'zhong guo'],
      ['德国', 'de guo'],
    ],
    'D:德国 Z:中国',
  ],
  ['ar', [['ب'], ['أ']], '#:أ,ب'],
  [
    'cs',
    [['Chile'], ['Indie'], ['Čína'], ['Dánsko'], ['Černá Hora']],
    '#:Černá Hora,Čína,Dánsko,Chile,Indie',
  ],
] as [string, [string, string?][], string][])(
  'countries in %s by their initials',
  (language, names, expected) => {
    const groups = groupCountries(countriesNamed(...names), language, '#');
    expect(groups.map(({ title, data }) => `${title}:${data.map(({ name }) => name)}`).join(' ')).toBe(
      expected,
    );
  },
);

test('the list knows where its entries lie, headers and footers included', () => {
  const layout = createSectionListItemLayout<string>({
    getItemHeight: 66,
    getSectionHeaderHeight: section => 30 + section,
    getSectionFooterHeight: 10,
    getListHeaderHeight: 5,
    getItemSeparatorHeight: 1,
  });
  const sections = [{ data: ['a', 'b'] }, { data: ['c'] }];
  const entries = [0, 1, 2, 3, 4, 5, 6].map(index => layout(sections, index));
  expect(entries.map(({ offset, length }) => [offset, length])).toEqual([
    [5, 30],
    [35, 66],
    [102, 66],
    [168, 10],
    [178, 31],
    [209, 66],
    [275, 10],
  ]);
  expect(layout(sections, 7)).toEqual({ length: 0, offset: 0, index: 7 });
});
