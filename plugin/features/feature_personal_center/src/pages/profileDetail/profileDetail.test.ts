import { cloudOf } from '@norvane/devhost/cloudOf';
import { signInElsewhere } from '@norvane/devhost/testing/signInElsewhere';
import type { ComponentType } from 'react';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';
import { fieldsElsewhere, fieldsInChina } from './FieldList';
import { AccountCountryRow } from './rows/AccountCountryRow';
import { MobileRow } from './rows/MobileRow';
import type { Place } from './rows/Place';

const inChina = 'xiaohong@example.com';
const mallProfile = '/api/members/user/profile';
const mallUpdate = `${mallProfile}/update`;

const open = (signedIn: string, others: Parameters<typeof openPersonalCenter>[0] = {}) =>
  openPersonalCenter({ name: 'QXProfileDetail', signedIn, ...others });

/** What is spoken of a row's place. */
const placeOf = (row: ComponentType<Place>, groups = fieldsElsewhere) => {
  const rows = groups.flat();
  return `Item ${rows.indexOf(row) + 1} of ${rows.length}`;
};
const regionPlace = placeOf(AccountCountryRow);
const phonePlace = placeOf(MobileRow);

test.each([
  [
    inChina,
    `Region Chinese Mainland ${placeOf(AccountCountryRow, fieldsInChina)}`,
    `Phone Number 139\\S+ Button${placeOf(MobileRow, fieldsInChina)}`,
  ],
  ['charlie@example.com', `Region USA ${regionPlace}`, `Phone Number 202\\S+ Button${phonePlace}`],
  ['meiling@example.com', undefined, `Phone Number 91\\S+ Button${phonePlace}`],
  // The only way to reach somebody can't be unlinked, but whoever has none can link either.
  ['44 7700900123', 'Region United Kingdom', `Phone Number 770\\S+ ${phonePlace}`],
  ['google-mika', 'Region France', `Phone Number Not linked Button${phonePlace}`],
])('%s sees their own rows, each in its place', async (account, region, phone) => {
  const { screen } = await open(account);
  const row = (label: string) => screen.getByLabelText(new RegExp(`^${label}`));
  await expect.element(row(phone)).toBeVisible();
  if (region) await expect.element(row(region)).toBeVisible();
  else await expect.element(row('Region')).not.toBeInTheDocument();
});

test('what was changed on another phone shows once the user is back on the page', async () => {
  const user = await open('charlie@example.com');
  await user.tap('Third-Party Account');
  await user.sees('No history');
  const data = { nickname: 'Charles', email: 'charlie@example.com' };
  await user.cloud.answer({ path: '/api/v1/userInfo', answer: { code: 200, data }, times: 99 });
  user.host.back();
  await user.sees('Charles');
});

test('what the mall is told shows, and holds on the next visit', async () => {
  const world = crypto.randomUUID();
  const user = await open(inChina, { world });
  await user.tap('Gender Female');
  await user.tap('Male');
  await user.tap('Floor Type Tile...');
  await user.tap('Tile');
  await user.tap('OK');
  // The sheet still shows "Wooden", too, while it closes.
  await expect.element(user.screen.getByLabelText(/^Floor Type Wooden/)).toBeVisible();
  user.remove();
  const next = await open(inChina, { world });
  await next.sees('Male');
  await next.sees('Wooden');
});

test('a refused change says so and changes nothing', async () => {
  const user = await open(inChina);
  await user.cloud.answer({ path: mallUpdate, answer: { error_code: 3037 } });
  await user.tap('Pets Cat/Dog');
  await user.tap('Other pets');
  await user.sees('Unable to edit right now.');
  await user.sees('Cat/Dog');
});

test('a change whose answer is lost shows as the mall holds it', async () => {
  const user = await open(inChina);
  await user.tap('Gender Female');
  await user.cloud.answer({ path: mallUpdate, status: 0 });
  await user.cloud.answer({ path: mallProfile, answer: { error_code: 0, data: { gender: 'MALE' } } });
  await user.tap('Male');
  await user.sees('Network unavailable');
  await expect.element(user.screen.getByLabelText(/^Gender Male/)).toBeVisible();
});

test('an answer from before a change does not undo it', async () => {
  const user = await openPersonalCenter({ name: 'QXProfile', signedIn: inChina });
  await expect.poll(() => user.cloud.requests(mallProfile)).toHaveLength(1);
  const old = { gender: 'FEMALE', petType: 'NONE', birthday: '' };
  await user.cloud.answer({ path: mallProfile, answer: { error_code: 0, data: old }, delay: 60_000 });
  await user.tap('小红');
  await user.tap('Gender Female');
  await user.tap('Male');
  await expect.element(user.screen.getByLabelText(/^Gender Male/)).toBeVisible();
  await user.cloud.release(mallProfile);
  // Pets come with the late answer.
  await expect.element(user.screen.getByLabelText(/^Pets No/)).toBeVisible();
  await user.sees('Male');
});

test('a birthday is corrected after a question, and then stands', async () => {
  const user = await open(inChina);
  await user.tap('Birthday 1992-02-29');
  await user.tap('OK');
  await user.tap('Birthday 1992-02-29');
  const year = user.screen.getByRole('slider', { name: 'Year' });
  await expect.poll(() => year.element().firstElementChild?.scrollTop).toBeGreaterThan(0);
  year.element().firstElementChild?.scrollBy({ top: 60, behavior: 'smooth' });
  await expect.element(user.screen.getByText('28', { exact: true })).toBeVisible();
  await user.tap('OK');
  await user.sees(
    'Are you sure you want to change the information? You can change the birthday information only once.',
  );
  expect(await user.cloud.requests(mallUpdate)).toEqual([]);
  await user.tap('OK');
  await expect.element(user.screen.getByLabelText(/^Birthday 1993-02-28 Item 4/)).toBeVisible();
});

test('a first birthday can be corrected, also where the mall had a blank', async () => {
  const world = crypto.randomUUID();
  const data = { birthday: ' ', birthdayEditable: 1 };
  await cloudOf(world).answer({ path: mallProfile, answer: { error_code: 0, data }, times: 99 });
  const user = await open(inChina, { world });
  await user.tap('Birthday Tap to select');
  await user.tap('OK');
  await user.tap(/^Birthday \d/);
});

test('whoever has no city yet takes the first one as it stands', async () => {
  const user = await open('86 13800138000');
  await user.tap('City Tap to select');
  await user.tap('OK');
  await user.sees('北京市');
});

test('in America, an e-mail address is unlinked after two questions and a proof', async () => {
  const user = await open('charlie@example.com');
  await user.tap('Email');
  await user.tap('Unlink');
  await user.sees(
    'Delete email address? (US Norvane Store or Forum users will not be able to log in without an email address.)',
  );
  await user.tap('Delete');
  await expect.poll(user.views).toEqual(['QXProfileDetail', 'QXAuthenticationView']);
});

test('nobody is led to a first password before it is known that there is none', async () => {
  const kept = { nickname: 'Robin' };
  const user = await openPersonalCenter({ name: 'QXProfileDetail' }, host =>
    host.answer('QXAmbitUserTurboModule', 'getUserInfo', (fromCloud: boolean) => (fromCloud ? null : kept)),
  );
  await user.sees('Robin');
  await user.tap('Login Password');
  await user.sees('Network unavailable');
  expect(user.views()).toEqual(['QXProfileDetail']);
  user.host.answer('QXAmbitUserTurboModule', 'getUserInfo', kept);
  await user.tap('Login Password');
  await expect.poll(user.views).toEqual(['QXProfileDetail', 'QXSetPasswordView']);
});

test('an account that was opened without network is complete once there is one', async () => {
  const user = await openPersonalCenter({ name: 'QXProfileDetail', signedIn: inChina }, host =>
    host.setOnline(false),
  );
  await user.sees('小红');
  await user.misses('Female');
  user.host.setOnline(true);
  await expect.element(user.screen.getByLabelText(/^Gender Female/)).toBeVisible();
  await expect.poll(() => user.cloud.requests('/api/v1/userInfo')).not.toHaveLength(0);
});

test('a phone app that once cannot tell whose account it is costs the page nothing', async () => {
  let looks = 0;
  const user = await openPersonalCenter({ name: 'QXProfileDetail' }, host =>
    host.answer('QXAmbitUserTurboModule', 'getQXUid', () => (++looks === 2 ? '' : '1000')),
  );
  await user.sees('Robin');
});

test('logging out takes a network', async () => {
  const user = await openPersonalCenter({ name: 'QXProfileDetail' });
  user.host.setOnline(false);
  await user.tap('Log Out');
  await user.tap('OK');
  await user.sees('Network unavailable');
  expect(user.calls(/^doLogout$/)).toEqual([]);
  user.host.setOnline(true);
  await user.tap('Log Out');
  await user.tap('OK');
  await expect.poll(() => user.calls(/^doLogout$/)).toEqual([['doLogout', { data: '{"uid":1000}' }]]);
});

test.each([{ uid: '1010' }, { data: '{"uid":"1010"}' }])(
  'a link that names somebody else in %j shows and changes nothing of theirs',
  async link => {
    const world = crypto.randomUUID();
    const xiaohong = await open(inChina, { world });
    await xiaohong.sees('Female');
    xiaohong.remove();
    const user = await open('86 13800138000', { world, ...link });
    await user.tap('Gender Tap to select');
    await user.tap('Male');
    await expect.element(user.screen.getByLabelText(/^Gender Male/)).toBeVisible();
    user.remove();
    const next = await open(inChina, { world });
    await next.rests();
    await next.sees('Female');
  },
);

test('somebody else who has signed in meanwhile is not signed out', async () => {
  const world = crypto.randomUUID();
  const user = await openPersonalCenter({ name: 'QXProfileDetail', world });
  await user.sees('Robin');
  await user.rests();
  await signInElsewhere(world, 'charlie@example.com');
  await user.tap('Log Out');
  await user.tap('OK');
  await user.sees('Charlie');
  expect(user.calls(/^doLogout$/)).toEqual([]);
});

const refuse = () => {
  throw new Error('refused');
};

test.each([
  ['{"uid":"u-17"}', 'u-17'],
  ['{"uid":"0042"}', '0042'],
  ['{"uid":1000}', refuse],
])('whoever is signed in is signed out, whomever a link names: %s', async (data, uid) => {
  const user = await openPersonalCenter({ name: 'QXProfileDetail', uid: '1010' }, host =>
    host.answer('QXAmbitUserTurboModule', 'getQXUid', uid),
  );
  await user.tap('Log Out');
  await user.tap('OK');
  await expect.poll(() => user.calls(/^doLogout$/)).toEqual([['doLogout', { data }]]);
});
