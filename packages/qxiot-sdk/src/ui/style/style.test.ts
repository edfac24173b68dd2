import { afterEach, expect, test } from 'vitest';
import { StyleLib } from './StyleLib';
import { StyleManager } from './StyleManager';

afterEach(() => StyleLib.setTheme('light'));

test('a theme gives its own table, and the other one as its reverse', () => {
  expect([StyleLib.color.text.level1, StyleLib.reverseColor.text.level1]).toEqual(['#000000E5', '#FFFFFF']);
  StyleLib.setTheme('dark');
  const { color, reverseColor } = StyleLib;
  expect([color.system.background.selector, reverseColor.system.background.selector]).toEqual([
    '#636366',
    '#FFFFFF',
  ]);
});

test('a colour that was set stays in both themes, and all others follow the theme', () => {
  const colors = () => {
    const { titleColor, indicatorBackgroundColor, backgroundColor } = StyleManager.segmentControlStyle;
    return [titleColor, indicatorBackgroundColor, backgroundColor];
  };
  expect(colors()).toEqual(['#3C3C43CC', '#FFFFFF', '#74748014']);
  const given = { indicatorBackgroundColor: 'red', titleColor: '', backgroundColor: 'blue' };
  StyleManager.setSegmentControlStyle(given);
  expect(colors()).toEqual(['#3C3C43CC', 'red', '#74748014']);
  StyleLib.setTheme('dark');
  expect(colors()).toEqual(['#EBEBF5E6', 'red', '#7474802E']);
});
