/*
 * Draws two modal windows side by side and asks the browser's hit test which of them covers the
 * corner of the page.
 */
import { Modal, Text } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { draw } from '../testing/draw';

test('a window that opens lies over those that are open, whichever stands first in the page', async () => {
  const windows = (first: boolean, second: boolean) => (
    <>
      <Modal visible={first}>
        <Text>First</Text>
      </Modal>
      <Modal visible={second}>
        <Text>Second</Text>
      </Modal>
    </>
  );
  const onTop = () => document.elementFromPoint(1, 1)?.closest('[aria-modal]')?.textContent;
  const { redraw } = draw(windows(false, true));
  await expect.poll(onTop).toBe('Second');
  // First stands earlier in the page but opens later. Its key changes from 0 to 1, so its window
  // is created after Second's.
  redraw(windows(true, true));
  await expect.poll(onTop).toBe('First');
  redraw(windows(false, true));
  await expect.element(page.getByText('First')).not.toBeInTheDocument();
  expect(onTop()).toBe('Second');
});
