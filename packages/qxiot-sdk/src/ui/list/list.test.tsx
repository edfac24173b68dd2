/*
 * Draws settings rows and a sectioned list in a browser, and checks what a person meets there:
 * taps, spoken names, line breaks and fading. Spies take the callbacks, so that arguments and
 * order can be compared. The logger in `ConfigLoader` outlives a test, so the test that sets it
 * also resets it. Layout and animation take time, which is why their results are polled.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { nativeProp } from '@norvane/devhost/testing/nativeProp';
import { createRef } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ConfigLoader } from '../ConfigLoader';
import { AnimatedSectionList, type AnimatedSectionListHandle } from './AnimatedSectionList';
import { SettingListItemView } from './SettingListItemView';

test('a row reports its taps only while it is on', async () => {
  // One spy takes both `onPress` and the logged id, which makes their order testable: a single tap
  // gives 'pressed' and then 'sound'. The tap on the row that is off must add nothing.
  const told = vi.fn();
  ConfigLoader.setCommonEventLogger(id => told(id));
  onTestFinished(() => ConfigLoader.setCommonEventLogger());
  const row = (enabled: boolean) => (
    <SettingListItemView title="Sound" funcId="sound" enabled={enabled} onPress={() => told('pressed')} />
  );
  const { redraw } = draw(row(false));
  // Sent straight to the element, without waiting for it to become enabled.
  (page.getByTestId('sound').element() as HTMLElement).click();
  redraw(row(true));
  await page.getByTestId('sound').click();
  expect(told.mock.calls).toEqual([['pressed'], ['sound']]);
});

test.each([
  ['know that it is', undefined, true],
  ['leave it its long press', () => {}, false],
])('while a row is off, phones %s', (_, onLongPress, disabled) => {
  draw(<SettingListItemView title="Sound" funcId="sound" enabled={false} onLongPress={onLongPress} />);
  expect(nativeProp(page.getByTestId('sound').element(), 'accessibilityState')).toEqual({ disabled });
});

test('a row speaks its title, and then its values', async () => {
  draw(<SettingListItemView title="Firmware" detail="1.0.2" bottomDetail="Up to date" onPress={() => {}} />);
  const row = page.getByRole('button', { name: 'Firmware', exact: true });
  await expect.element(row).toHaveAccessibleDescription('1.0.2, Up to date');
});

test('a switch takes the place of the arrow, and answers for itself', async () => {
  const onPress = vi.fn();
  const switchValueChanged = vi.fn();
  const { page: stage } = draw(
    <SettingListItemView
      title="Sound"
      shouldShowSwitch
      switchValueChanged={switchValueChanged}
      onPress={onPress}
    />,
  );
  expect(stage.querySelectorAll('img')).toHaveLength(0);
  await page.getByRole('switch', { name: 'Sound' }).click();
  // `switchOn` is missing, which counts as off, so the first tap asks for `true`.
  expect(switchValueChanged.mock.calls).toEqual([[true]]);
  expect(onPress).not.toHaveBeenCalled();
});

test('a row that only has a switch is spoken once, by the switch', async () => {
  const { page: stage } = draw(
    <SettingListItemView title="Sound" detail="Loud" bottomDetail="At night, too" shouldShowSwitch />,
  );
  await expect.element(page.getByRole('switch', { name: 'Sound, Loud, At night, too' })).toBeVisible();
  // A copy, because removing nodes from the drawn tree would pull them out from under React.
  // Labels aren't part of `textContent`, so any text left here would be spoken in addition to the
  // switch.
  const spoken = stage.cloneNode(true) as HTMLElement;
  for (const silent of spoken.querySelectorAll('[aria-hidden=true]')) silent.remove();
  expect(spoken.textContent).toBe('');
});

test('a long value leaves a title the room that it needs, beside an icon and after a change, too', async () => {
  const row = (title: string) => (
    <SettingListItemView title={title} itemIcon={{ uri: '' }} detail={'Quiet at night '.repeat(9)} />
  );
  // Height divided by the title's line height: 22.4 gives 1, and 44.8 gives 2.
  const lines = (title: string) =>
    Math.round(page.getByText(title).element().getBoundingClientRect().height / 22.4);
  const { redraw } = draw(row('Mode'));
  await expect.element(page.getByText('Mode')).toBeVisible();
  redraw(row('Cleaning mode'));
  // Each layout leads to the next one.
  for (let frame = 0; frame < 10; frame++) await new Promise(requestAnimationFrame);
  await expect.poll(() => lines('Cleaning mode')).toBe(1);
});

/**
 * 20 sections of 20 rows. The fourth row reads the same in each section, so a row can't be told by
 * its text: section 15 runs 15-0, 15-1, 15-2, Everywhere, 15-4.
 */
const sections = Array.from({ length: 20 }, (_, section) => ({
  data: Array.from({ length: 20 }, (_, item) => (item === 3 ? 'Everywhere' : `${section}-${item}`)),
}));

test('a list goes to a row that was never drawn, and lets it fade in wherever its text stands', async () => {
  const list = createRef<AnimatedSectionListHandle>();
  const { page: stage } = draw(
    <AnimatedSectionList ref={list} sections={sections} style={{ height: 400 }} />,
  );
  // Places that don't exist: no item given, one past the last item, one past the last section, and
  // before the first. A call that throws would fail the test here.
  for (const nowhere of [[2], [0, 20], [20, 0], [-1, 0]]) list.current?.navigateToItem(...nowhere);
  // Watched, not looked for: a busy machine may only look when the rows have faded in.
  const faded = new Set<Element>();
  const watch = new MutationObserver(changes => {
    for (const { target } of changes) {
      if (target instanceof HTMLElement && Number(target.style.opacity || 1) < 1) faded.add(target);
    }
  });
  watch.observe(stage, { subtree: true, attributeFilter: ['style'] });
  onTestFinished(() => watch.disconnect());
  list.current?.navigateToItem(15, 3);
  // The target's own text isn't unique, so its neighbour shows that the list has arrived.
  await expect.element(page.getByText('15-4', { exact: true })).toBeInViewport();
  await expect.poll(() => faded.size).toBeGreaterThan(1);
  const rows = [...faded] as HTMLElement[];
  expect(new Set(rows.map(({ textContent }) => textContent))).toEqual(new Set(['Everywhere']));
  // A row that the list has removed counts as done, because its opacity may have stopped halfway.
  const isDone = ({ style, isConnected }: HTMLElement) => !isConnected || Number(style.opacity || 1) === 1;
  await expect.poll(() => rows.every(isDone)).toBe(true);
});
