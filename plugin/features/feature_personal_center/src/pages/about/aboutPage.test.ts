/*
 * Opens the about page with prepared answers from the phone app and checks its rows, its version,
 * the taps on its logo and the country for which documents are requested. Answers that the page
 * needs while it opens are set in the callback of openPersonalCenter, because afterwards would be
 * too late.
 */
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

test.each([
  ['1', ['User Agreement', 'Privacy Policy', 'User Experience Program', 'About Norvane']],
  [
    '+86 13800138000',
    [
      'User Agreement',
      'Privacy Policy',
      'Personal Information Collection List',
      'Third-Party Information Sharing List',
      'User Experience Program',
      'About Norvane',
    ],
  ],
])('%s finds the documents of their country', async (signedIn, titles) => {
  // Without this method the permissions row is left out, so the expected titles differ by country
  // alone.
  const without = 'RTNProfileTurboModule.gotoPermissionManagerView';
  const user = await openPersonalCenter({ name: 'QXAboutUs', signedIn, without });
  await user.sees('V5.0.0(110)');
  const rows = () =>
    user.screen
      .getByRole('button')
      .elements()
      .map(row => row.textContent)
      .filter(Boolean);
  await expect.poll(rows).toEqual(titles);
  expect(user.screen.getByText(/^ICP备/).elements()).toHaveLength(signedIn === '1' ? 0 : 1);
});

// Reading versionName from a number, a string or an empty object gives undefined without throwing,
// so the initial "V()" stays.
test.each([7, 'none', {}])('a phone app that gives %j for its version has none', async version => {
  const user = await openPersonalCenter({ name: 'QXAboutUs' }, host =>
    host.answer('QXProfileTurboModule', 'getAppConfig', version),
  );
  await user.sees('User Agreement');
  await user.sees('V()');
});

test.each([
  ['10044', 'QXPluginListPage'],
  ['10043', 'QXWebView'],
])('fast taps on the logo of a phone app of level %s: the next page is %s', async (apiLevel, next) => {
  const user = await openPersonalCenter({ name: 'QXAboutUs', apiLevel });
  await user.sees('Norvane');
  const logo = user.screen.getByText('Norvane', { exact: true }).element().previousElementSibling;
  // The clicks don't wait for each other, so five calls are asking for the API level at once, and
  // the fifth to go on opens the list.
  for (let taps = 0; taps < 5; taps++) (logo as HTMLElement).click();
  // Level 10043 is one too low, so the taps must open nothing. Opening a document proves it: a
  // plug-in list would stand before it in the views.
  if (next === 'QXWebView') await user.tap('User Agreement');
  await expect.poll(user.views).toEqual(['QXAboutUs', next]);
});

test.each([
  ['the profile names it', undefined, 'SE'],
  ['only the dial code tells', null, 'DE'],
])('without a country in the session, documents are found where %s', async (_, profile, country) => {
  const user = await openPersonalCenter({ name: 'QXAboutUs', signedIn: 'ada@example.com' }, host => {
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', { uid: 1, countrycode: '49' });
    // Only null replaces the profile; undefined leaves the default one, which names a country.
    // With null, dial code 49 has to lead to DE.
    if (profile === null) host.answer('QXAmbitUserTurboModule', 'getUserInfo', profile);
  });
  const asked = async () =>
    (await user.cloud.requests('/api/v4/app/agreement/latest')).map(({ fields }) => fields.country);
  await expect.poll(asked).toEqual([country]);
});
