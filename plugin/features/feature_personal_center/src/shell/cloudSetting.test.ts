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
  const setting = cloudSetting<string, string>({
    name: 'letters',
    fallback: '',
    read: cloud.read,
    write: cloud.write,
    choose: (value, letter) => value + letter,
  });
  return { cloud, setting, shown: () => setting.store.getState().value };
}

test('nobody sees or turns what the cloud has yet to tell', async () => {
  const { cloud, setting, shown } = letters();
  cloud.read.mockRejectedValueOnce(new Error('lost'));
  await expect(setting.refresh()).rejects.toThrow('lost');
  expect(shown()).toBe('');
  const reading = setting.refresh();
  expect(shown()).toBeUndefined();
  await reading;
  expect(shown()).toBe('a');
  // What it has told once stays, whether or not it can tell again.
  cloud.read.mockRejectedValueOnce(new Error('lost'));
  await expect(setting.refresh()).rejects.toThrow('lost');
  setting.refresh();
  expect(shown()).toBe('a');
  forgetUser();
  expect(shown()).toBeUndefined();
});

test('a choice that arrived although its answer was lost goes on showing', async () => {
  const { cloud, setting, shown } = letters();
  cloud.write.mockImplementationOnce(async value => {
    cloud.kept = value;
    throw new Error('lost');
  });
  await expect(setting.choose('b')).rejects.toThrow('lost');
  await expect.poll(shown).toBe('ab');
});

test('what one user chose is never saved for the next', async () => {
  const { cloud, setting, shown } = letters();
  cloud.read.mockImplementationOnce(async () => {
    forgetUser();
    return 'a';
  });
  await Promise.all([setting.choose('b'), setting.choose('c')]);
  expect(cloud.write).not.toHaveBeenCalled();
  await setting.choose('y');
  expect([cloud.kept, shown()]).toEqual(['ay', 'ay']);
});

test('an unanswered request of one user holds up nothing of the next', async () => {
  const { cloud, setting, shown } = letters();
  cloud.write.mockReturnValueOnce(new Promise(() => {}));
  setting.choose('b');
  await expect.poll(() => cloud.write).toHaveBeenCalled();
  forgetUser();
  await setting.choose('y');
  expect([cloud.kept, shown()]).toEqual(['ay', 'ay']);
});
