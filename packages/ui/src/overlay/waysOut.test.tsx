/*
 * Checks in a real browser which callback an overlay calls when the user taps beside it or presses
 * the back key, how a long list and its colors are drawn, and that a hasty second tap closes
 * nothing. The overlays are drawn with drawKit, and the tests wait until an overlay is shown
 * before they tap or measure. The callbacks only record their calls, so an overlay stays open
 * after being told to close.
 */
import { type ComponentProps, type FunctionComponent, useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { drawKit } from '../testing/drawKit';
import { BottomSheet } from './BottomSheet';
import { CheckboxBottomSheet, type CheckboxBottomSheetProps } from './CheckboxBottomSheet';
import { Dialog } from './Dialog';

type Way = 'onPressBackgroundView' | 'onRequestClose' | 'onPressClose';
type Overlay = FunctionComponent<CheckboxBottomSheetProps>;

/**
 * Clicks whatever lies topmost at the middle of the width, 80 pixels from the top, so the overlay
 * has to leave that point free. The click is dispatched synchronously, so its effect can be
 * checked on the next line.
 */
function tapBeside() {
  const beside = document.elementFromPoint(window.innerWidth / 2, 80);
  if (beside instanceof HTMLElement) beside.click();
}

/**
 * The order matters: all.slice(1) below leaves out the press on the background.
 */
const all: Way[] = ['onPressBackgroundView', 'onRequestClose', 'onPressClose'];

// Each row names the callbacks given, then the one expected for the tap and the one for the back
// key. With a single callback, both lead to it; a list without onPressBackgroundView takes a tap
// as onPressClose.
test.each<[string, Overlay, Way[], tap: Way, backKey: Way]>([
  [
    'a dialog with one way',
    Dialog,
    ['onPressBackgroundView'],
    'onPressBackgroundView',
    'onPressBackgroundView',
  ],
  ['a dialog with two', Dialog, all, 'onPressBackgroundView', 'onRequestClose'],
  ['an action sheet with one way', BottomSheet, ['onRequestClose'], 'onRequestClose', 'onRequestClose'],
  ['an action sheet with two', BottomSheet, all, 'onPressBackgroundView', 'onRequestClose'],
  ['a list with a close button', CheckboxBottomSheet, ['onPressClose'], 'onPressClose', 'onPressClose'],
  ['a list with two ways', CheckboxBottomSheet, all.slice(1), 'onPressClose', 'onRequestClose'],
  ['a list with all', CheckboxBottomSheet, all, 'onPressBackgroundView', 'onRequestClose'],
])('%s is left by a tap beside it and by the back key', async (_, Overlay, given, tap, backKey) => {
  const taken: Way[] = [];
  // A way that isn't given arrives as undefined, so the overlay has to fall back on another.
  const way = (name: Way) => (given.includes(name) ? () => void taken.push(name) : undefined);
  await new Promise<void>(shown =>
    drawKit(
      <Overlay
        visible
        title="Title"
        onPressBackgroundView={way('onPressBackgroundView')}
        onRequestClose={way('onRequestClose')}
        onPressClose={{ onPress: way('onPressClose'), clickEvent: { key: 'K' } }}
        onModalShow={shown}
      />,
    ),
  );
  tapBeside();
  // The tap hasn't hidden the overlay, so the same one receives the back key.
  window.host.back();
  expect(taken).toEqual([tap, backKey]);
});

test('the button of a long list stays in view', async () => {
  const press = { onPress: () => {}, clickEvent: { key: 'K' } };
  drawKit(
    <CheckboxBottomSheet
      visible
      title="Title"
      actionItems={Array.from({ length: 30 }, (_, index) => ({ text: `Row ${index}` }))}
      confirmButtonTitle="OK"
      confirmButtonCallback={press}
    />,
  );
  // A ratio just below 1 tolerates fractions of a pixel at the edges.
  await expect.element(page.getByRole('button', { name: 'OK' })).toBeInViewport({ ratio: 0.99 });
  await expect.element(page.getByRole('heading')).toBeInViewport({ ratio: 0.99 });
});

test('the rows of a list stand on the color that the caller gives', async () => {
  const style = { backgroundColor: 'rgb(1, 2, 3)' };
  drawKit(<CheckboxBottomSheet visible actionItems={[{ text: 'Row' }]} actionContainerStyle={style} />);
  const row = page.getByText('Row');
  await expect.element(row).toBeVisible();
  expect(row.element().closest('[style*="rgb(1, 2, 3)"]')).not.toBeNull();
});

/**
 * Opens the dialog by a real press, as the first tap of a double tap would. The visible prop
 * follows the spread so that the state decides.
 */
function Opener(props: ComponentProps<typeof Dialog>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PrimaryButton title="Open" onPress={() => setIsOpen(true)} />
      <Dialog {...props} visible={isOpen} />
    </>
  );
}

test('the second tap of a double tap closes nothing', async () => {
  // Only the date stands still. Real timers keep running, so drawing and waiting go on as usual.
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const shown = Promise.withResolvers<void>();
  const close = vi.fn();
  drawKit(<Opener onModalShow={shown.resolve} onPressBackgroundView={close} />);
  await page.getByRole('button', { name: 'Open' }).click();
  await shown.promise;
  tapBeside();
  expect(close).not.toHaveBeenCalled();
  // The same tap that was ignored at 0 ms counts once the clock has moved on by 301 ms.
  vi.advanceTimersByTime(301);
  tapBeside();
  expect(close).toHaveBeenCalledOnce();
});
