/*
 * Draws the page frame inside a real navigator and checks the fading of its two titles, the order
 * in which back actions are chosen, and the room that the bar leaves for long texts. The tests go
 * through openPage, which stores the props for the page and then draws a stack with that page on
 * top. Positions and opacities are polled where layout or scrolling may still be under way.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { NavigationContainer } from '@react-navigation/native';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { QXNativeStackNavigator } from '../navigation/QXNativeStackNavigator';
import { useCollapsibleHeaderContainerStore } from '../navigation/useCollapsibleHeaderContainerStore';
import { drawKit } from '../testing/drawKit';
import { NavigationBarType } from './barProps';
import {
  CollapsibleHeaderContainer,
  type CollapsibleHeaderContainerProps,
} from './CollapsibleHeaderContainer';

/**
 * The navigator creates the page itself, so its props travel through this variable. It has to be
 * set before drawing.
 */
let shown: CollapsibleHeaderContainerProps;
const Page = () => <CollapsibleHeaderContainer {...shown} />;
const Home = () => <Text>Home</Text>;

/**
 * Home lies below the page in the initial state, so there is a page to return to.
 */
function openPage(props: CollapsibleHeaderContainerProps) {
  shown = props;
  drawKit(
    <NavigationContainer initialState={{ routes: [{ name: 'Home' }, { name: 'Page' }] }}>
      <QXNativeStackNavigator
        screenOptions={{ headerShown: false }}
        routers={[
          { name: 'Home', component: Home },
          { name: 'Page', component: Page },
        ]}
      />
    </NavigationContainer>,
  );
}

/**
 * Lists the element itself first, then its parents up to the root.
 */
const ancestors = (element: Element | null): Element[] =>
  element ? [element, ...ancestors(element.parentElement)] : [];

test.each([
  ['Security', 30],
  // The line break makes this title two lines high in any font.
  ['Account\nsecurity', 60],
])('the title "%s" gives way to that of the bar over %i', async (title, distance) => {
  // The tall child must not shrink, or there would be nothing to scroll.
  openPage({ title, children: <div style={{ height: 2000, flexShrink: 0 }} /> });
  // Only the large title has the heading role here; the one in the bar is the other element with
  // the same text.
  const large = page.getByRole('heading').element();
  const small = page
    .getByText(title)
    .elements()
    .find(element => element !== large);
  const area = ancestors(large).find(element => getComputedStyle(element).overflowY === 'auto');
  // The opacity is set on the view around each text. A missing title gives NaN, which matches no
  // expected value.
  const opacities = () =>
    [large, small].map(text => Number(text?.parentElement?.computedStyleMap().get('opacity')));

  // Parts are counted in fade distances. For the two-line title, 1.5 means scrolling to 90,
  // halfway between 60 and 120, where the large title is gone and the small one half visible.
  for (const [part, expected] of [
    [0, [1, 0]],
    [0.5, [0.5, 0]],
    [1, [0, 0]],
    [1.5, [0, 0.5]],
    [2, [0, 1]],
  ] as const) {
    if (area) area.scrollTop = part * distance;
    await expect.poll(opacities).toEqual(expected);
  }
});

test('on a low screen, title and subtitle stay in the bar while the content scrolls', async () => {
  openPage({ title: 'Email linked:', subTitle: 'user@example.com', titleInBar: true });
  for (const text of ['Email linked:', 'user@example.com']) {
    const overflows = ancestors(page.getByText(text).element()).map(
      element => getComputedStyle(element).overflowY,
    );
    // A text with no scrolling ancestor can't move with the content.
    expect(overflows).not.toContain('auto');
  }
});

// The last column lists the callbacks that should run. An empty one means that the navigator
// itself steps back.
test.each([
  ["goes the page's own way", { own: true, root: true }, ['own']],
  ["else goes the root's", { own: false, root: true }, ['root']],
  ['else returns to the page before', { own: false, root: false }, []],
])('back %s', async (_, { own, root }, taken) => {
  const ways: string[] = [];
  // The store outlives a single case, so it is set each time, also to null.
  useCollapsibleHeaderContainerStore.setState({ goBack: root ? () => ways.push('root') : null });
  openPage({ title: 'Page', onPressBack: own ? () => ways.push('own') : undefined });
  const back = page.getByRole('button', { name: 'Back' });
  const isTurned = (part: Element) => getComputedStyle(part).transform.startsWith('matrix(-1');
  expect([...back.element().querySelectorAll('*')].some(isTurned)).toBe(false);
  await back.click();
  expect(ways).toEqual(taken);
  const home = expect.element(page.getByText('Home'));
  // A callback takes the place of the step back, so Home must then stay hidden.
  await (taken.length > 0 ? home.not.toBeVisible() : home.toBeVisible());
});

test.each([360, 568])(
  'on a screen that is %i wide, a bar has room for a long title and a long action',
  async width => {
    const { innerWidth, innerHeight } = window;
    // The viewport is shared with the tests that follow, so its size is restored even when this
    // one fails.
    onTestFinished(() => page.viewport(innerWidth, innerHeight));
    await page.viewport(width, 400);
    const title = 'Verification code sent to:';
    const actionTitle = 'Resend verification code (57 s)';
    openPage({
      title: 'Verification code sent to:',
      titleInBar: true,
      navigationBarType: NavigationBarType.TextAction,
      actionTitle,
    });
    const place = (text: string) => page.getByText(text, { exact: true }).element().getBoundingClientRect();
    // Once the action has settled inside the screen, the remaining positions can be read without
    // polling.
    await expect.poll(() => place(actionTitle).right).toBeLessThanOrEqual(width);
    expect(place(title).width).toBeGreaterThan(90);
    expect(place(title).right).toBeLessThan(place(actionTitle).left);
  },
);

test('a title that can be pressed is cut before the buttons beside it', async () => {
  const title = 'Account and security, devices and everything else';
  openPage({
    title,
    // With this callback the title is a button too, so all three places can be looked up by that
    // role.
    onPressSwitchTitle: () => {},
    firstExtraButton: { onPressExtraButton: () => {} },
  });
  const place = (name: string) => page.getByRole('button', { name }).element().getBoundingClientRect();
  await expect.poll(() => place('Back').right).toBeLessThanOrEqual(place(title).left);
  expect(place(title).right).toBeLessThanOrEqual(place('Add').left);
});
