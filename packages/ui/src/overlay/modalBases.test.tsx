/*
 * Pins down when the two modal bases report that they were shown, dismissed or asked to close. The
 * tests collect the callbacks in order in `told` and redraw with another `visible`, as an owner
 * would. Animations run on a faked clock where their timing matters; elsewhere the tests wait by
 * polling.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { AccessibilityInfo, Platform } from 'react-native';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { ModalBaseViewAndroid } from './ModalBaseViewAndroid';
import { ModalBaseViewWithAnimation } from './ModalBaseViewWithAnimation';
import { useTopLayer } from './topLayer';

afterEach(() => void vi.useRealTimers());

test('a modal that is reversed on its way tells only where it ends', async () => {
  // Only the clock and the animation frames are faked. Timeouts stay real, because `expect.poll`
  // needs them.
  vi.useFakeTimers({ toFake: ['Date', 'requestAnimationFrame', 'cancelAnimationFrame'] });
  const told: string[] = [];
  // The label depends on `visible`, so a report of opening that reaches the callback of a hidden
  // render shows up as a different entry.
  const modal = (visible: boolean) => (
    <ModalBaseViewWithAnimation
      visible={visible}
      onModalShow={() => told.push(visible ? 'shown' : 'shown, to an earlier owner')}
      onModalDismiss={() => told.push('dismissed')}
    >
      <Text>Content</Text>
    </ModalBaseViewWithAnimation>
  );
  const { redraw } = drawKit(modal(false));
  redraw(modal(true));
  // The modal is turned back after 150 ms and again 100 ms later, before either movement has
  // ended. Neither interrupted movement may report anything, so `shown` is the only entry after
  // the last 400 ms.
  vi.advanceTimersByTime(150);
  redraw(modal(false));
  vi.advanceTimersByTime(100);
  redraw(modal(true));
  vi.advanceTimersByTime(400);
  await expect.poll(() => told).toEqual(['shown']);
  redraw(modal(false));
  vi.advanceTimersByTime(400);
  await expect.poll(() => told).toEqual(['shown', 'dismissed']);
  // After the dismissal, the content is unmounted, not just moved out of sight.
  await expect.element(page.getByText('Content')).not.toBeInTheDocument();
});

test.each([
  ['slide', false],
  ['fade', true],
  ['none', true],
] as const)(
  'content with the entrance "%s" is in its place from the start: %s',
  async (entrance, isInPlace) => {
    vi.useFakeTimers({ toFake: ['Date', 'requestAnimationFrame', 'cancelAnimationFrame'] });
    drawKit(
      <ModalBaseViewWithAnimation visible entrance={entrance}>
        <Text>Content</Text>
      </ModalBaseViewWithAnimation>,
    );
    const place = () => page.getByText('Content').element().getBoundingClientRect().top;
    // Measured before the clock moves, so this is where the entrance begins.
    const atFirst = place();
    vi.advanceTimersByTime(400);
    await expect.poll(() => place() < window.innerHeight).toBe(true);
    // Only `slide` starts somewhere else than it ends; `fade` and `none` must not move the
    // content.
    expect(atFirst === place()).toBe(isInPlace);
  },
);

test("Android's windows tell once of each hide, and once when they begin hidden", async () => {
  const told: string[] = [];
  const modal = (visible: boolean) => (
    <ModalBaseViewAndroid
      visible={visible}
      onModalShow={() => told.push('shown')}
      onModalDismiss={() => told.push('dismissed')}
    >
      <Text>Content</Text>
    </ModalBaseViewAndroid>
  );
  const { redraw } = drawKit(modal(false));
  // A second hidden render must not repeat the report from the first.
  redraw(modal(false));
  expect(told).toEqual(['dismissed']);
  redraw(modal(true));
  await expect.poll(() => told).toEqual(['dismissed', 'shown']);
  redraw(modal(false));
  redraw(modal(false));
  expect(told).toEqual(['dismissed', 'shown', 'dismissed']);
});

test('a layer inside the page takes the back key only while it is open', async () => {
  const told: string[] = [];
  const layer = (visible: boolean) => (
    <ModalBaseViewWithAnimation
      visible={visible}
      isModal={false}
      onModalShow={() => told.push('shown')}
      onRequestClose={event => told.push(`${event?.type}`)}
    />
  );
  const { redraw } = drawKit(layer(true));
  await expect.poll(() => told).toEqual(['shown']);
  // A window would also cover a page that opens meanwhile.
  expect(useTopLayer.getState().windows).toEqual([]);
  // The handler may be registered later than `shown` is reported, so the test waits for it before
  // it presses back.
  await expect.poll(() => window.backKey?.handlers).toHaveLength(1);
  // False means that the layer took the key. It stays open all the same, until its owner changes
  // `visible`.
  expect(window.host.back()).toBe(false);
  expect(told).toEqual(['shown', 'requestClose']);
  redraw(layer(false));
  // Once the layer is closed, the key is no longer taken and `onRequestClose` isn't called again.
  expect(window.host.back()).toBe(true);
  expect(told).toEqual(['shown', 'requestClose']);
});

test.each([
  ['ios', 1],
  // There, the phone app ends when the focus goes to a view that isn't drawn yet.
  ['harmony', 0],
])('on %s, a layer inside the page takes the focus of screen readers %i times', async (system, times) => {
  const { OS } = Platform;
  // `Platform` is shared by the tests, so the real system is put back when this one ends.
  Platform.OS = system as typeof OS;
  const moveFocus = vi.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  onTestFinished(() => {
    Platform.OS = OS;
    moveFocus.mockRestore();
  });
  const onModalShow = vi.fn();
  drawKit(<ModalBaseViewWithAnimation visible isModal={false} onModalShow={onModalShow} />);
  // Waiting for the layer to be shown gives the zero for `harmony` a meaning: the focus could have
  // moved by then.
  await expect.poll(() => onModalShow.mock.calls.length).toBe(1);
  expect(moveFocus).toHaveBeenCalledTimes(times);
});
