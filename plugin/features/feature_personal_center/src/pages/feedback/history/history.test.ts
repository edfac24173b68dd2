import { holdDown } from '@norvane/devhost/testing/finger';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../../testing/openPersonalCenter';

const history = '/api/v1/getFeedbackHistory';
const vacuum = 'The vacuum misses the corner behind the door.';
const map = 'I would like a larger map.';

type User = Awaited<ReturnType<typeof openPersonalCenter>>;

async function hold(user: User, text: string) {
  await user.sees(text);
  // While the plug-in is busy, it ignores touches.
  await user.rests();
  await holdDown(user.screen.getByRole('button', { name: new RegExp(`^${text}`) }).element());
}

test('a reply is marked as read once, when its feedback is opened', async () => {
  const user = await openPersonalCenter({ name: 'QXFeedbackHistory' });
  await user.tap(map);
  await user.sees('App Issues');
  await user.sees('No reply yet');
  user.host.back();
  await user.tap(vacuum);
  await user.sees('Robot Vacuum One');
  await user.sees('Thank you. The next firmware cleans corners better.');
  await user.rests();
  user.host.back();
  await user.tap(vacuum);
  await user.sees('Robot Vacuum One');
  const marked = await user.cloud.requests('/api/v1/markRepliedFeedbackRead');
  expect(marked.map(({ fields }) => fields.feedbackId)).toEqual(['2']);
});

test('a feedback that is held can be deleted, and stays when the cloud refuses', async () => {
  const user = await openPersonalCenter({ name: 'QXFeedbackHistory' });
  const path = '/api/v1/delFeedback';
  await user.cloud.answer({ path, answer: { code: 9002 } });
  await hold(user, map);
  await user.tap('OK');
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  await user.sees(map);
  await hold(user, map);
  await user.tap('OK');
  await user.misses(map);
  await user.sees(vacuum);
  expect((await user.cloud.requests(path)).map(({ fields }) => fields.feedbackIds)).toEqual(['1', '1']);
});

test('a feedback that is gone from the cloud goes, though deleting it failed', async () => {
  const user = await openPersonalCenter({ name: 'QXFeedbackHistory' });
  await user.sees(map);
  await user.cloud.answer({ path: '/api/v1/delFeedback', answer: { code: 1002 } });
  const left = [{ id: 2, content: vacuum }];
  await user.cloud.answer({ path: history, answer: { code: 200, data: left } });
  await hold(user, map);
  await user.tap('OK');
  await user.misses(map);
  await user.sees(vacuum);
});

test.each([
  ['refused', { path: history, answer: { code: 9002 } }, 'Too many request; please try again later'],
  ['lost', { path: history, answer: {}, status: 0 }, 'Network unavailable'],
  [
    'half answered',
    { path: '/api/v1/getUnreadRepliedFeedback', answer: { code: 9002 } },
    'Too many request; please try again later',
  ],
])('a history that is %s is not taken for an empty one, and comes with the network', async (...luck) => {
  const [, answer, message] = luck;
  const user = await openPersonalCenter({ name: 'QXProductSugg' });
  await user.cloud.answer(answer);
  await user.tap('Feedback History');
  await user.sees(message);
  if (message !== 'Network unavailable') {
    await user.tap('OK');
    await user.misses('Network unavailable');
  }
  await user.misses('No history');
  user.host.setOnline(false);
  user.host.setOnline(true);
  await user.sees(vacuum);
  // Nobody tried while there was no network.
  await user.misses('OK');
});

test('a feedback whose fields are of other types costs nothing but what they say', async () => {
  const user = await openPersonalCenter({ name: 'QXFeedbackHistory' }, host => {
    const told = { id: '2', content: 404, images: 'none', reply: { content: 'Found.', images: {} } };
    host.answer('QXPluginHttpTurboModule', 'userGet', (path: string) => ({
      code: 200,
      data: path.includes('Detail') ? { ...told, content: { text: 'Lost' } } : [null, { id: 1 }, told],
    }));
  });
  await user.tap('404');
  await user.sees('Found.');
  await expect.poll(() => user.cloud.requests('/api/v1/markRepliedFeedbackRead')).toHaveLength(1);
});

test('who has written nothing reads that', async () => {
  const user = await openPersonalCenter({ name: 'QXFeedbackHistory' }, host =>
    host.answer('QXPluginHttpTurboModule', 'userGet', { code: 200, data: null }),
  );
  await user.sees('No history');
});

const detail = '/api/v1/getFeedbackDetail';

test.each([{ code: 200, data: null }, { code: 200, data: {} }, { code: 1002 }])(
  'of a feedback that is gone from the cloud (%o), the page shows what is known',
  async answer => {
    const user = await openPersonalCenter({ name: 'QXFeedbackHistory' });
    await user.cloud.answer({ path: detail, answer });
    await user.tap(vacuum);
    await user.sees('Official Reply');
    await expect.element(user.screen.getByRole('progressbar')).not.toBeInTheDocument();
    await user.sees(vacuum);
    await user.misses('No reply yet');
    await user.misses('Network unavailable');
  },
);

test('a feedback that could not be loaded comes with the network', async () => {
  const user = await openPersonalCenter({ name: 'QXFeedbackHistory' });
  await user.cloud.answer({ path: detail, status: 0 });
  await user.tap(vacuum);
  await user.sees('Network unavailable');
  user.host.setOnline(false);
  user.host.setOnline(true);
  await user.sees('Robot Vacuum One');
});
