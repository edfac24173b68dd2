import { expect, test } from 'vitest';
import { firstPages } from './phone/firstPages';
import { openScreen } from './testing/openScreen';
import type { PhoneOptions } from './testing/phone';

const aDevice = '{"duid":"vacuum-1000"}';

const pages: [component: string, options: PhoneOptions][] = [
  ['LoginPage', {}],
  ['LoginPage', { country: 'KR' }],
  ['MessageApp', {}],
  ['MessageApp', { page: 'ShareMessage' }],
  ...firstPages.map((name): [string, PhoneOptions] => ['ProfilePage', { name }]),
  ['ProfilePage', { name: 'QXDeviceShareDetail', data: aDevice }],
  ['ProfilePage', { name: 'QXFirewareUpdateDetail', data: aDevice }],
  ['Gallery', { section: 'Controls' }],
  ['Gallery', { section: 'Tooltips' }],
  ['ComponentLibrary', {}],
];

/** Each language has texts of other lengths. Without any, all else has the same distances. */
const withoutTexts = '* { font-size: 0 !important }';

/** Switches, pictures and buttons by their places, or by those that they have in a mirror. */
function thingsByPlace({ document, innerWidth }: Window, isInMirror: boolean): Map<string, string> {
  const things = document.querySelectorAll<HTMLElement>('[role=switch], [data-picture], img, [tabindex="0"]');
  return new Map(
    [...things]
      .filter(thing => thing.checkVisibility())
      .map(thing => {
        const { left, right, top, width } = thing.getBoundingClientRect();
        const [x, y, size] = [isInMirror ? innerWidth - right : left, top, width].map(Math.round);
        const name = thing.dataset.picture || thing.ariaLabel || thing.textContent || thing.tagName;
        return [`x ${x}, y ${y}, width ${size}`, name];
      }),
  );
}

test.each(pages)('%s %o is mirrored in Arabic', async (component, options) => {
  const open = async (language: string) => {
    const signedIn = component === 'LoginPage' ? undefined : '1';
    const { window, rests } = await openScreen(component, { signedIn, ...options, language });
    const style = window.document.createElement('style');
    style.textContent = withoutTexts;
    window.document.head.append(style);
    await rests();
    return window;
  };
  const [english, arabic] = [await open('en'), await open('ar')];
  const unmirrored = () => {
    const expected = thingsByPlace(english, true);
    if (expected.size === 0) return ['the whole page'];
    const found = thingsByPlace(arabic, false);
    // Buttons of one size may keep their order, so it doesn't matter which of them stands there.
    return [...expected].flatMap(([place, name]) => (found.has(place) ? [] : [`${name}: not at ${place}`]));
  };
  await expect.poll(unmirrored).toEqual([]);
});
