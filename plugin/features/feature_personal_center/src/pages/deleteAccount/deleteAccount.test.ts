/*
 * Tests the deletion of an account from the notice to the sign-out, and the parser for the marked
 * passages in the notice. Most tests walk the same way through proof and last question and then
 * disturb one point: the password, the connection, the storage, the signed-in user, or the moment
 * of leaving. What they compare is the requests that change something in the cloud, the sign-out
 * calls to the phone, and what remains in its storage.
 */
import { memoryOf } from '@norvane/devhost/memory';
import { breakableAccount } from '@norvane/sdk/src/text/breakableAccount';
import { expect, test } from 'vitest';
import { openAccountForm } from '../../testing/openAccountForm';
import { parseHtmlText } from './parseHtmlText';

const name = 'QXDeteleAccountView';
const deletion = '/api/v4/user/account/delete';

test.each(['android', 'ios'] as const)(
  'on %s, the account goes after a proof and a last question, and the user is signed out',
  async system => {
    const user = await openAccountForm({ name, system });
    // The translators indent the lines.
    await expect.poll(() => user.window.document.body.textContent).toContain('\n Before you delete');
    await user.tap('Confirm and delete');
    await user.tap('Password Verification');
    await user.enterPassword();
    await user.sees('Be Cautious');
    await user.tap('Cancel');
    // A proof followed by a cancel has changed nothing in the cloud.
    expect(await user.changes()).toEqual([]);

    // The cancelled question took its proof along, so the user proves themselves anew, this time
    // by e-mail.
    await user.tap('Confirm and delete');
    await user.tap('Email Verification');
    await user.tap('Get verification code');
    await user.sees('Verification code sent to: ');
    await user.enterCode();
    await user.sees('Be Cautious');
    await user.tap('Confirm and delete');
    await expect.poll(() => user.host.closed).toBe(true);
    // There is a single change, and it carries the proof by e-mail with the code 123456, not the
    // earlier one by password.
    expect(await user.changes()).toMatchObject([
      { path: deletion, authType: 'EMAIL', email: 'user@example.com', code: '123456', password: '' },
    ]);
    // The phone is told of the sign-out exactly once, with the id of the deleted account.
    expect(user.calls(/^doLogout$/)).toEqual([['doLogout', { data: '{"uid":1000}' }]]);
  },
);

test('a wrong password is never sent along, and a refused deletion signs nobody out', async () => {
  const user = await openAccountForm({ name });
  await user.tap('Confirm and delete');
  await user.tap('Password Verification');
  // This password is refused on its own page, so the last question does not open yet.
  await user.enterPassword('Passw0rd2');
  await user.sees('Wrong password. Please try again.');
  await user.enterPassword();
  await user.sees('Be Cautious');
  // Set after the proof was accepted, so the deletion itself is what loses its connection.
  await user.cloud.answer({ path: deletion, status: 0 });
  await user.tap('Confirm and delete');
  await user.sees('Network unavailable');
  // The account may still exist, so the session has to stay.
  expect(user.calls(/^doLogout$/)).toEqual([]);
});

// Each row names a phone method that is called once the cloud has deleted the account, and which
// is made to throw.
test.each([
  ['sign-out', 'QXPluginStateSyncTurboModule', 'doLogout'],
  ['store', 'EncryptedKvNative', 'clear'],
])('once the account is gone, a failing %s is no failed deletion', async (_, module, method) => {
  const user = await openAccountForm({ name }, host =>
    host.answer(module, method, () => {
      throw new Error('Busy');
    }),
  );
  await user.tap('Confirm and delete');
  await user.tap('Password Verification');
  await user.enterPassword();
  await user.sees('Be Cautious');
  await user.tap('Confirm and delete');
  await expect.poll(() => user.host.closed).toBe(true);
  // The page closes as after any deletion; an error message would tell the user that the account
  // still exists.
  await user.misses('Network unavailable');
});

const store = 'encrypted/qx_feature_storage';
/** What the phone keeps of Robin. */
const ofRobin = { 'qx-lastLoginInfo': '{"userName":"user@example.com"}', mallToken_1000: '{}' };

test('whoever leaves while the account is deleted is signed out and forgotten all the same', async () => {
  const world = crypto.randomUUID();
  const memory = memoryOf(world);
  memory.set(store, ofRobin);
  // Starts at the profile and not at the deletion page, so that going back leaves a page of the
  // plug-in open.
  const user = await openAccountForm({ name: 'QXProfileDetail', system: 'ios', world });
  await user.tap('Delete Account');
  await user.tap('Confirm and delete');
  await user.tap('Password Verification');
  await user.enterPassword();
  await user.sees('Be Cautious');
  // Keeps the deletion unanswered until the user has left the page.
  await user.cloud.answer({ path: deletion, delay: 60_000 });
  await user.tap('Confirm and delete');
  await expect.poll(() => user.cloud.requests(deletion)).toHaveLength(1);
  // An iPhone that loses the plug-in while a dialog closes takes no more touches.
  expect(user.screen.getByText('Be Cautious').elements()).toEqual([]);
  user.host.back();
  // The profile is showing again, so the rest of the deletion has to finish without its page.
  await user.sees('Log Out');
  await user.cloud.release(deletion);
  await expect.poll(() => user.calls(/^doLogout$/)).toHaveLength(1);
  // Looks at the two entries from above alone, as the plug-in may keep other things in the same
  // store.
  const kept = () => Object.keys(memory.get<object>(store) ?? {}).filter(key => key in ofRobin);
  await expect.poll(kept).toEqual([]);
});

test('sign-in no longer offers an account of which nobody knows whether it was deleted', async () => {
  const world = crypto.randomUUID();
  const memory = memoryOf(world);
  memory.set(store, ofRobin);
  const user = await openAccountForm({ name, world });
  await user.tap('Confirm and delete');
  await user.tap('Password Verification');
  await user.enterPassword();
  await user.sees('Be Cautious');
  // The connection breaks during the deletion, so the phone cannot tell whether the cloud carried
  // it out.
  await user.cloud.answer({ path: deletion, status: 0 });
  await user.tap('Confirm and delete');
  await user.sees('Network unavailable');
  // The clearing of the store is not reached after a failure. The sign-in entry is gone as a
  // suggestion all the same, because it is removed before the request.
  await expect.poll(() => memory.get(store)).toHaveProperty('qx-lastLoginInfo', '');
});

test('whoever leaves while a proof is checked has withdrawn it', async () => {
  const user = await openAccountForm({ name });
  await user.tap('Confirm and delete');
  await user.tap('Password Verification');
  const path = '/api/v4/user/password/check';
  // The password is correct, but the cloud's answer arrives after the user has left.
  await user.cloud.answer({ path, answer: { code: 200 }, delay: 60_000 });
  await user.enterPassword();
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  // One step back leaves the password page, the next the choice of proofs.
  user.host.back();
  user.host.back();
  await user.cloud.release(path);
  // Time for a page that must not come.
  await new Promise(resolve => setTimeout(resolve, 500));
  await user.misses('Be Cautious');
});

test('a proof serves nobody who signs in after it was given', async () => {
  const user = await openAccountForm({ name });
  await user.tap('Confirm and delete');
  await user.tap('Password Verification');
  await user.enterPassword();
  await user.sees('Be Cautious');
  // The phone now reports another user, while the open question still holds the proof of the
  // first.
  user.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1006');
  await user.tap('Confirm and delete');
  // The question closes without deleting anything, and the next press asks the new user for a
  // proof of their own.
  await user.misses('Be Cautious');
  await user.tap('Confirm and delete');
  await user.sees('Authentication');
  expect(await user.changes()).toEqual([]);
});

test.each(['android', 'ios'] as const)(
  'on %s, whoever has nothing to prove who they are links an e-mail address first',
  async system => {
    // This account has neither password nor contact to prove itself with, so the button leads to a
    // form for linking an address.
    const noa = await openAccountForm({ name, system, signedIn: '1005' });
    await noa.tap('Confirm and delete');
    await noa.type('Email', 'noa@example.com');
    await noa.tap('Get verification code');
    await noa.enterCode();
    await noa.sees('Successfully linked.');
    // Linking returns to the deletion page and does not itself count as the proof; the user
    // presses the button again.
    await noa.sees('Delete Account');
    await noa.tap('Confirm and delete');
    // The address just linked is now offered for the proof, with noa masked as n*a. It is passed
    // through breakableAccount because the page shows it in that form.
    await noa.sees(breakableAccount('n*a@example.com'));
  },
);

// Pairs an input with the runs expected from it, each a text and whether it is bold. "a
// <b>marked</b> word" splits into three runs, with the spaces kept in the plain ones. A tag that
// is never closed, or a pair with a line break between its tags, stays in the text as it was
// written.
test.each([
  ['plain', [['plain', false]]],
  ['', []],
  [
    'a <b>marked</b> word',
    [
      ['a ', false],
      ['marked', true],
      [' word', false],
    ],
  ],
  ['<b></b>', [['', true]]],
  ['an <b>open one', [['an <b>open one', false]]],
  ['<b>two\nlines</b>', [['<b>two\nlines</b>', false]]],
])('%j has the runs %j', (html, runs) => {
  // Turns the runs into pairs, so that the table above can stay short.
  expect(parseHtmlText(html).map(({ text, isBold }) => [text, isBold])).toEqual(runs);
});
