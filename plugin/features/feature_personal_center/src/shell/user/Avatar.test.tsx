import { cloudOf } from '@norvane/devhost/cloudOf';
import { draw } from '@norvane/devhost/testing/draw';
import { expect, test } from 'vitest';
import { Avatar } from './Avatar';

const picture = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';
const sources = () => [...document.images].map(({ src }) => src);

test('a picture that fails gives way to the built-in one, until the user has another', async () => {
  const { page, redraw } = draw(<Avatar url="data:image/png,broken" />);
  const pictures = () => page.firstElementChild?.childElementCount;
  expect(pictures()).toBe(2);
  await expect.poll(pictures).toBe(1);
  redraw(<Avatar url={picture} />);
  await expect.poll(sources).toEqual([picture]);
});

test('a picture that could not be had comes when the user returns', async () => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: '/avatar.png', status: 0 });
  const url = `${location.origin}/cloud/${world}/files/avatar.png`;
  const { page } = draw(<Avatar url={url} />);
  const pictures = () => page.firstElementChild?.childElementCount;
  expect(pictures()).toBe(2);
  await expect.poll(pictures).toBe(1);
  expect(sources()).toEqual([]);
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.poll(() => [pictures(), ...sources()]).toEqual([1, url]);
});
