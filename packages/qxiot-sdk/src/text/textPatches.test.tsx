import { draw } from '@norvane/devhost/testing/draw';
import { Text } from '@norvane/sdk/src/common/Text';
import { useTextPatch } from '@norvane/sdk/src/common/useTextPatch';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import { hostGlobals } from '../host/hostGlobals';
import { adjustDefaultFont, adjustDefaultTextAlign } from './textPatches';

test('a plug-in sets the font of all texts, and the side where those without an alignment start', () => {
  const { page } = draw(
    <>
      <Text style={{ fontFamily: 'Other' }}>open</Text>
      <Text style={{ textAlign: 'center' }}>own</Text>
    </>,
  );
  hostGlobals.isRTL = true;
  flushSync(adjustDefaultTextAlign);
  hostGlobals.isRTL = false;
  flushSync(adjustDefaultTextAlign);
  flushSync(adjustDefaultFont);
  const looks = [...page.children].map(text => getComputedStyle(text));
  expect(looks.map(({ textAlign }) => textAlign)).toEqual(['right', 'center']);
  for (const { fontFamily } of looks) expect(fontFamily).toMatch(/^"Droid Sans"/);
});

test.each<[string, boolean | undefined, string]>([
  ['he', undefined, 'right'],
  ['he', false, 'left'],
  ['de', true, 'right'],
])('in %s, with %s from the phone app, texts start on the %s', (language, isRTL, side) => {
  useTextPatch.setState({}, true);
  useLanguageStore.getState().setLanguage(language);
  hostGlobals.isRTL = isRTL;
  adjustDefaultTextAlign();
  expect(useTextPatch.getState().under).toEqual({ textAlign: side });
});
