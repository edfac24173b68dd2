import { expect, test } from 'vitest';
import { PROMOTION_ID, SHARE_ID, SYSTEM_ID } from './channelIds';
import { messageItems } from './messageItems';

const at = (day: number) => `2024-03-0${day}T08:00:00.000Z`;
const message = { id: 7, trigger: 'X', subject: 'Subject', content: 'Content', duid: 'a', createTime: at(1) };

test.each([
  [SYSTEM_ID, { id: '7', title: 'Subject', subtitle: 'Content', time: at(1) }],
  [SHARE_ID, { id: '7', title: 'Content', duid: 'a', time: at(1) }],
  ['vacuum-1', { id: '7', title: 'Content', duid: 'a', time: at(1) }],
])('a message of the list %s', (id, item) => {
  expect(messageItems(id, [message])).toEqual([item]);
});

test('promotions of both servers are one list, newest first', () => {
  const extra = { action: 'H5', params: { url: 'https://a.example', imgUrl: 'a.png' } };
  const survey = { title: 'Survey', imgUrl: 's.png', url: 'https://s.example' };
  const jump = { type: 'H5', target: 'https://g.example' };
  const items = messageItems(PROMOTION_ID, [
    { id: 7, type: 'H5_SURVEY', startTime: at(2), detail: survey },
    { id: 8, type: 'ACTIVITY', startTime: at(4), detail: { content: 'Garden', detailImgUrl: 'g.png', jump } },
    { ...message, extra: JSON.stringify(extra), createTime: at(3) },
  ]);
  const activity = { subtitle: '', duid: '' };
  expect(items).toEqual([
    {
      ...activity,
      id: '8',
      type: 'ACTIVITY',
      title: 'Garden',
      time: at(4),
      picture: 'g.png',
      jumpAddress: jump,
    },
    {
      id: '7',
      type: 'push',
      title: 'Subject',
      subtitle: 'Content',
      duid: 'a',
      time: at(3),
      picture: 'a.png',
      jumpAddress: { type: 'H5', target: 'https://a.example' },
    },
    {
      ...activity,
      id: '7',
      type: 'H5_SURVEY',
      title: 'Survey',
      time: at(2),
      picture: 's.png',
      jumpAddress: 'https://s.example',
    },
  ]);
});

test.each([
  ['extra that is no JSON', { ...message, extra: '{' }, ['Good', 'Subject']],
  ['extra that is null', { ...message, extra: 'null' }, ['Good', 'Subject']],
  ['extra without params', { ...message, extra: '{}' }, ['Good', 'Subject']],
  ['no time', { ...message, createTime: null }, ['Good', 'Subject']],
  ['no time, as an activity', { id: 1, detail: { content: 'Timeless' } }, ['Good', 'Timeless']],
  ['no detail', { id: 1, type: 'ACTIVITY', startTime: at(3) }, ['Good']],
])('a promotion with %s costs only itself', (_, broken, titles) => {
  const good = { ...message, subject: 'Good', createTime: at(2) };
  expect(messageItems(PROMOTION_ID, [broken, good]).map(({ title }) => title)).toEqual(titles);
});
