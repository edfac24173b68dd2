import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { languages } from './languages';
import { keyboardHeight } from './react-native/keyboardHeight';
import { layoutFaults } from './testing/layoutFaults';
import { openPlugin, type PhoneOptions } from './testing/phone';

type Size = [width: number, height: number];

interface Measured {
  component: string;
  options: PhoneOptions;
  /** What to press on the first page: its role, and the beginning of its name. */
  press?: ['button' | 'link' | 'textbox', RegExp];
  /** The page can be measured once this is visible. */
  shows: string | RegExp;
}

/**
 * The other languages to check. The pages start in English, and Chinese has no long words. Both kinds of Spanish
 * mustn't follow each other, since the change couldn't be seen.
 */
const others = [...languages.filter(language => !/^(en|zh|es-LA)/.test(language)), 'es-LA'];

const smallest: Size[] = [[320, 640]];
const turned: Size[] = [
  [844, 390],
  [568, 320],
];

const personalCenter = (name: string, signedIn = '1') => ({
  component: 'ProfilePage',
  options: { name, signedIn },
});
const inChina = '+86 13800138000';

test.each<[string, Measured, Size[], string[]]>([
  [
    'the wheels of a birthday',
    { ...personalCenter('QXProfileDetail', inChina), press: ['button', /^Birthday/], shows: 'OK' },
    turned,
    [],
  ],
  ['what stands below a list', { ...personalCenter('QXIssueLogReport'), shows: 'Living room' }, turned, []],
  ['the form for signing in', { component: 'LoginPage', options: {}, shows: 'Welcome to' }, turned, []],
  [
    'the bar above messages',
    { component: 'MessageApp', options: { signedIn: '1', page: 'SystemMessage' }, shows: 'Maintenance' },
    turned,
    [],
  ],
  ['the user above the menu', { ...personalCenter('QXProfile'), shows: 'Robin' }, turned, []],
  [
    'a button below a list',
    {
      component: 'ProfilePage',
      options: { name: 'QXDeviceShareDetail', signedIn: '1', data: '{"duid":"vacuum-1000"}' },
      shows: 'Share to Other Users',
    },
    turned,
    [],
  ],
  ['a question to the maker', { ...personalCenter('QXProductSugg'), shows: 'Submit' }, turned, []],
  [
    'the letters beside the countries',
    {
      component: 'LoginPage',
      options: { country: 'CN', language: 'zh-Hans' },
      press: ['button', /中国/],
      shows: 'A',
    },
    [...turned, [320, 480]],
    [],
  ],
  [
    'a form above the keyboard',
    {
      ...personalCenter('QXSetPasswordView', 'nopassword@example.com'),
      press: ['textbox', /./],
      shows: 'OK',
    },
    [
      [320, 568],
      [360, 640],
      [568, 320],
    ],
    others,
  ],
  [
    'a field in a dialog above the keyboard',
    {
      component: 'ProfilePage',
      options: { name: 'QXDeviceShareDetail', signedIn: '1', data: '{"duid":"vacuum-1000"}' },
      press: ['button', /^Share to Other/],
      shows: 'Cancel',
    },
    [[568, 320]],
    others,
  ],
  ['the title of a bar', { ...personalCenter('QXDeviceShare'), shows: 'Device Sharing' }, smallest, others],
  [
    'the name of the improvement plan',
    { ...personalCenter('QXUEImprovement'), shows: 'User Experience Program' },
    smallest,
    others,
  ],
  [
    'the title above the updates',
    { ...personalCenter('QXFirewareUpdate'), shows: 'Firmware Update' },
    smallest,
    others,
  ],
  [
    'the title above the terms',
    {
      ...personalCenter('QXAboutUs'),
      press: ['button', /^User Agreement/],
      shows: 'Revoke authorization',
    },
    smallest,
    others,
  ],
  [
    'the title above the privacy policy',
    { component: 'LoginPage', options: {}, press: ['link', /^Privacy Policy/], shows: 'Privacy Policy' },
    smallest,
    others,
  ],
  [
    'the large title of a list',
    { component: 'MessageApp', options: { signedIn: '1', page: 'SystemMessage' }, shows: 'Maintenance' },
    smallest,
    others,
  ],
  ['the large title of a form', { ...personalCenter('QXLangSet'), shows: 'Deutsch' }, smallest, others],
  ['the large title of a card', { ...personalCenter('QXWarranty'), shows: 'Product SN' }, smallest, others],
  ['a tile', { ...personalCenter('QXProductsContactUs'), shows: 'Robotic Lawn Mower' }, smallest, others],
  ['a card', { ...personalCenter('QXProfile', inChina), shows: 'Service Center' }, smallest, others],
  [
    'a value beside a long title',
    { ...personalCenter('QXProfileDetail', '44 7700900123'), shows: 'United Kingdom' },
    smallest,
    others,
  ],
  [
    'an address beside its title',
    { ...personalCenter('QXProfileDetail', 'bound@example.com'), shows: '138*****028' },
    smallest,
    others,
  ],
  [
    'an address beside a button',
    {
      component: 'ProfilePage',
      options: {
        name: 'QXDeviceShareDetail',
        signedIn: 'charlie@example.com',
        data: '{"duid":"vacuum-1006"}',
      },
      shows: 'Recent Contacts',
    },
    smallest,
    ['de'],
  ],
  [
    'the answers to an offer',
    { component: 'MessageApp', options: { signedIn: '1', page: 'ShareMessage' }, shows: 'Accept' },
    smallest,
    others,
  ],
  [
    'the title above the countries',
    { component: 'LoginPage', options: {}, press: ['button', /^USA/], shows: 'Afghanistan' },
    smallest,
    others,
  ],
  [
    'the hint of a field',
    { component: 'LoginPage', options: { country: 'CN' }, shows: 'Welcome to' },
    smallest,
    others,
  ],
])('%s holds on any screen', async (_, { component, options, press, shows }, sizes, followed) => {
  const phone = await openPlugin(component, options);
  const { frameElement, document } = phone.window;
  if (!frameElement) throw new Error('The plug-in has no frame');
  const screen = page.frameLocator(page.elementLocator(frameElement));
  if (press) await screen.getByRole(press[0], { name: press[1] }).first().click();
  await expect.element(screen.getByText(shows, { exact: true }).last()).toBeVisible();

  const measure = async (language = 'at first') => {
    for (const [width, height] of sizes) {
      frameElement.setAttribute('style', `border: 0; width: ${width}px; height: ${height}px`);
      const message = `${language}, ${width}×${height}`;
      await expect.poll(() => layoutFaults(document), { message }).toEqual([]);
    }
  };
  await measure();
  for (const language of followed) {
    const before = document.body.textContent;
    phone.host.answer('LocalizationModule', 'getLanguage', language);
    phone.host.emit('langDidChange');
    await expect.poll(() => document.body.textContent).not.toBe(before);
    await measure(language);
  }
});

test.each([
  ['LoginPage', {}],
  ['ProfilePage', { name: 'QXBindEmailView', signedIn: '1' }],
])('on a phone with large letters, texts and fields of %s keep their size', async (component, options) => {
  const sizes = ({ document }: Window) =>
    [...document.querySelectorAll('[dir=auto], input')].map(text => getComputedStyle(text).fontSize);
  const [usual, enlarged] = [
    await openPlugin(component, options),
    await openPlugin(component, { ...options, fontScale: '2' }),
  ];
  const unlike = () => {
    const [small = [], large] = [usual, enlarged].map(({ window }) => sizes(window));
    return small.includes('16px') && String(small) === String(large) ? [] : [small, large];
  };
  // Both are read anew each time: they may still be loading, and until it is measured, a field's hint is there twice.
  await expect.poll(unlike).toEqual([]);
});

test.each([
  ['LoginPage', { system: 'android' }],
  ['LoginPage', { system: 'ios' }],
  ['ProfilePage', { name: 'QXProductSugg', signedIn: '1' }],
  ['ProfilePage', { name: 'QXAuthenticationByEmailView', signedIn: '1' }],
] as const)('what is typed on %s stands above the keyboard (%o)', async (component, options) => {
  const { window } = await openPlugin(component, options);
  const { frameElement, document } = window;
  if (!frameElement) throw new Error('The plug-in has no frame');
  const field = page.frameLocator(page.elementLocator(frameElement)).getByRole('textbox').first();
  // The cells of a code lie over their field.
  await field.click({ force: true });
  for (const [width, height] of [[320, 568], ...turned]) {
    frameElement.setAttribute('style', `border: 0; width: ${width}px; height: ${height}px`);
    const hiddenPart = () => {
      const { top = -1, bottom = 0 } = document.activeElement?.getBoundingClientRect() ?? {};
      return Math.max(-top, bottom - (window.innerHeight - keyboardHeight(window)), 0);
    };
    await expect.poll(hiddenPart, { message: `${width}×${height}` }).toBe(0);
  }
});

test("on Android, a form's button stands above the keyboard, which also covers the navigation bar", async () => {
  const { style } = document.documentElement;
  // The phone in the frame takes over what covers it.
  style.setProperty('--navigation-bar', '48px');
  onTestFinished(() => void style.removeProperty('--navigation-bar'));
  const { window } = await openPlugin('ProfilePage', {
    name: 'QXAuthenticationByPasswordView',
    signedIn: '1',
  });
  if (!window.frameElement) throw new Error('The plug-in has no frame');
  const screen = page.frameLocator(page.elementLocator(window.frameElement));
  await screen.getByRole('textbox').click();
  const button = screen.getByRole('button', { name: 'OK' });
  const spaceBelow = () => window.innerHeight - button.element().getBoundingClientRect().bottom;
  await expect.poll(spaceBelow).toBe(keyboardHeight(window) + 20);
  // Up to Android 14, most phone apps make their window lower for the keyboard.
  window.document
    .getElementById('root')
    ?.style.setProperty('height', `calc(100% - ${keyboardHeight(window)}px)`);
  await expect.poll(spaceBelow).toBe(keyboardHeight(window) + 20);
});
