import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';
import { speakerCards } from './speakerCards';

const english = ['Google Home', 'Google Assistant', 'Alexa'];

test.each([
  [{ country: 'CN', countryCode: '86' }, ['小爱同学', '天猫精灵', '小度']],
  [{ country: 'JP', countryCode: '81' }, ['Google Home', 'Alexa']],
  [{ country: 'RU', countryCode: '7' }, ['Yandex', ...english]],
  [{ country: 'KZ', countryCode: '7' }, english],
  [{}, english],
])('%o is offered %o', (region, names) => {
  expect(speakerCards(region).map(({ name }) => name)).toEqual(names);
});

test('a card opens its tutorial', async () => {
  const user = await openPersonalCenter({ name: 'QXSmartSpeaker' });
  await user.tap('Google Home');
  const tutorial = () => user.window.document.querySelector('iframe')?.contentDocument;
  await expect.poll(() => tutorial()?.body.textContent).toContain('Google Home');
});

test('a tutorial that can not be loaded says so, and the log why', async () => {
  const user = await openPersonalCenter({ name: 'QXSmartSpeaker' });
  const path = '/qx_app/voice-assistant-tutorial.html';
  await user.cloud.answer({ path, status: 404 });
  await user.tap('Google Home');
  await user.sees('Network unavailable');
  expect(user.calls(/^warn$/)).toContainEqual([
    'warn',
    'DocumentView',
    expect.stringMatching(/tutorial\.html 404$/),
  ]);
});
