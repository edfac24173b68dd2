import type { PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../../testing/openPersonalCenter';

const explanation = (permission: string) =>
  `To ensure the normal functioning of Norvane, please grant the following permissions:${permission}\nThis lets you add photos to your feedback.`;

const album = ['getPictureBase64FromAlbum'];
const settings = ['openSystemSettings', 'app_details'];

test.each<[string, PhoneOptions, Record<string, string>, string[], string[]]>([
  ['an iPhone shows its album', { system: 'ios' }, {}, [], album],
  ['so does an Android phone that allows it', {}, { checkPermission: 'authorized' }, [], album],
  ['one that must be asked allows it', {}, { requestPermission: 'authorized' }, ['Next'], album],
  [
    'one that refuses leads to its settings',
    {},
    { requestPermission: 'alwaysDenied' },
    ['Next', 'Open Settings'],
    settings,
  ],
  ['an older phone app can only lead there', { apiLevel: '10033' }, {}, ['OK'], settings],
])('%s', async (_, options, answers, taps, last) => {
  const user = await openPersonalCenter({ name: 'QXProductSugg', ...options }, host => {
    for (const [method, answer] of Object.entries(answers)) {
      host.answer('QXPluginPermissions', method, answer);
    }
  });
  await user.tap('Add the image');
  for (const button of taps) {
    await user.sees(explanation('Photos and videos permission'));
    await user.tap(button);
  }
  await expect.poll(() => user.calls(/^(getPictureBase64FromAlbum|openSystemSettings)$/)).toEqual([last]);
});

test.each([
  ['nothing', null],
  ['a picture without its data', { path: '/album/1.jpg' }],
  [
    'a refusal',
    () => {
      throw new Error('cancelled');
    },
  ],
])('an album that answers with %s adds no picture, and can be opened again', async (_, answer) => {
  const user = await openPersonalCenter({ name: 'QXProductSugg', system: 'ios' });
  user.host.answer('QXProfileTurboModule', 'getPictureBase64FromAlbum', answer);
  await user.tap('Add the image');
  await user.sees('0/5');
  const picture = { path: '/album/1.jpg', imageBase64: 'data:image/png;base64,iVBORw0KGgo=' };
  user.host.answer('QXProfileTurboModule', 'getPictureBase64FromAlbum', JSON.stringify(picture));
  await user.tap('Add the image');
  await user.sees('1/5');
});
