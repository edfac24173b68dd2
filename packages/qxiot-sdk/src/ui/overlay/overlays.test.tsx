/*
 * Draws dialogs, panels and waits in a browser and checks what people notice: what they see, what
 * a touch, the keyboard or a screen reader reaches, and who gets the back key. Tests for one
 * system overwrite `Platform.OS` before they draw, because `OverlayLayer` chooses between a view
 * and a window while it renders, and they restore it when they finish. Except in one test with a
 * faked clock, animations run in real time, so checks on their results poll. Where a check doesn't
 * wait, the change is due at once.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { letPass } from '@norvane/devhost/testing/letPass';
import { Text } from '@norvane/sdk/src/common/Text';
import { useTypedNavigation } from '@norvane/ui/src/navigation/useTypedNavigation';
import { ModalWindow } from '@norvane/ui/src/overlay/ModalWindow';
import { useTopLayer } from '@norvane/ui/src/overlay/topLayer';
import { PluginNavigator } from '@norvane/ui/src/plugin/PluginNavigator';
import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { createRef, useState } from 'react';
import { BackHandler, Platform, View } from 'react-native';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { PureTextButton } from '../buttons/buttons';
import { withNavBar } from '../screen/withNavBar';
import { AlertDialog, type AlertDialogProps } from './AlertDialog';
import { AlertView, type AlertViewHandle } from './AlertView';
import { BottomPanel } from './BottomPanel';
import { LoadingView, type LoadingViewHandle } from './LoadingView';

// Runs after a failed test too, so a faked clock can't reach the next one.
afterEach(() => void vi.useRealTimers());

const look = { Button: PureTextButton, buttons: [{}, {}], card: {}, title: {}, message: {} } as const;

/**
 * The props come last, so a test can replace any of the defaults, which describe a visible dialog
 * above everything.
 */
const alert = (props: Partial<AlertDialogProps>) => (
  <AlertDialog
    isVisible
    place="top"
    title="Sure?"
    buttons={[{ text: 'OK' }]}
    look={{ ...look, buttons: [{}, {}] }}
    onClose={() => {}}
    {...props}
  />
);

/** As opaque as a person sees it. */
function opacityOf(text: string): number {
  let opacity = 1;
  // The computed opacity of an element leaves out that of its parents. A text with 1 inside a
  // layer at 0.5 is seen at 1 × 0.5 = 0.5, so the values are multiplied up to the root.
  for (let at: Element | null = page.getByText(text).element(); at; at = at.parentElement) {
    opacity *= Number(getComputedStyle(at).opacity);
  }
  return opacity;
}

test('a dialog over a window that closes stays, whole and usable', async () => {
  const onClose = vi.fn();
  const scene = (isOpen: boolean, isVisible = true) => (
    <>
      <ModalWindow visible={isOpen} transparent>
        <Text>Older dialog</Text>
      </ModalWindow>
      {alert({ isVisible, onClose })}
    </>
  );
  const { redraw } = draw(scene(true));
  await expect.element(page.getByRole('dialog').getByText('Sure?')).toBeInTheDocument();
  redraw(scene(false));
  // If the change of windows stopped the dialog's fade and nothing started it again, the opacity
  // would stay below this.
  await expect.poll(() => opacityOf('Sure?')).toBeGreaterThan(0.99);
  await page.getByRole('button', { name: 'OK' }).click();
  expect(onClose).toHaveBeenCalledOnce();
  // Only the owner takes the dialog away. The click above called `onClose`, which is a mock here
  // and changes nothing.
  redraw(scene(false, false));
  await expect.element(page.getByText('Sure?')).not.toBeInTheDocument();
});

test('a dialog that is shown again while it fades stays', async () => {
  const onHidden = vi.fn();
  const { redraw } = draw(alert({ onHidden }));
  await expect.poll(() => opacityOf('Sure?')).toBe(1);
  redraw(alert({ onHidden, isVisible: false }));
  redraw(alert({ onHidden, isVisible: true }));
  // Due at once, although the dialog never went away: the interrupted closing counts as its end.
  // `useShown` relies on that to run the callbacks that wait for `hide`.
  expect(onHidden).toHaveBeenCalledOnce();
  // The interrupted closing must not remove the dialog afterwards, nor leave it half faded.
  await expect.poll(() => opacityOf('Sure?')).toBe(1);
  redraw(alert({ onHidden, isVisible: false }));
  await expect.element(page.getByText('Sure?')).not.toBeInTheDocument();
});

test('a panel slides up from below the screen, the first time too', () => {
  // Only the date and the animation frames are faked, so `letPass` moves the animation, while
  // `setTimeout` stays real.
  vi.useFakeTimers({ toFake: ['Date', 'requestAnimationFrame', 'cancelAnimationFrame'] });
  const panel = (isVisible: boolean) => (
    <BottomPanel isVisible={isVisible} place="page" onClose={() => {}}>
      <Text>Content</Text>
    </BottomPanel>
  );
  // Drawn closed first, so that the redraw is the very first opening, before which the panel has
  // never been on the screen.
  const { redraw } = draw(panel(false));
  redraw(panel(true));
  const bottom = () => page.getByText('Content').element().getBoundingClientRect().bottom;
  // No time has passed yet. A panel that began at its final place would flash there for a frame.
  expect(bottom()).toBeGreaterThan(window.innerHeight + 100);
  // Stops halfway to see that the panel fades in gradually. After 125 + 200 = 325 ms it has to
  // stand at the lower edge.
  letPass(125);
  expect(opacityOf('Content')).toBeGreaterThan(0.1);
  expect(opacityOf('Content')).toBeLessThan(0.9);
  letPass(200);
  expect(bottom()).toBeCloseTo(window.innerHeight, 0);
});

test('the back key closes a panel in a page once, and is the page’s again', async () => {
  const onClose = vi.fn();
  const panel = (isVisible: boolean) => (
    <BottomPanel isVisible={isVisible} place="page" onClose={onClose}>
      <Text>Content</Text>
    </BottomPanel>
  );
  const { redraw } = draw(panel(true));
  // False means that the panel took the key, true that it was left to the page.
  expect(window.host.back()).toBe(false);
  redraw(panel(false));
  // Not polled: the key is the page's as soon as `isVisible` is false, even if the panel is still
  // sliding away.
  expect(window.host.back()).toBe(true);
  expect(onClose).toHaveBeenCalledOnce();
});

test('a dialog covers the screen from any place on it, buttons and all, also when the phone is turned', async () => {
  const dialog = createRef<AlertViewHandle>();
  const { innerWidth, innerHeight } = window;
  onTestFinished(() => page.viewport(innerWidth, innerHeight));
  draw(
    <View style={{ height: 50, marginTop: 100, marginLeft: 20 }}>
      <AlertView ref={dialog} />
    </View>,
  );
  dialog.current?.customAlert('Sure?', 'Gone for good');
  await expect.element(page.getByText('Sure?')).toBeVisible();
  // Gives those of the two upper corners, as x, where a touch would hit the dialog. Both lie
  // outside the small view that draws it, which begins 100 down and 20 to the right.
  const covered = () =>
    [1, window.innerWidth - 1].filter(x => document.elementFromPoint(x, 1)?.closest('[role=dialog]'));
  await expect.poll(covered).toHaveLength(2);
  await page.viewport(innerHeight, innerWidth);
  // Width and height are swapped now. A window of 400 × 800 becomes 800 wide, so the corners are 1
  // and 799, and a cover that kept its width of 400 would miss the second.
  await expect.poll(covered).toEqual([1, innerHeight - 1]);
  for (const button of await page.getByRole('button').all()) {
    await expect.element(button).toBeInViewport({ ratio: 1 });
  }
});

/**
 * There is a button before the panel and one after it, so that focus which escapes in either
 * direction lands on a title that the test can tell apart.
 */
function Opener({ usesBackKey }: { usesBackKey: boolean }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <View>
      <PureTextButton title="Open" onPress={() => setIsVisible(true)} />
      <BottomPanel
        isVisible={isVisible}
        place="page"
        label="Panel"
        usesBackKey={usesBackKey}
        onClose={() => setIsVisible(false)}
      >
        <PureTextButton title="First" />
        <PureTextButton title="Last" onPress={() => setIsVisible(false)} />
      </BottomPanel>
      <PureTextButton title="Beneath" />
    </View>
  );
}

test.each([
  ['ios', true],
  ['ios', false],
  ['android', true],
  ['android', false],
] as const)(
  'on %s a panel in a page keeps the keyboard; the back key closes it: %s',
  async (system, closes) => {
    const { OS } = Platform;
    Platform.OS = system;
    // Stands for the page's own handler. React Native asks the newest listener first, and this one
    // is added before the panel opens, so it is called only if the panel leaves the key alone.
    const pressBackOfPage = vi.fn(() => true);
    const keyOfPage = BackHandler.addEventListener('hardwareBackPress', pressBackOfPage);
    onTestFinished(() => {
      Platform.OS = OS;
      keyOfPage.remove();
    });
    draw(<Opener usesBackKey={closes} />);
    const focused = () => document.activeElement?.textContent;
    // Focus goes to "Open" first, and the panel is opened by keyboard, so there is a place to
    // which focus can return.
    await userEvent.tab();
    await userEvent.keyboard('{Enter}');
    const panel = page.getByRole('dialog', { name: 'Panel' });
    await expect.poll(() => panel.element().contains(document.activeElement)).toBe(true);
    const visited = new Set();
    // With two buttons, three steps forward pass the end at least once, and two steps back pass
    // the beginning. A step out of the panel would add another entry to the set.
    for (const shift of [false, false, false, true, true]) {
      await userEvent.tab({ shift });
      visited.add(focused());
    }
    expect([...visited].sort()).toEqual(['First', 'Last']);
    window.host.back();
    expect(pressBackOfPage).toHaveBeenCalledTimes(closes ? 0 : 1);
    // A panel that doesn't use the key has to stay open after the page got it.
    if (!closes) return expect(panel.elements()).toHaveLength(1);
    await expect.element(panel).not.toBeInTheDocument();
    // Once the panel is gone, focus returns to the button that opened it, so that a keyboard user
    // goes on from there.
    await expect.poll(focused).toBe('Open');
  },
);

test('on an iPhone, screen readers reach the bar of a page only while no dialog covers it', async () => {
  const { OS } = Platform;
  Platform.OS = 'ios';
  onTestFinished(() => {
    Platform.OS = OS;
  });
  const dialog = createRef<AlertViewHandle>();
  const DialogPage = withNavBar(() => <AlertView ref={dialog} noAnimated />);
  draw(<DialogPage />);
  const back = page.getByRole('button', { name: 'Back' });
  await expect.element(back).toBeInTheDocument();
  dialog.current?.customAlert('Sure?', '');
  // `getByRole` skips what is hidden from screen readers. The button may still be drawn, but it
  // can't be reached.
  await expect.element(back).not.toBeInTheDocument();
  dialog.current?.hide();
  await expect.element(back).toBeInTheDocument();
});

type Routes = { Device: undefined; Help: undefined };

function DevicePage() {
  const navigation = useTypedNavigation<Routes>();
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <PureTextButton title="Open" onPress={() => setIsVisible(true)} />
      <BottomPanel isVisible={isVisible} place="page" label="Panel" onClose={() => setIsVisible(false)}>
        <PureTextButton title="Help" onPress={() => navigation.navigate('Help')} />
      </BottomPanel>
    </>
  );
}

const HelpPage = () => <Text>How it works</Text>;

test('a panel in a page covers no page that opens above, and leaves the back key to that page', async () => {
  draw(
    <PluginProviders>
      <PluginNavigator pages={{ Device: DevicePage, Help: HelpPage }} first="Device" />
    </PluginProviders>,
  );
  await page.getByText('Open').click();
  const panel = page.getByRole('dialog', { name: 'Panel' });
  await panel.getByText('Help').click();
  // The panel's `isVisible` is still true here. `OverlayLayer` hides it only because its page is
  // no longer in front.
  await expect.element(panel).not.toBeInTheDocument();
  window.host.back();
  // The key closed the help page and not the panel, which shows again because its state was kept.
  await expect.element(panel).toBeVisible();
  await expect.element(page.getByText('How it works')).not.toBeInTheDocument();
});

test('on an iPhone, a dialog still covers the screen when the room beside its page changes', async () => {
  const { OS } = Platform;
  Platform.OS = 'ios';
  onTestFinished(() => {
    Platform.OS = OS;
  });
  // The window keeps its size here, only the parent of the dialog moves. A cover still shifted by
  // the old margin would begin at 59 - 20 = 39 and miss the point at x = 1.
  const beside = (marginLeft: number) => <View style={{ marginLeft }}>{alert({ place: 'page' })}</View>;
  const { redraw } = draw(beside(20));
  const covered = () => document.elementFromPoint(1, 300)?.closest('[role=dialog]');
  await expect.poll(covered).toBeTruthy();
  // Phones tell only after a turn how much of it the camera takes.
  redraw(beside(59));
  await expect.poll(covered).toBeTruthy();
});

test('on an iPhone, a dialog’s button starts a wait without a second window, which would never open', async () => {
  const { OS } = Platform;
  Platform.OS = 'ios';
  onTestFinished(() => {
    Platform.OS = OS;
  });
  const [dialog, loading] = [createRef<AlertViewHandle>(), createRef<LoadingViewHandle>()];
  draw(
    <View style={{ height: 50, marginTop: 100 }}>
      <AlertView ref={dialog} isModal />
      <LoadingView ref={loading} />
    </View>,
  );
  const windows = () => useTopLayer.getState().windows.length;
  let windowsAtMost = 0;
  // Watches each change of the store, since a second window that opens and closes between two
  // checks would go unnoticed otherwise.
  onTestFinished(
    useTopLayer.subscribe(() => {
      windowsAtMost = Math.max(windowsAtMost, windows());
    }),
  );
  // The callback runs while the dialog's window is still open or closing, which is when the wait
  // must not ask for its own.
  dialog.current?.customAlert('Restart?', '', () => loading.current?.showWithText('Restarting'));
  await page.getByRole('button').last().click();
  await expect.element(page.getByText('Restart?')).not.toBeInTheDocument();
  await expect.element(page.getByText('Restarting')).toBeVisible();
  // The dialog's window was the only one, and it is gone, so the wait is now drawn without any.
  expect([windowsAtMost, windows()]).toEqual([1, 0]);
  // Even without a window, the wait covers the corner, which lies outside the view that draws it.
  const covers = () => document.elementFromPoint(1, 1)?.closest('[role=dialog]');
  await expect.poll(covers).toBeTruthy();
  loading.current?.hide();
  await expect.element(page.getByText('Restarting')).not.toBeInTheDocument();

  // Without a dialog it has a window of its own, and keeps that for the next wait.
  loading.current?.showWithText('Searching');
  await expect.poll(windows).toBe(1);
  loading.current?.hide();
  // Shown again right after `hide`, so the window must be neither dropped nor doubled.
  loading.current?.showWithText('Found');
  await expect.element(page.getByText('Found')).toBeVisible();
  expect(windows()).toBe(1);
});
