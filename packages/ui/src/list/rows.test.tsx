import { cloudOf } from '@norvane/devhost/cloudOf';
import { draw } from '@norvane/devhost/testing/draw';
import { nativeProp } from '@norvane/devhost/testing/nativeProp';
import { pageRecorder } from '@norvane/sdk/src/statistics/useRecordEvent';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import type { MarkColor } from '../controls/ChoiceMark';
import type { SwitchColor } from '../controls/QXSwitch';
import { UIThemeStoreProvider } from '../theme/useUIThemeStore';
import { ListButtonItem } from './ListButtonItem';
import { ListCheckboxFrontItem, ListCheckboxItem } from './ListCheckboxItem';
import { ListPhotoRadioItem, ListRadioFrontItem, ListRadioItem } from './ListRadioItem';
import { ListPhotoSelectItem, ListSelectItem, ListSelectValueItem } from './ListSelectItem';
import { ListSwitchItem } from './ListSwitchItem';

const photo = { uri: 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>' };
const drawRow = (row: ReactNode) => draw(<UIThemeStoreProvider>{row}</UIThemeStoreProvider>).page;

/** Each call is a second later than the last, so that no press is ignored because it follows another too soon. */
let now = Date.now();

beforeEach(() => {
  useLanguageStore.getState().setLanguage('en');
  vi.spyOn(Date, 'now').mockImplementation(() => {
    now += 1000;
    return now;
  });
});
afterEach(() => vi.restoreAllMocks());

const clickEvent = { key: 'K', params: { duid: 'a' } };

test.each([
  [
    'switch',
    (onChange: (value?: boolean) => void) => (
      <ListSwitchItem
        title="Row"
        switchValue={false}
        onSwitchValueChange={{ onValueChange: onChange, clickEvent }}
      />
    ),
    [true],
    clickEvent,
  ],
  [
    'radio button',
    (onChange: () => void) => (
      <ListRadioItem
        title="Row"
        radioSelected={false}
        onPressRadio={{ onPress: () => onChange(), clickEvent }}
      />
    ),
    [],
    clickEvent,
  ],
  [
    'checkbox',
    (onChange: () => void) => (
      <ListCheckboxItem title="Row" onPressCheckbox={{ onPress: () => onChange(), clickEvent }} />
    ),
    [],
    { key: 'K', params: { selected: true, duid: 'a' } },
  ],
])('a press on a row or on its %s is one press on both', async (_, row, args, recorded) => {
  const record = vi.spyOn(pageRecorder, 'onRecordClick').mockReturnValue();
  const onChange = vi.fn();
  const drawn = drawRow(row(onChange));
  await page.getByText('Row').click();
  drawn.querySelector<HTMLElement>('[aria-hidden]')?.click();
  expect(onChange.mock.calls).toEqual([args, args]);
  expect(record.mock.calls).toEqual([[recorded], [recorded]]);
});

test('a row without a callback takes no press but is spoken', async () => {
  const record = vi.spyOn(pageRecorder, 'onRecordClick').mockReturnValue();
  drawRow(<ListRadioItem title="Row" radioSelected />);
  await page.getByRole('button', { name: 'Row Radio button, selected.' }).click();
  expect(record).not.toHaveBeenCalled();
});

test.each([
  [
    'its value and its place',
    <ListSelectValueItem key="" title="Language" trailingText="English" listItemIndex={2} listNumber={5} />,
    'Language English ButtonItem 3 of 5 on the list',
    'Language English SchaltflächeEintrag 3 von 5 in der Liste',
  ],
  [
    'its explanation, and no button when it is disabled',
    <ListSelectItem key="" title="Account" explain="Password" pressDisabled />,
    'Account Password',
    'Account Password',
  ],
  [
    'its state',
    <ListCheckboxFrontItem key="" title="Robot" checkboxSelected checkboxAccessibilityLabel="Device, " />,
    'Robot Device, Checkbox, checked.',
    'Robot Device, Kontrollkästchen, aktiviert.',
  ],
  [
    'its own words where a caller has none',
    <ListSelectItem key="" title="Account" listItemAccessibilityProps={{ accessibilityLabel: undefined }} />,
    'Account Button',
    'Account Schaltfläche',
  ],
])('a row speaks %s, in the language of the moment', async (_, row, english, german) => {
  drawRow(row);
  await expect.element(page.getByRole('button', { name: english, exact: true })).toBeVisible();
  useLanguageStore.getState().setLanguage('de');
  await expect.element(page.getByRole('button', { name: german, exact: true })).toBeVisible();
});

test('a row leaves speaking to its control if the owner says so', async () => {
  drawRow(
    <ListSwitchItem
      title="Row"
      switchAccessibilityLabel="Sound"
      switchAccessibilityProps={{ accessible: true }}
      listItemAccessibilityProps={{ accessible: false }}
    />,
  );
  await expect.element(page.getByRole('switch', { name: 'Sound' })).toBeVisible();
});

test.each([
  ['switch', <ListSwitchItem key="" title="Row" switchColor={'red' as SwitchColor} />],
  ['radio button', <ListRadioItem key="" title="Row" radioColor={'red' as MarkColor} />],
  ['checkbox in front', <ListCheckboxFrontItem key="" title="Row" checkboxColor={'red' as MarkColor} />],
])('a colour that nobody knows draws no %s', (_, row) => {
  const drawn = drawRow(row);
  expect(drawn.textContent).toBe('Row');
  expect(drawn.querySelector('[aria-hidden]')).toBeNull();
});

test.each([
  ['a photo row without a photo', <ListPhotoRadioItem key="" title="Row" />],
  [
    'a row with its mark in front and a picture',
    <ListRadioFrontItem key="" title="Row" iconSource={photo} />,
  ],
])('%s is empty and keeps its room', (_, row) => {
  const drawn = drawRow(row);
  expect(drawn.textContent).toBe('');
  expect(drawn.offsetHeight).toBe(32);
});

test.each([
  ['en', ['picture', 'title', 'badge', 'arrow']],
  ['ar', ['arrow', 'badge', 'title', 'picture']],
])('the parts of a row stand in the order of %s', (language, expected) => {
  useLanguageStore.getState().setLanguage(language);
  const drawn = drawRow(
    <ListPhotoSelectItem title="title" iconSource={photo} badgeShow badgeStyle={{ width: 9 }} />,
  );
  const parts = [...drawn.querySelectorAll<HTMLElement>('*')].flatMap(element => {
    const name = { 40: 'picture', 14: 'arrow', 9: 'badge' }[element.offsetWidth] ?? element.textContent;
    return element.childElementCount === 0 && name
      ? [{ name, left: element.getBoundingClientRect().left }]
      : [];
  });
  const order = parts.sort((a, b) => a.left - b.left).map(({ name }) => name);
  expect([...new Set(order)]).toEqual(expected);
});

test('a press isn’t recorded where a row has null for that', async () => {
  const record = vi.spyOn(pageRecorder, 'onRecordClick').mockReturnValue();
  const onPress = vi.fn();
  drawRow(<ListSelectItem title="Robot" onPress={onPress} clickEvent={null} />);
  await page.getByRole('button').click();
  expect(onPress).toHaveBeenCalledOnce();
  expect(record).not.toHaveBeenCalled();
});

test('only the button of a row with a button is pressed', async () => {
  const onPress = vi.fn();
  drawRow(
    <ListButtonItem title="Robot" buttonTitle="Remove" onPress={onPress} buttonClickEvent={clickEvent} />,
  );
  await page.getByText('Robot').click();
  expect(onPress).not.toHaveBeenCalled();
  await page.getByRole('button', { name: 'Remove' }).click();
  expect(onPress).toHaveBeenCalledOnce();
});

test.each<[string, (disabled: boolean, press: () => void) => ReactNode]>([
  [
    'a choice',
    (disabled, onPress) => (
      <ListRadioItem title="Row" radioDisabled={disabled} onPressRadio={{ onPress, clickEvent }} />
    ),
  ],
  [
    'a button',
    (disabled, onPress) => (
      <ListButtonItem
        title="Row"
        buttonTitle="Add"
        buttonDisabled={disabled}
        onPress={onPress}
        buttonClickEvent={clickEvent}
      />
    ),
  ],
])('a screen reader’s double tap on a row with %s acts unless that is disabled', (_, row) => {
  const onPress = vi.fn();
  for (const disabled of [true, false]) {
    const drawn = drawRow(row(disabled, onPress)).firstElementChild as Element;
    nativeProp<() => void>(drawn, 'onAccessibilityTap')?.();
    expect(onPress).toHaveBeenCalledTimes(disabled ? 0 : 1);
  }
});

test.each(['Telefonnummer', 'E-postadresse'])(
  'a value gives way before a word of the title "%s" breaks',
  async title => {
    drawRow(
      <div style={{ width: 290 }}>
        <ListSelectValueItem title={title} trailingText="+49 151****1234 (bestätigt)" />
      </div>,
    );
    const lines = (text: string | RegExp) => (page.getByText(text).element() as HTMLElement).offsetHeight;
    await expect.poll(() => lines(/nummer|adresse/)).toBe(24);
    expect(lines('bestätigt')).toBeGreaterThan(22);
  },
);

test.each<[string, (show: (address: string) => void, address: string) => void]>([
  ['when the user returns', () => document.dispatchEvent(new Event('visibilitychange'))],
  [
    'when the network returns',
    () => {
      window.host.setOnline(false);
      window.host.setOnline(true);
    },
  ],
  ['when it gets another address', (show, address) => show(`${address}?new`)],
])('a picture that could not be had leaves its room empty, and comes %s', async (_, mend) => {
  const world = crypto.randomUUID();
  const path = '/avatar.png';
  const address = `/cloud/${world}/files${path}`;
  const row = (uri: string) => (
    <UIThemeStoreProvider>
      <ListPhotoSelectItem title="Robot" iconSource={{ uri }} />
    </UIThemeStoreProvider>
  );
  const pictures = () => [...document.images].map(({ naturalWidth }) => naturalWidth);
  const place = () => page.getByText('Robot').element().getBoundingClientRect().left;

  await cloudOf(world).answer({ path, status: 0, delay: 60_000 });
  const { redraw } = draw(row(address));
  await expect.poll(pictures).toEqual([0]);
  const before = place();
  await cloudOf(world).release(path);
  await expect.poll(pictures).toEqual([]);
  expect(place()).toBe(before);
  mend(uri => redraw(row(uri)), address);
  await expect.poll(pictures).toEqual([1]);
});
