import { draw } from '@norvane/devhost/testing/draw';
import { Text } from '@norvane/sdk/src/common/Text';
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
