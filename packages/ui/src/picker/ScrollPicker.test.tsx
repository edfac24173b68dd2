import { useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { ScrollPicker } from './ScrollPicker';

const rows = (count: number) => Array.from({ length: count }, (_, row) => `Row ${row}`);
const data = [rows(12), rows(100), []];

const wheel = (column: number) => page.getByRole('slider').nth(column).element() as HTMLElement;
const listOf = (column: number) => wheel(column).firstElementChild ?? document.body;
/** The row in the middle of a wheel. */
const restingRow = (column: number) => listOf(column).scrollTop / 60;

interface OwnerProps {
  report: (column: number, row: number) => unknown;
  accepts?: boolean;
}

function Owner({ report, accepts = true }: OwnerProps) {
  const [selected, setSelected] = useState([2, 90]);
  return (
    <ScrollPicker
      data={data}
      selectedIndexes={selected}
      onSelectItem={(column, row) => {
        if (accepts) setSelected(old => old.map((other, at) => (at === column ? row : other)));
        return report(column, row);
      }}
    />
  );
}

/** Renders a picker whose wheels have come to rest. */
async function openPicker(props?: Partial<OwnerProps>) {
  const report = vi.fn();
  drawKit(<Owner {...props} report={report} />);
  const reportedAtFirst = report.mock.calls.splice(0);
  await expect.poll(() => [restingRow(0), restingRow(1)]).toEqual([2, 90]);
  return { report, reportedAtFirst };
}

/** Scrolls a wheel, and waits until it rests. */
async function scroll(column: number, options: ScrollToOptions) {
  const list = listOf(column);
  await new Promise(resolve => {
    list.addEventListener('scrollend', resolve, { once: true });
    list.scroll(options);
  });
}

/** Turns a wheel by this distance and lets it go, as a finger does. */
async function drag(column: number, offset: number) {
  const list = listOf(column);
  list.dispatchEvent(new TouchEvent('touchstart'));
  await scroll(column, { top: offset });
  list.dispatchEvent(new TouchEvent('touchend'));
}

test('wheels report in their order where they stand at first', async () => {
  const { reportedAtFirst } = await openPicker();
  expect(reportedAtFirst).toEqual([
    [0, 2],
    [1, 90],
  ]);
});

test('a wheel that is let go between two rows settles on the nearer one', async () => {
  const { report } = await openPicker();
  await drag(0, 151);
  expect(report).not.toHaveBeenCalled();
  await expect.poll(() => restingRow(0)).toBe(3);
  expect(report.mock.calls).toEqual([[0, 3]]);
});

test('a wheel that is flung reports only where it ends', async () => {
  const { report } = await openPicker();
  // Fake timers keep a slow browser from ending the pause before the fling begins.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await drag(0, 89);
  await scroll(0, { top: 430, behavior: 'smooth' });
  vi.runAllTimers();
  await expect.poll(() => restingRow(0)).toBe(7);
  expect(report.mock.calls).toEqual([[0, 7]]);
});

test('a choice that the owner ignores stays where the wheel rests, but is not marked', async () => {
  const { report } = await openPicker({ accepts: false });
  wheel(0).focus();
  await userEvent.keyboard('{ArrowUp}{ArrowUp}');
  await expect.poll(() => restingRow(0)).toBe(4);
  expect(report.mock.calls).toEqual([
    [0, 3],
    [0, 4],
  ]);
  expect(wheel(0)).toHaveAttribute('aria-valuetext', 'Row 2');
});

test('a wheel turns back from a row that the owner refuses', async () => {
  const { report } = await openPicker({ accepts: false });
  report.mockReturnValue(false);
  await drag(0, 421);
  await expect.poll(() => restingRow(0)).toBe(2);
  expect(report.mock.calls).toEqual([[0, 7]]);
});
