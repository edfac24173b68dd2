import type { Host } from '@norvane/devhost/host';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../../testing/openPersonalCenter';

const rename = '/api/v1/changeNickname';

async function openSheet(prepare?: (host: Host) => void) {
  const user = await openPersonalCenter({ name: 'QXProfileDetail' }, prepare);
  await user.tap('Robin');
  const field = user.screen.getByRole('textbox');
  const ok = user.screen.getByRole('button', { name: 'OK' });
  return { user, field, ok };
}

test('a nickname has up to 20 characters, not counting blanks around it', async () => {
  const { user, field, ok } = await openSheet();
  await field.fill('x'.repeat(21));
  await user.sees('Up to 20 characters.');
  await expect.element(ok).toBeDisabled();
  await field.fill('   ');
  await user.tap('OK');
  await user.sees('Please enter a nickname.');
  await field.fill(` ${'x'.repeat(18)} `);
  await user.tap('OK');
  await user.sees('Updated successfully');
  await user.sees('x'.repeat(18));
  expect((await user.cloud.requests(rename)).map(({ fields }) => fields.nickname)).toEqual(['x'.repeat(18)]);
});

test('a refused nickname can be mended, unless none is taken for now', async () => {
  const { user, field } = await openSheet();
  await user.cloud.answer({ path: rename, answer: { code: 3038 } });
  await field.fill('Rude');
  await user.tap('OK');
  await user.sees(
    'Some content in your submission is currently unavailable. Please revise and submit again.',
  );
  await expect.element(field).toHaveValue('Rude');
  await user.cloud.answer({ path: rename, answer: { code: 3037 } });
  await user.tap('OK');
  await user.sees('Unable to edit right now.');
  await expect.element(field).not.toBeInTheDocument();
  await user.sees('Robin');
});

test('a nickname that is reviewed first gives way to the one that the cloud still has', async () => {
  const { user, field } = await openSheet(host =>
    host.answer('QXAmbitUserTurboModule', 'getUserInfo', { nickname: 'Robin', email: 'user@example.com' }),
  );
  await field.fill('Bobby');
  await user.tap('OK');
  await user.sees('Updated successfully');
  await user.misses('Bobby');
  await user.sees('Robin');
});

test('a picture chosen from the album shows', async () => {
  const user = await openPersonalCenter({ name: 'QXProfileDetail' });
  await user.sees('Robin');
  // One that fails to load would give way to the built-in picture.
  const picture = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=';
  user.host.answer('QXProfileTurboModule', 'modifyAvatar', () => {
    user.host.answer('QXAmbitUserTurboModule', 'getUserInfo', { nickname: 'Robin', avatarurl: picture });
  });
  await user.tap('Profile picture');
  await user.tap('Choose from Album');
  await expect.poll(() => user.window.document.querySelector(`img[src="${picture}"]`)).not.toBeNull();
});
