import { cloudOf } from '@norvane/devhost/cloudOf';
import type { Host } from '@norvane/devhost/host';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';
import { quick } from '@norvane/sdk/src/limits/limits';
import { taiwan } from '@norvane/sdk/src/region/LocalizedCountry';
import { hurry } from '@norvane/sdk/src/testing/hurry';
import { base64 } from '@scure/base';
import { gzipSync, strToU8 } from 'fflate';
import { expect, test } from 'vitest';
import { openSignIn, type SignIn } from '../testing/openSignIn';

const address = 'user@example.com';

/** A cloud whose list has a country that nobody had heard of when the plug-in was built. */
async function worldWithNewland({ abbr = 'AA', delay = 0, ways = {} } = {}): Promise<string> {
  const world = crypto.randomUUID();
  const cloud = cloudOf(world);
  const others = ['CA', 'US'].filter(other => other !== abbr).map(other => ({ ...taiwan, abbr: other }));
  const countries = [{ ...taiwan, abbr, region: 'eu', ...ways }, ...others];
  const names = [
    ...[
      { abbr: 'CA', name: 'Canada' },
      { abbr: 'US', name: 'USA' },
    ],
    { abbr, name: 'Newland' },
  ];
  const list = gzipSync(strToU8(JSON.stringify({ countries, i18n: [{ lang: 'en', names }] })));
  const data = { d: base64.encode(list) };
  await cloud.answer({ path: '/api/v1/country/list', answer: { code: 200, data } });
  await cloud.answer({ path: '/api/v1/country/version', delay, answer: { code: 200, data: { v: 7 } } });
  return world;
}

/** On a phone that has given up waiting when the list comes. */
const openInHurry = (options: PhoneOptions) =>
  openSignIn(options, () => {
    const phone = document.querySelector('iframe')?.contentWindow;
    if (phone) hurry(phone, quick);
  });

const centre = (user: SignIn) => user.sessions().map(([, url]) => String(url).replace(/.*\//, ''));

test('a country that only a newer list has is offered again with its last account, without any network', async () => {
  const world = await worldWithNewland({ ways: { emailCodeAuthEnabled: false } });
  const before = await openSignIn({ world });
  await before.chooseCountry('Newland');
  await before.byPassword();
  await expect.poll(() => centre(before)).toEqual(['eu']);
  before.remove();

  const user = await openSignIn({ world }, (host: Host) => host.setOnline(false));
  await user.sees('Newland');
  await expect.element(user.screen.getByPlaceholder('Enter your email address')).toHaveValue(address);
  expect(user.screen.getByRole('tab').elements()).toHaveLength(1);
  user.host.setOnline(true);
  await user.type('Enter password', 'Passw0rd1');
  await user.agree();
  await user.tap(/^Log in$/);
  await expect.poll(() => centre(user)).toEqual(['eu']);
});

test.each<[string, (user: SignIn) => Promise<unknown>, string]>([
  ['has only waited', user => user.sees('Newland'), 'eu'],
  [
    'has begun to type',
    async user => {
      await user.type('Enter your email address', address);
      await user.sees('Newland');
      await expect.element(user.screen.getByPlaceholder('Enter your email address')).toHaveValue(address);
    },
    'eu',
  ],
  [
    'has tried to sign in already',
    async user => {
      await user.byPassword();
      await user.sees('Tick to Confirm');
      await user.sees('Newland');
    },
    'eu',
  ],
  ['has chosen another country', user => user.chooseCountry('Canada'), 'us'],
])(
  'on a phone of a country that only a late list has, whoever %s signs in where they belong',
  async (_, act, expected) => {
    const world = await worldWithNewland({ delay: 1500 });
    const user = await openInHurry({ world, country: 'AA' });
    await user.sees('USA');
    await act(user);
    await user.byPassword();
    await expect.poll(() => centre(user)).toEqual([expected]);
  },
);

test('a newer list of countries leaves alone what is typed and ticked', async () => {
  const world = await worldWithNewland({ abbr: 'US', delay: 1000 });
  const user = await openInHurry({ world });
  const field = user.screen.getByPlaceholder('Enter your email address');
  await field.fill(address);
  await user.agree();
  await user.sees('Newland');
  await expect.element(field).toHaveValue(address);
  await expect.element(user.screen.getByRole('checkbox')).toBeChecked();
});
