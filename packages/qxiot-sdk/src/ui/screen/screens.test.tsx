import { draw } from '@norvane/devhost/testing/draw';
import { Text } from '@norvane/sdk/src/common/Text';
import { lastAcceptedPress } from '@norvane/ui/src/touchables/useHandlePress';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PureTextButton } from '../buttons/buttons';
import { Carousel } from './Carousel';
import { type NavBarPageProps, withNavBar } from './withNavBar';

afterEach(() => void vi.useRealTimers());

test('a page changes its bar, and the back key keeps the way back that the bar began with', async () => {
  const onPressLeft = vi.fn();
  const goBack = vi.fn();
  const Page = withNavBar(
    ({ navbar }: NavBarPageProps) => (
      <PureTextButton title="Change" onPress={() => navbar.setParams({ title: 'New', onPressLeft })} />
    ),
    { title: 'Old' },
  );
  draw(<Page navigation={{ goBack }} />);
  await expect.element(page.getByText('Old')).toBeVisible();
  await page.getByRole('button', { name: 'Change' }).click();
  await expect.element(page.getByText('New')).toBeVisible();
  lastAcceptedPress.time = 0;
  await page.getByRole('button').first().click();
  expect(onPressLeft).toHaveBeenCalledOnce();
  expect(goBack).not.toHaveBeenCalled();
  expect(window.host.back()).toBe(false);
  expect(goBack).toHaveBeenCalledOnce();
});

test.each([
  ['a page over another one', { goBack() {}, canGoBack: () => true }, true],
  ['the first page', { goBack() {}, canGoBack: () => false }, false],
  ['a page without a navigator', undefined, false],
])('%s takes the back key: %s', (_, navigation, takes) => {
  const Page = withNavBar(() => null);
  draw(<Page navigation={navigation} />);
  expect(window.host.back()).toBe(!takes);
});

/** Long enough for a slow machine: fake time goes on while a test waits. */
const interval = 1_000_000;
const pages = ['One', 'Two', 'Three'].map(text => <Text key={text}>{text}</Text>);

function drawCarousel() {
  const { page: stage } = draw(
    <Carousel width={200} interval={interval}>
      {pages}
    </Carousel>,
  );
  const scroller = [...stage.querySelectorAll('*')].find(({ scrollWidth }) => scrollWidth === 600);
  if (!scroller) throw new Error('The carousel has no pages');
  const dots = () =>
    [...stage.querySelectorAll('[style*="width: 6px"]')].map(dot =>
      getComputedStyle(dot).backgroundColor === 'rgb(255, 165, 0)' ? '●' : '○',
    );
  return { scroller, shown: () => dots().join('') };
}

test('a carousel turns by itself, and jumps back to its first page', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] });
  const { scroller, shown } = drawCarousel();
  // Not really scrolled: on a busy machine, the end of one movement would be told after the next has begun.
  const scrollTo = vi.spyOn(scroller, 'scroll').mockReturnValue(undefined);
  for (const expected of ['○●○', '○○●', '●○○']) {
    vi.advanceTimersByTime(interval);
    await expect.poll(shown).toBe(expected);
  }
  expect(scrollTo.mock.calls).toMatchObject([
    [{ left: 200, behavior: 'smooth' }],
    [{ left: 400, behavior: 'smooth' }],
    [{ left: 0, behavior: 'auto' }],
  ]);
});

test('a carousel that rests a little beside a page shows that page, and goes on after any change of the clock', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] });
  const { scroller, shown } = drawCarousel();
  Object.defineProperty(scroller, 'scrollLeft', { value: 200.4 });
  scroller.dispatchEvent(new Event('scroll'));
  scroller.dispatchEvent(new Event('scrollend'));
  await expect.poll(shown).toBe('○●○');
  vi.setSystemTime(0);
  const later = () => {
    vi.advanceTimersByTime(interval);
    return shown();
  };
  await expect.poll(later).toBe('○○●');
});
