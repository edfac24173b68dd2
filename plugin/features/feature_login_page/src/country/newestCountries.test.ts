/*
 * Opens the sign-in page in a simulated cloud whose list of countries differs from the built-in
 * one, and checks where the session ends up. `worldWithNewland` prepares the cloud and returns the
 * id under which a page must be opened to meet it. Tests about a late list go through
 * `openBeforeList`, which lets the page settle on the USA and leaves it to the test when the list
 * comes. Most results are read with `centre`, because a page can show the right country and still
 * sign in elsewhere.
 */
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

/**
 * A cloud whose list has a country that the list built into the plug-in lacks. It refuses the first requests for the
 * list's version.
 */
async function worldWithNewland({ abbr = 'AA', ways = {}, refusals = 0 } = {}): Promise<string> {
  const world = crypto.randomUUID();
  const cloud = cloudOf(world);
  // Leaves out the country that Newland replaces, so that no abbreviation is in the list twice.
  // With `abbr` "US" the list is Newland as US, then Canada.
  const others = ['CA', 'US'].filter(other => other !== abbr).map(other => ({ ...taiwan, abbr: other }));
  const countries = [{ ...taiwan, abbr, region: 'eu', ...ways }, ...others];
  // With `abbr` "US" there are two names for US, "USA" and then "Newland". The test of typed text
  // needs the later one to win.
  const names = [
    { abbr: 'CA', name: 'Canada' },
    { abbr: 'US', name: 'USA' },
    { abbr, name: 'Newland' },
  ];
  const list = gzipSync(strToU8(JSON.stringify({ countries, i18n: [{ lang: 'en', names }] })));
  const data = { d: base64.encode(list) };
  await cloud.answer({ path: '/api/v1/country/list', answer: { code: 200, data }, times: 99 });
  const path = '/api/v1/country/version';
  // Has to be queued before the good answer, or the refusals would not come first. With 2
  // refusals, the third request is the first to learn the version.
  if (refusals) await cloud.answer({ path, status: 500, times: refusals });
  await cloud.answer({ path, answer: { code: 200, data: { v: 7 } }, times: 99 });
  return world;
}

/** The cloud sends its list only after `tellCountries`, when the usual time limit is over. */
async function openBeforeList(options: PhoneOptions) {
  const told = Promise.withResolvers<void>();
  const user = await openSignIn(options, (_, phone) => {
    hurry(phone, quick);
    // Taken before `fetch` is replaced: the replacement would otherwise call itself without end.
    const ask = phone.fetch.bind(phone);
    phone.fetch = async (address, request) => {
      // Only the version request is held. Everything else goes through, so the page can open and
      // be used meanwhile.
      if (String(address).endsWith('/country/version')) await told.promise;
      return ask(address, request);
    };
  });
  await user.sees('USA');
  // Time enough to give up.
  await new Promise(resolve => setTimeout(resolve, 200));
  return { user, tellCountries: told.resolve };
}

/**
 * Cuts each session's address down to what follows its last slash: an address that ends in "/eu"
 * gives "eu".
 */
const centre = (user: SignIn) => user.sessions().map(([, url]) => String(url).replace(/.*\//, ''));

test('a country that only a newer list has is offered again with its last account, without any network', async () => {
  // Without codes by email, Newland leaves the password as the only way to sign in. The single tab
  // expected below thus proves that the country's settings were kept, and not just its name.
  const world = await worldWithNewland({ ways: { emailCodeAuthEnabled: false } });
  const before = await openSignIn({ world });
  await before.chooseCountry('Newland');
  await before.byPassword();
  await expect.poll(() => centre(before)).toEqual(['eu']);
  before.remove();

  const user = await openSignIn({ world }, (host: Host) => host.setOnline(false));
  await user.sees('Newland');
  // The first sign-in named no address, so this holds only while the default of `byPassword`
  // equals `address`.
  await expect.element(user.screen.getByPlaceholder('Enter your email address')).toHaveValue(address);
  expect(user.screen.getByRole('tab').elements()).toHaveLength(1);
  user.host.setOnline(true);
  await user.type('Enter password', 'Passw0rd1');
  await user.agree();
  await user.tap(/^Log in$/);
  await expect.poll(() => centre(user)).toEqual(['eu']);
});

// Each row tells what the user does around the arrival of the list, and the data centre expected
// after one more sign-in by password, which follows every row.
test.each<[string, (user: SignIn, tellCountries: () => void) => Promise<unknown>, string]>([
  [
    'has only waited',
    async (user, tellCountries) => {
      tellCountries();
      await user.sees('Newland');
    },
    'eu',
  ],
  [
    'has begun to type',
    async (user, tellCountries) => {
      // Text typed before the list comes marks the form as touched, so the page must correct the
      // country without emptying the field.
      await user.type('Enter your email address', address);
      tellCountries();
      await user.sees('Newland');
      await expect.element(user.screen.getByPlaceholder('Enter your email address')).toHaveValue(address);
    },
    'eu',
  ],
  [
    'has tried to sign in already',
    async (user, tellCountries) => {
      // The page still shows the USA while AA is sought, so this sign-in waits for the list
      // instead of going to the centre there.
      await user.byPassword();
      await expect.element(user.screen.getByRole('progressbar')).toBeVisible();
      tellCountries();
      await user.sees('Newland');
      await user.isFree();
      // Nobody has agreed to the terms there yet.
      await expect.element(user.screen.getByRole('checkbox')).not.toBeChecked();
    },
    'eu',
  ],
  [
    'has asked for a recovery code already',
    async (user, tellCountries) => {
      await user.forgetPassword();
      await user.agree();
      await user.tap('Get verification code');
      await expect.element(user.screen.getByRole('progressbar')).toBeVisible();
      tellCountries();
      await user.isFree();
      await expect.element(user.screen.getByRole('checkbox').last()).not.toBeChecked();
      // The waiting request must end without a code being sent: the country changed under it, and
      // its terms have not been accepted.
      expect(await user.cloud.requests('/api/v5/email/code/send')).toEqual([]);
      user.host.back();
      await user.sees('Newland');
    },
    'eu',
  ],
  [
    'has chosen another country',
    async (user, tellCountries) => {
      // A chosen country ends the search for AA. Canada has the template's region, since only
      // Newland is given "eu", so a session in "eu" would mean that the late list overruled the
      // user.
      await user.chooseCountry('Canada');
      tellCountries();
    },
    'us',
  ],
])(
  'on a phone of a country that only a late list has, whoever %s signs in where they belong',
  async (_, act, expected) => {
    const { user, tellCountries } = await openBeforeList({ world: await worldWithNewland(), country: 'AA' });
    await act(user, tellCountries);
    await user.byPassword();
    await expect.poll(() => centre(user)).toEqual([expected]);
  },
);

test('a newer list of countries leaves alone what is typed and ticked', async () => {
  // Newland takes the place of the USA under the same abbreviation. The country is merely
  // corrected, so the tick stays too, unlike on a phone in AA, where the terms become those of
  // another country.
  const { user, tellCountries } = await openBeforeList({ world: await worldWithNewland({ abbr: 'US' }) });
  const field = user.screen.getByPlaceholder('Enter your email address');
  await field.fill(address);
  await user.agree();
  tellCountries();
  await user.sees('Newland');
  await expect.element(field).toHaveValue(address);
  await expect.element(user.screen.getByRole('checkbox')).toBeChecked();
});

test('whoever searches for a country before the list with it has come finds it then', async () => {
  const { user, tellCountries } = await openBeforeList({ world: await worldWithNewland() });
  await user.tap('USA');
  await user.screen.getByPlaceholder('Search').fill('Newl');
  // Shows that the search has taken effect. Newland can then appear only if the new list is
  // matched against the text typed earlier.
  await user.misses('Canada');
  tellCountries();
  await user.screen.getByText('Newland').click();
  await user.sees('Welcome to');
  await user.sees('Newland');
});

test('a country that not even the newest list has is searched for once', async () => {
  const user = await openSignIn({ country: 'ZZ' });
  const searches = () => user.cloud.requests('/api/v1/country/version');
  await expect.poll(searches).toHaveLength(1);
  // The newest list has been searched by now and nothing is sought any more, so this sign-in goes
  // ahead with the USA and asks for no version.
  await user.byPassword();
  await expect.poll(() => centre(user)).toEqual(['us']);
  expect(await searches()).toHaveLength(1);
});

test('a country that was searched for in vain is searched for again before the next sign-in', async () => {
  // The search at the opening uses up one refusal and the search before the first sign-in the
  // other. The second sign-in is the first to get the list.
  const user = await openSignIn({ world: await worldWithNewland({ refusals: 2 }), country: 'AA' });
  // While the first search goes on, a sign-in would wait for that one.
  await expect.poll(() => user.calls(/^info$/).map(([, tag]) => tag)).toContain('RegionRepository');
  // The wrong password keeps the user on the form, so that a second attempt can follow.
  await user.byPassword(undefined, 'nonsense1');
  await user.sees('Incorrect username or password');
  await user.isFree();
  await user.type('Enter password', 'Passw0rd1');
  await user.tap(/^Log in$/);
  await user.sees('Newland');
  await user.isFree();
  await user.agree();
  await user.tap(/^Log in$/);
  await expect.poll(() => centre(user)).toEqual(['eu']);
});
