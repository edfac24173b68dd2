/*
 * Draws the selection components in a real browser and checks what they report, what screen
 * readers get and where things stand. Several tests draw again between taps, with equal but newly
 * made props, because that must not lose what the user has chosen.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { createRef } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ConfigLoader } from '../ConfigLoader';
import type { BottomModalHandle } from '../overlay/withBottomModal';
import { OptionSheetView } from './OptionSheetView';
import { SelectView } from './SelectView';
import { ToggleSwitch } from './ToggleSwitch';

/**
 * Each key is the item's index as a number: Smart is 0, Eco 1 and Daily 2.
 */
const items = ['Smart', 'Eco', 'Daily'].map((title, key) => ({ title, key }));
const tap = (name: string) => page.getByText(name).click();

// With several, Daily adds 2 to ['0'], and Smart then removes '0', although its own key is the
// number 0. With one, each tap replaces the list.
test.each([
  ['several', true, [['0', 2], [2]]],
  ['one', false, [[2], [0]]],
])('a list of which %s can be chosen', async (_, isMulti, expected) => {
  const onChange = vi.fn();
  // Keys that came as texts are the numbers that the items have.
  const list = () => <SelectView items={items} selectedKeys={['0']} isMulti={isMulti} onChange={onChange} />;
  // The redraw passes a new array with the same '0'. If that reset the selection, the last report
  // with several would be [] instead of [2].
  const { redraw } = draw(list());
  await tap('Daily');
  redraw(list());
  await tap('Smart');
  expect(onChange.mock.calls).toEqual(expected.map(keys => [keys]));
});

test('a choice speaks its title, and then its description', async () => {
  draw(<SelectView items={[{ title: 'Eco', desc: 'Cleans once' }]} />);
  // An exact name fails if the description becomes part of it.
  const choice = page.getByRole('radio', { name: 'Eco', exact: true });
  await expect.element(choice).toHaveAccessibleDescription('Cleans once');
});

test('a sheet reports the rows in the order of the taps, once they are confirmed', async () => {
  const report = vi.fn();
  const sheet = createRef<BottomModalHandle>();
  // No options are given, so the sheet shows its four samples, and 选项3 has index 2. Each call
  // makes a new empty selection, which must not clear the mark set before the redraw.
  const options = () => (
    <OptionSheetView ref={sheet} multiSelectionEnabled selectedIndexs={[]} selectedItemsDidChange={report} />
  );
  const { redraw } = draw(options());
  const chosen = () => page.getByRole('checkbox', { checked: true }).elements().length;
  sheet.current?.show();
  await tap('选项3');
  // The owner draws for a reason of its own.
  redraw(options());
  await tap('选项1');
  await tap('取消');
  // The sheet has to be gone before it is shown again, or the next check could still see the old
  // one.
  await expect.element(page.getByText('选项1')).not.toBeInTheDocument();
  sheet.current?.show();
  await expect.element(page.getByText('选项1')).toBeVisible();
  // Marks that were cancelled don't come back.
  expect(chosen()).toBe(0);
  await tap('选项3');
  await tap('选项1');
  await tap('确定');
  // One call in all, so cancelling reported nothing. The order is that of the taps, not [0, 2].
  expect(report.mock.calls).toEqual([[[2, 0]]]);
});

test('a sheet of more options than fit scrolls, with its buttons in view', async () => {
  const report = vi.fn();
  const sheet = createRef<BottomModalHandle>();
  // At 50 points or more each, the rows need at least 2000, far more than the sheet's 85% of a
  // usual window.
  const options = Array.from({ length: 40 }, (_, at) => `Room ${at}`);
  draw(
    <OptionSheetView
      ref={sheet}
      isModal
      multiSelectionEnabled
      options={options}
      selectedItemsDidChange={report}
    />,
  );
  sheet.current?.show();
  await expect.element(page.getByText('确定')).toBeInViewport({ ratio: 0.99 });
  await tap('Room 39');
  await tap('确定');
  expect(report.mock.calls).toEqual([[[39]]]);
});

// The numbers are the knob's distance from the track's left edge: "on" is at the right in English
// and at the left in Hebrew.
test.each([
  ['en', 22],
  ['he', 2],
])(
  'a switch that is on stands there at once in %s, and only its owner moves it',
  async (language, offset) => {
    ConfigLoader.setLangChecker(() => language);
    // The language applies beyond this drawing, so it is reset even if the test fails.
    onTestFinished(() => ConfigLoader.setLangChecker());
    const onToggle = vi.fn();
    draw(<ToggleSwitch isOn onToggle={onToggle} style={{ alignSelf: 'flex-start' }} />);
    const track = page.getByRole('switch', { checked: true }).element();
    const knobOffset = () =>
      Number(track.firstElementChild?.getBoundingClientRect().left) - track.getBoundingClientRect().left;
    // Read without waiting, so a knob that first slid into place would fail here.
    expect(knobOffset()).toBe(offset);
    await page.getByRole('switch').click();
    expect(onToggle.mock.calls).toEqual([[false]]);
    // The owner still passes `isOn`, so the tap has moved nothing.
    expect(knobOffset()).toBe(offset);
  },
);
