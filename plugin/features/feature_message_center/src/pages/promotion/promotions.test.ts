import { expect, test } from 'vitest';
import { openMessageCenter } from '../../testing/openMessageCenter';

function pictureOf(width: number, height: number): string {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  return canvas.toDataURL();
}

const extra = { action: 'H5', params: { url: 'https://norvane.example', imgUrl: pictureOf(40, 20) } };
const push = { id: 1, trigger: 'MARKETING', subject: 'Push', extra: JSON.stringify(extra) };
const survey = { id: 1, type: 'H5_SURVEY', detail: { title: 'Survey', imgUrl: 'lost:', url: 'survey.html' } };

test('promotions of two servers stand side by side, and lead where they say', async () => {
  const user = await openMessageCenter();
  await user.cloud.answer({ path: '/user/inbox', answer: { success: true, result: { list: [push] } } });
  await user.cloud.answer({ path: '/api/v1/activity/recent', answer: { code: 200, data: [survey] } });
  await user.tap('Promotion Message');
  // A picture that can't be loaded takes up no room.
  const pictures = () => [...user.window.document.querySelectorAll('img:is([src^="data:"], [src^="lost:"])')];
  await expect
    .poll(() => pictures().map(({ clientWidth, clientHeight }) => clientWidth / clientHeight))
    .toEqual([2]);

  await user.tap('Push');
  await user.tap('Survey');
  await expect
    .poll(() => user.calls(/^jump/))
    .toEqual([
      ['jumpToNativePage', { type: 'H5', url: 'https://norvane.example' }],
      ['jumpToNativePage', { type: 'OTHER', url: 'survey.html', param: '' }],
    ]);
  const tap = (type: string) => ['MarketinglistClicked', 'message_center_click_banner', { id: '1', type }];
  expect(user.calls(/^eventCommon/).map(([, ...tapped]) => tapped)).toEqual([
    ['MessageCenterMain', 'message_center_click_promotion', {}],
    tap('push'),
    tap('H5_SURVEY'),
  ]);
});

test('a picture that could not be had comes at the next return', async () => {
  const world = crypto.randomUUID();
  const path = '/appliances/vacuum-B.svg';
  const imgUrl = `${location.origin}/cloud/${world}/files${path}`;
  const answer = { code: 200, data: [{ ...survey, detail: { title: 'Survey', imgUrl } }] };
  const user = await openMessageCenter({ world });
  await user.cloud.answer({ path: '/api/v1/activity/recent', answer });
  await user.cloud.answer({ path, status: 0 });
  await user.tap('Promotion Message');
  await user.sees('Survey');
  await expect.poll(() => user.calls(/^warn$/).join()).toContain(imgUrl);
  const isShown = () => user.window.document.querySelector(`[src="${imgUrl}"]`) !== null;
  expect(isShown()).toBe(false);
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await expect.poll(isShown).toBe(true);
});

test('a second visit shows all promotions at once, and those that are kept when no others can be had', async () => {
  const activities = { path: '/api/v1/activity/recent', answer: { code: 200, data: [survey] } };
  const user = await openMessageCenter();
  await user.cloud.answer({ path: '/user/inbox', answer: { success: true, result: { list: [push] } } });
  await user.cloud.answer(activities);
  await user.tap('Promotion Message');
  await user.sees('Survey');
  await user.tap('Back');

  await user.cloud.answer({ ...activities, delay: 60_000 });
  await user.tap('Promotion Message');
  await expect.poll(() => user.cloud.requests(activities.path)).toHaveLength(2);
  // Time for a list that must not come.
  await new Promise(resolve => setTimeout(resolve, 500));
  await user.misses('Push');
  await user.cloud.release(activities.path);
  await user.sees('Push');
  await user.sees('Survey');
  await user.tap('Back');

  await user.hear('promotion');
  await user.badges().toContain('Promotion Message');
  await user.cloud.answer({ path: '/user/inbox', status: 0 });
  await user.tap('Promotion Message');
  await user.sees('Push');
});
