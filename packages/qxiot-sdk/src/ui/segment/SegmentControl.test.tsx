import { draw } from '@norvane/devhost/testing/draw';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { SegmentControl, type SegmentControlProps } from './SegmentControl';
import { SegmentControlWithTitlebar } from './SegmentControlWithTitlebar';
import { hasLineAfter, type SegmentOption } from './segmentOptions';

const options = ['Low', 'Middle', 'High'].map((text, value) => ({ text, value, desc: `${text} speed` }));

test.each([
  [1, [false, false, false]],
  [0, [false, true, false]],
  [-1, [true, true, false]],
])('with option %d selected, lines part only the others', (selected, expected) => {
  expect(options.map((_, index) => hasLineAfter(index, selected, 3))).toEqual(expected);
});

/** Takes what is chosen, unless told to ignore it. */
function Speed({ onChange, ...props }: Partial<SegmentControlProps>) {
  const [value, setValue] = useState<SegmentOption['value']>('0');
  const choose = (option: SegmentOption) => {
    onChange?.(option);
    setValue(option.value);
  };
  return <SegmentControl options={options} width={304} value={value} onChange={choose} {...props} />;
}

const pick = (text: string) => (page.getByText(text).element() as HTMLElement).click();
const selected = () =>
  page
    .getByRole('radio', { checked: true })
    .elements()
    .map(({ textContent }) => textContent);

test('each of two quick choices is told, in order', async () => {
  const onChange = vi.fn();
  draw(<Speed onChange={({ text }) => onChange(text)} />);
  pick('Middle');
  await Promise.resolve();
  pick('High');
  await expect.poll(selected).toEqual(['High']);
  expect(onChange.mock.calls).toEqual([['Middle'], ['High']]);
});

test('a choice that is refused, or whose owner was asked in vain, changes nothing', async () => {
  const willChange = vi.fn(async value => {
    if (value === 2) throw new Error('offline');
    return value !== 1;
  });
  draw(<Speed willChange={willChange} segmentFootnote="Saves energy" />);
  pick('Middle');
  pick('High');
  await expect.poll(() => willChange.mock.calls).toEqual([[1], [2]]);
  expect(selected()).toEqual(['Low']);
  await expect.element(page.getByText('Saves energy')).toBeVisible();
});

test.each([
  [false, ['Middle']],
  [true, ['High']],
])(
  'a choice that is allowed late counts, unless a later one was allowed: %s',
  async (isHighAllowed, expected) => {
    const answers: Record<number, (isAllowed: boolean) => void> = {};
    const willChange = (value: unknown) =>
      new Promise<boolean>(answer => {
        answers[Number(value)] = answer;
      });
    draw(<Speed willChange={willChange} />);
    pick('Middle');
    pick('High');
    answers[2]?.(isHighAllowed);
    await Promise.resolve();
    answers[1]?.(true);
    await expect.poll(selected).toEqual(expected);
  },
);

test('a bar says what is selected, and only waits while it loads', async () => {
  const onPressSubtitle = vi.fn();
  const block = (loading: boolean) => (
    <SegmentControlWithTitlebar
      title="Speed"
      options={options}
      value={1}
      loading={loading}
      onPressSubtitle={onPressSubtitle}
    />
  );
  const { redraw } = draw(block(false));
  await page.getByText('Middle speed').click();
  expect(onPressSubtitle.mock.calls).toEqual([[1]]);
  redraw(block(true));
  await expect.element(page.getByText('Speed', { exact: true })).toBeVisible();
  expect(page.getByText('Middle speed').elements()).toHaveLength(0);
});

test('beside a long title, everything else stays on the screen', async () => {
  draw(
    <SegmentControlWithTitlebar
      title="Suction power on thick carpets and in the corners"
      questionIcon={{ uri: '' }}
      shouldShowQuestionIcon
      options={options}
      value={0}
    />,
  );
  await expect.element(page.getByText('Low speed')).toBeInViewport({ ratio: 1 });
  await expect.element(page.getByRole('button', { name: /^Suction power/ })).toBeInViewport({ ratio: 1 });
});
