/*
 * Draws demo pages in a real browser and works them as a user would, with a navigator made of
 * mocks. The tests cover the library's exports, the numbering of pages, the handling of the back
 * button, the cleanup on closing and a refused choice.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { lastAcceptedPress } from '@norvane/ui/src/touchables/useHandlePress';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import * as library from '../QXPluginUIKitIndex';
import type { DemoNavigation } from './DemoNavigation';

/**
 * Without a title, `params.title` is undefined, which makes a page fall back to its own.
 */
const navigationOf = (routeName: string, title?: string) => ({
  state: { routeName, params: { title } },
  setParams: vi.fn<DemoNavigation['setParams']>(),
  push: vi.fn<DemoNavigation['push']>(),
  goBack: vi.fn(),
});

// Adding or removing an export changes this number. Members that are undefined don't count.
test('the library offers its 54 names', () => {
  expect(Object.values(library).filter(member => member !== undefined)).toHaveLength(54);
});

// The page's counter belongs to its module, so "Page-0" holds only while no earlier test in this
// file has opened a page with that button.
test('a page that is opened from another one is numbered on', async () => {
  const navigation = navigationOf('NavBarDemoPage');
  const demo = (
    <SafeAreaProvider>
      <library.NavBarDemoPage navigation={navigation} />
    </SafeAreaProvider>
  );
  draw(demo);
  await expect.element(page.getByText('Page-0')).toBeVisible();
  await page.getByText('跳转页面传参').click();
  await page.getByText('跳转页面传参').click();
  expect(navigation.push.mock.calls.map(([, { title }]) => title)).toEqual(['param -- 1', 'param -- 2']);
  await page.getByText('设置左侧按钮点击事件').click();
  // Clears the time that the touchables share, so that the next press isn't measured against the
  // one just made.
  lastAcceptedPress.time = 0;
  await page.getByRole('button').first().click();
  // The handler set by the button has replaced the bar's own way back, but the host's back still
  // reaches the navigator.
  expect(navigation.goBack).not.toHaveBeenCalled();
  window.host.back();
  expect(navigation.goBack).toHaveBeenCalledOnce();
});

test('a page that closes leaves alone what the app’s `setParams` has returned', () => {
  const returned = vi.fn();
  const navigation = { ...navigationOf('SelectViewDemoPage'), setParams: () => returned };
  const { redraw } = draw(<library.SelectViewDemoPage navigation={navigation} />);
  // Unmounts the page, which is when React would call a function returned by an effect.
  redraw(null);
  expect(returned).not.toHaveBeenCalled();
});

test('the second option of the second control can’t be chosen', async () => {
  draw(
    <SafeAreaProvider>
      <library.SegmentControlDemoPage navigation={navigationOf('SegmentControlDemoPage')} />
    </SafeAreaProvider>,
  );
  const chosen = () =>
    page
      .getByRole('radio', { checked: true })
      .elements()
      .map(({ textContent }) => textContent);
  // The refused press comes first, in the second control. The first control then accepts the same
  // option, so the result lists "选项2" for it and still "选项1" for the other.
  await page.getByText('选项2').nth(1).click();
  await page.getByText('选项2').first().click();
  // Polls, because `willChange` answers with a promise and a choice may show later than the click.
  await expect.poll(chosen).toEqual(['选项2', '选项1']);
});
