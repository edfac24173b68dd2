import { forgetUser } from '@norvane/sdk/src/session/signedInUser';
import { expect, test, vi } from 'vitest';
import { cloudSetting } from './cloudSetting';

/** A cloud that keeps the letters that were chosen. */
function letters() {
  const cloud = {
    kept: 'a',
    read: vi.fn(async () => cloud.kept),
    write: vi.fn(async (value: string) => {
      cloud.kept = value;
    }),
  };
  const screen = { shows: '' };
  const setting = cloudSetting<string, string>({
    start: '',
    read: cloud.read,
    write: cloud.write,
    choose: (value, letter) => value + letter,
    show(value) {
      screen.shows = value;
    },
  });
  return { cloud, screen, setting };
}

test('a choice that arrived although its answer was lost goes on showing', async () => {
  const { cloud, screen, setting } = letters();
  cloud.write.mockImplementationOnce(async value => {
    cloud.kept = value;
    throw new Error('lost');
  });
  await expect(setting.choose('b')).rejects.toThrow('lost');
  await expect.poll(() => screen.shows).toBe('ab');
});

test('what one user chose is never saved for the next', async () => {
  const { cloud, screen, setting } = letters();
  cloud.read.mockImplementationOnce(async () => {
    forgetUser();
    return 'a';
  });
  await Promise.all([setting.choose('b'), setting.choose('c')]);
  expect(cloud.write).not.toHaveBeenCalled();
  await setting.choose('y');
  expect([cloud.kept, screen.shows]).toEqual(['ay', 'ay']);
});
