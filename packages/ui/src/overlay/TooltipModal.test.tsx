/*
 * Checks in a real browser where `TooltipModal` puts its card, and that it asks to be closed when
 * the screen turns. The expected numbers follow from the arithmetic in `placeTooltip` for a
 * control of 14 by 14.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { useQXSafeAreaStore } from '../theme/useQXSafeAreaStore';
import { TooltipPostionType } from './placeTooltip';
import { TooltipModal } from './TooltipModal';

const { TooltipPostionTypeLeftRight: beside, TooltipPostionTypeTopBottom: below } = TooltipPostionType;
const width = window.innerWidth;
/**
 * Long enough to need more width than the narrow places offer, so that the card is forced to
 * shrink.
 */
const long = 'It opens the door to the garden. '.repeat(5);

/** The window's sides, as the camera of a turned phone leaves them. */
const camera = { left: 59, right: 59 };

// Beside a control at x 20, the card starts at 20 + 14 + 16 for the margin + 6 for the arrow = 56.
// Below one at y 300, it starts at 300 + 14 + 16 + 6 = 336; above one at y 600, it ends at 600 -
// 16 - 6 = 578. With the camera's inset, the left limit is 59 + 16 = 75.
test.each([
  ['beside the left edge', beside, { x: 20, y: 300 }, 'Help', { left: 56, middle: 307 }],
  ['beside the right edge', beside, { x: width - 34, y: 300 }, 'Help', { right: width - 56, middle: 307 }],
  ['no wider than the room beside', beside, { x: 200, y: 300 }, long, { left: 16, right: 178, middle: 307 }],
  ['clear of the status bar', beside, { x: 20, y: 0 }, 'Help', { left: 56, top: 40 }],
  ['below the upper half', below, { x: 100, y: 300 }, 'Help', { centre: 107, top: 336 }],
  ['above the lower half', below, { x: 100, y: 600 }, 'Help', { centre: 107, bottom: 578 }],
  ['no wider than the screen', below, { x: 100, y: 300 }, long, { left: 16, right: width - 16, top: 336 }],
  ['beside the camera', below, { x: 100, y: 300 }, long, { left: 75, right: width - 75 }, camera],
])('a tooltip stands %s', async (_, positionType, corner, text, expected, sides = { left: 0, right: 0 }) => {
  useQXSafeAreaStore.setState(sides);
  // The store outlives a test, so the sides have to be reset for the next one.
  onTestFinished(() => useQXSafeAreaStore.setState({ left: 0, right: 0 }));
  drawKit(
    <TooltipModal
      visible
      text={text}
      contentMaxWidth={1000}
      positionType={positionType}
      anchor={{ ...corner, width: 14, height: 14 }}
    />,
  );
  // Measures the card, which is the parent of the text in a tooltip of the base type.
  const place = () => {
    const card = page.getByText(text.trim()).element().parentElement?.getBoundingClientRect();
    const { left = 0, right = 0, top = 0, bottom = 0 } = card ?? {};
    const places = { left, right, top, bottom, centre: (left + right) / 2, middle: (top + bottom) / 2 };
    return Object.fromEntries(Object.entries(places).map(([name, at]) => [name, Math.round(at)]));
  };
  // Polled because the first placement assumes a card of size zero; the final one follows once the
  // layout has been reported.
  await expect.poll(place).toMatchObject(expected);
});

test('a tooltip that shows closes when a turned phone moves what it points at', async () => {
  const { innerWidth, innerHeight } = window;
  onTestFinished(() => page.viewport(innerWidth, innerHeight));
  const [close, closeHidden] = [vi.fn(), vi.fn()];
  const anchor = { x: 100, y: 300, width: 14, height: 14 };
  drawKit(
    <>
      <TooltipModal visible={false} text="Other" anchor={anchor} onRequestClose={closeHidden} />
      <TooltipModal visible text="Help" anchor={anchor} onRequestClose={close} />
    </>,
  );
  // Swapping the sides stands for turning the phone.
  await page.viewport(innerHeight, innerWidth);
  await expect.poll(() => close.mock.calls.length).toBe(1);
  // The hidden tooltip has a callback too, but must not use it.
  expect(closeHidden).not.toHaveBeenCalled();
});
