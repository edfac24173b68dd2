/*
 * Checks sheets made by `withBottomModal`, which are driven through a ref, and blocks that
 * `withSwipeToClose` lets a finger drag away. The sheet tests share `Counter`, whose count shows
 * whether its content was kept or made anew, and whose "Done" button marks the sheet's edges.
 * Sheets slide in real time, so a position is polled, or read only once the sheet is visible.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { drag } from '@norvane/devhost/testing/finger';
import { createRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { PureTextButton } from '../buttons/buttons';
import { type BottomModalHandle, type SheetContentProps, withBottomModal } from './withBottomModal';
import { withSwipeToClose } from './withSwipeToClose';

const Counter = withBottomModal(({ parent }: SheetContentProps) => {
  const [count, setCount] = useState(0);
  return (
    <>
      <PureTextButton title={`Count ${count}`} onPress={() => setCount(count + 1)} />
      <PureTextButton title="Done" onPress={() => parent.current?.hide()} />
    </>
  );
});

test('a sheet is made anew each time that it opens', async () => {
  const onHidden = vi.fn();
  const sheet = createRef<BottomModalHandle>();
  draw(<Counter ref={sheet} />);
  // Nothing is open yet, but the callback still has to run at once, or a caller that goes on from
  // there would wait forever.
  sheet.current?.hide(onHidden);
  expect(onHidden).toHaveBeenCalledOnce();
  sheet.current?.show();
  await page.getByRole('button', { name: 'Count 0' }).click();
  await expect.element(page.getByText('Count 1')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect.element(page.getByText('Count 1')).not.toBeInTheDocument();
  sheet.current?.show();
  // The count was 1 when the sheet closed. Zero proves that its content was removed, not just
  // hidden.
  await expect.element(page.getByText('Count 0')).toBeVisible();
});

test.each([
  ['closes a sheet in its page once', undefined, false],
  ['stays the page’s when a sheet doesn’t use it', false, true],
])('the back key %s', async (_, shouldUseBackHandler, leaves) => {
  const onClose = vi.fn();
  const sheet = createRef<BottomModalHandle>();
  // An undefined `shouldUseBackHandler` means the default, with which the sheet takes the key.
  draw(<Counter ref={sheet} onClose={onClose} shouldUseBackHandler={shouldUseBackHandler} />);
  sheet.current?.show();
  // A second `show` changes nothing: a single press of the back key still closes the sheet, and
  // `onClose` is called once.
  sheet.current?.show();
  await expect.element(page.getByText('Count 0')).toBeVisible();
  expect(window.host.back()).toBe(leaves);
  if (leaves) return;
  await expect.element(page.getByText('Count 0')).not.toBeInTheDocument();
  expect(onClose).toHaveBeenCalledOnce();
  expect(window.host.back()).toBe(true);
});

test('a sheet in a page below a bar ends where the page does', async () => {
  const sheet = createRef<BottomModalHandle>();
  draw(
    <View style={{ position: 'absolute', top: 64, bottom: 0, width: '100%' }}>
      <Counter ref={sheet} />
    </View>,
  );
  sheet.current?.show();
  await expect.element(page.getByText('Done')).toBeVisible();
  const bottom = () => page.getByRole('button', { name: 'Done' }).element().getBoundingClientRect().bottom;
  // A sheet that took the window's full height from the page's top at 64 would end 64 too low.
  await expect.poll(bottom).toBeCloseTo(window.innerHeight, 0);
});

test.each([
  ['as wide as the window', {}, 0],
  ['all that its margins leave', { width: 'auto', margin: 16 }, 16],
  ['a part of it, in the middle', { width: 200, margin: 16 }, (window.innerWidth - 200) / 2],
] as const)('a sheet takes %s', async (_, wrapStyle, beside) => {
  const sheet = createRef<BottomModalHandle>();
  draw(<Counter ref={sheet} wrapStyle={wrapStyle} />);
  sheet.current?.show();
  const button = page.getByRole('button', { name: 'Done' });
  await expect.element(button).toBeVisible();
  const { left, right } = button.element().getBoundingClientRect();
  // The button is as wide as the sheet, so its edges are the sheet's. In a window 400 wide, a
  // sheet of 200 leaves (400 - 200) / 2 = 100 on either side.
  expect([left, window.innerWidth - right]).toEqual([beside, beside]);
});

test('a tap beside a narrow sheet closes it', async () => {
  const sheet = createRef<BottomModalHandle>();
  draw(<Counter ref={sheet} wrapStyle={{ width: 200 }} />);
  sheet.current?.show();
  const button = page.getByRole('button', { name: 'Done' });
  // Waits until the sheet has stopped, since the tap below uses its position.
  await expect.poll(() => button.element().getBoundingClientRect().bottom).toBeCloseTo(window.innerHeight, 0);
  const { left, top } = button.element().getBoundingClientRect();
  // At the height of the sheet, but 20 to the left of it.
  await userEvent.click(document.body, { position: { x: left - 20, y: top + 5 } });
  await expect.element(button).not.toBeInTheDocument();
});

const Swipeable = withSwipeToClose(({ onLayout }: ViewProps) => (
  <View onLayout={onLayout} style={{ height: 160 }} />
));

// The movements add up: 60 + 40 = 100 goes back, 60 + 41 = 101 closes, and -50 + 90 ends only 40
// below the start.
test.each([
  ['half its height stays', [{ dy: 60 }, { dy: 40 }], 'reset'],
  ['more closes', [{ dy: 60 }, { dy: 41 }], 'closed'],
  ['up first counts from its place', [{ dy: -50 }, { dy: 90 }], 'reset'],
])('a block that is dragged down by %s', async (_, steps, expected) => {
  const told = vi.fn();
  const onLayout = vi.fn();
  const { page: stage } = draw(
    <Swipeable
      onLayout={onLayout}
      onClose={() => told('closed')}
      onReset={() => told('reset')}
      animationDuration={10}
    />,
  );
  const block = stage.firstElementChild as Element;
  // The limit depends on the block's height, so the drag waits for the first layout. It also shows
  // that the caller's own `onLayout` is still called.
  await expect.poll(() => onLayout.mock.calls.length).toBe(1);
  // The first movement only says that it is a drag.
  await drag(block, { dy: 4 }, ...steps);
  // Exactly one call in all, so a drag can't report both a close and a reset.
  await expect.poll(() => told.mock.calls).toEqual([[expected]]);
  // `f` is the vertical shift in the matrix, and 0 if there is no transform.
  const moved = () => new DOMMatrix(getComputedStyle(block).transform).f;
  await expect.poll(moved).toBe(expected === 'closed' ? 200 : 0);
});
