import { pickPicture } from '@norvane/devhost/testing/pickPicture';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../../testing/openPersonalCenter';

const path = '/api/v1/addFeedback';
const issue = 'The dryer is louder than before.';

type User = Awaited<ReturnType<typeof openPersonalCenter>>;

const field = (user: User) => user.screen.getByPlaceholder('Please describe your issue in detail.');

async function submit(user: User) {
  await user.tap('Submit');
  await user.tap('OK');
  // As long as it closes, the dialog keeps the back key to itself.
  await user.misses(
    'Your feedback may be transferred to and stored in other countries or regions. Continue?',
  );
}

/** What the cloud was sent, without the pictures themselves. */
async function sent(user: User) {
  const requests = await user.cloud.requests(path);
  return requests.map(({ fields: { files, ...fields } }) => ({ ...fields, pictures: [files].flat().length }));
}

test('feedback about the chosen device goes out with its pictures, and no way back leads to it', async () => {
  const user = await openPersonalCenter({}, host =>
    host.answer('QXPluginPermissions', 'checkPermission', 'authorized'),
  );
  await user.tap('Feedback');
  await user.tap("Sam's dryer Switch");
  await user.choose('radio', 'Kitchen');
  await user.sees('Kitchen');
  await field(user).fill(issue);
  await user.tap('Feedback History');
  await user.sees('I would like a larger map.');
  expect(user.calls(/^eventCommon/)).toEqual([]);
  user.host.back();
  await user.tap('Add the image, button. Currently there is 0 image, maximum 5 images.');
  await pickPicture(user, 1);
  await user.tap('Add the image, button. Currently there is 1 image, maximum 5 images.');
  await pickPicture(user, 2);
  await user.sees('2/5');
  await user.tap('Delete the image');
  await user.sees('1/5');
  await submit(user);
  await user.sees('Feedback History');
  await user.sees(issue);
  expect(await sent(user)).toEqual([
    { content: issue, type: 'device', model: 'norvane.wetdryvac.one', pv: '', pictures: 1 },
  ]);
  user.host.back();
  const [writes, reads] = ['QXProductSugg', 'QXFeedbackHistory'];
  await expect.poll(user.views).toEqual(['QXProfile', writes, reads, writes, reads, 'QXProfile']);
});

test('in a low window, the last device can be chosen as well', async () => {
  const user = await openPersonalCenter({ name: 'QXProductSugg' });
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 390px; height: 320px');
  await user.tap("Sam's dryer Switch");
  const menu = user.screen.getByRole('radiogroup');
  await expect.poll(() => menu.element().getBoundingClientRect().bottom).toBeLessThan(320);
});

test.each([
  ['refused', { answer: { code: 9002 } }, 'Too many request; please try again later'],
  ['lost', { answer: {}, status: 0 }, 'Network unavailable'],
  ['answered with nonsense', { answer: '<html>' }, 'Network unavailable'],
])('feedback that is %s keeps what was written, and the next try works', async (_, answer, message) => {
  const user = await openPersonalCenter({ name: 'QXProductSugg' });
  await user.sees("Sam's dryer");
  await field(user).fill(issue);
  await user.choose('checkbox', 'Anonymous Feedback');
  await user.cloud.answer({ path, ...answer });
  await submit(user);
  await user.sees(message);
  await user.tap('OK');
  await expect.element(field(user)).toHaveValue(issue);
  await submit(user);
  await user.sees('Feedback History');
  const feedback = { content: issue, type: 'anonymous', model: 'norvane.cd.one', pv: '' };
  expect(await sent(user)).toMatchObject([feedback, feedback]);
});

test('feedback that fails when its page was left already is found there again', async () => {
  const user = await openPersonalCenter();
  await user.tap('Feedback');
  await user.tap("Sam's dryer Switch");
  await user.choose('radio', 'Garden');
  await field(user).fill(issue);
  const { promise, reject } = Promise.withResolvers();
  user.host.answer('QXPluginHttpTurboModule', 'userPostImages', () => promise);
  await submit(user);
  user.host.back();
  await expect.poll(user.views).toEqual(['QXProfile', 'QXProductSugg', 'QXProfile']);
  reject(new Error('lost'));
  await user.tap('Feedback');
  await expect.element(field(user)).toHaveValue(issue);
  await user.sees('Garden');
});

test('who has no device writes about the app', async () => {
  const user = await openPersonalCenter({ name: 'QXProductSugg' }, host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', null),
  );
  await field(user).fill(issue);
  await submit(user);
  await user.sees('Feedback History');
  expect(await sent(user)).toMatchObject([{ type: 'app', model: '' }]);
});

test('the devices to write about come with the network', async () => {
  const user = await openPersonalCenter({ name: 'QXProductSugg' }, host => host.setOnline(false));
  await user.sees('Anonymous Feedback');
  user.host.setOnline(true);
  await user.sees("Sam's dryer");
});
