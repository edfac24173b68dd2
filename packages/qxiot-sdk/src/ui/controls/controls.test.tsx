import { draw } from '@norvane/devhost/testing/draw';
import { drag } from '@norvane/devhost/testing/finger';
import { type ComponentProps, useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ConfigLoader } from '../ConfigLoader';
import { Slider } from './Slider';
import { fractionOf, valueAt } from './sliderSteps';
import { Tab } from './Tab';

test.each([
  [0, 10, 3, [0, 3, 6, 9]],
  [0, 0.3, 0.1, [0, 0.1, 0.2, 0.3]],
  [-0.25, 0.25, 0.25, [-0.25, 0, 0.25]],
])('from %d to %d by %d, each step can be reached', (min, max, step, expected) => {
  const range = { min, max, step };
  const found = expected.map(value => valueAt(fractionOf(value, range), range));
  expect(found).toEqual(expected);
  expect([valueAt(-1, range), valueAt(2, range)]).toEqual([expected[0], expected.at(-1)]);
});

function drawSlider() {
  const told = vi.fn();
  const sliderAt = (value: number) => (
    <Slider
      min={0}
      max={10}
      step={5}
      value={value}
      sliderWidth={240}
      touchStart={() => told('start')}
      onSliderMove={value => told('moves', value)}
      onSliderComplete={value => told('complete', value)}
      touchEnd={() => told('end')}
    />
  );
  const { redraw } = draw(sliderAt(0));
  const slider = page.getByRole('slider').element();
  return {
    slider,
    told: () => told.mock.calls.splice(0),
    report: (value: number) => redraw(sliderAt(value)),
    takeFinger: () => slider.dispatchEvent(new Event('dragstart', { bubbles: true })),
  };
}

test('a finger drags a value from step to step, and a tap leaves it', async () => {
  const { slider, told } = drawSlider();
  await drag(slider);
  expect(told()).toEqual([['start'], ['complete', 0], ['end']]);
  // The finger comes down at the left edge, and holds the thumb by its right one.
  await drag(slider, { dx: 130 }, { dx: 20 }, { dx: 40 });
  expect(told()).toEqual([['start'], ['moves', 5], ['complete', 5], ['end']]);
});

test('a slider keeps the finger while its page scrolls, and its value when it loses the finger', async () => {
  const { slider, told, takeFinger } = drawSlider();
  await drag(slider, { dx: 10 }, () => document.dispatchEvent(new Event('scroll')), { dx: 140 });
  expect(told()).toEqual([['start'], ['moves', 5], ['complete', 5], ['end']]);
  await drag(slider, { dx: 239 }, takeFinger);
  expect(told()).toEqual([['start'], ['moves', 10], ['moves', 5], ['end']]);
  expect(slider.getAttribute('aria-valuenow')).toBe('5');
});

test('whoever scrolls the page with the finger on a slider changes nothing', async () => {
  const { slider, told } = drawSlider();
  await drag(slider, { dx: 3, dy: 1 }, { dx: 147, dy: 160 });
  expect(told()).toEqual([['start'], ['complete', 0], ['end']]);
  // Once it is a drag, it stays one.
  await drag(slider, { dx: 5, dy: 4 }, { dx: 145, dy: 200 });
  expect(told()).toEqual([['start'], ['moves', 5], ['complete', 5], ['end']]);
});

test('a late report of the device never replaces what the finger chooses, and stays where it chooses nothing', async () => {
  const { slider, told, report, takeFinger } = drawSlider();
  await drag(slider, { dx: 150 }, () => report(10));
  expect(told()).toEqual([['start'], ['moves', 5], ['moves', 5], ['complete', 5], ['end']]);
  expect(slider.getAttribute('aria-valuenow')).toBe('5');
  await drag(slider, () => report(0));
  expect(told()).toEqual([['start'], ['complete', 0], ['end']]);
  await drag(slider, () => report(10), takeFinger);
  expect(told()).toEqual([['start'], ['end']]);
  expect(slider.getAttribute('aria-valuenow')).toBe('10');
});

function Tabs(props: Partial<ComponentProps<typeof Tab>>) {
  const [current, setCurrent] = useState(0);
  return <Tab tabs={['Day', 'Month']} current={current} onTabChange={setCurrent} {...props} />;
}

test('the line stands under the selected tab, whoever selected it and on whichever side that is', async () => {
  const { page: stage, redraw } = draw(<Tabs />);
  const line = () =>
    [...stage.querySelectorAll('*')].find(({ clientHeight }) => clientHeight === 3)?.getBoundingClientRect();
  const middle = (text: string) => {
    const { left, width } = page.getByText(text).element().getBoundingClientRect();
    return left + width / 2 - 8;
  };
  await expect.poll(() => line()?.left).toBeCloseTo(middle('Day'), 0);
  await page.getByRole('tab', { name: 'Month', selected: false }).click();
  await expect.poll(() => line()?.left).toBeCloseTo(middle('Month'), 0);
  redraw(<Tabs current={0} tabWillChange={async () => false} />);
  await expect.poll(() => line()?.left).toBeCloseTo(middle('Day'), 0);
  ConfigLoader.setLangChecker(() => 'ar');
  onTestFinished(() => ConfigLoader.setLangChecker());
  redraw(<Tabs current={0} />);
  await expect.poll(() => middle('Day') > middle('Month')).toBe(true);
  await expect.poll(() => line()?.left).toBeCloseTo(middle('Day'), 0);
  redraw(<Tabs current={-1} />);
  expect(line()).toBeUndefined();
});
