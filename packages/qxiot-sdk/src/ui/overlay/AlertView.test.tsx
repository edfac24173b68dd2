/*
 * Opens dialogs through the handle of `AlertView`, as a page would, and checks the buttons, the
 * calls to `onHidden`, the back key and the measured layout. Showing and hiding take effect over
 * several renderings, so most checks wait for the document. Those on `onHidden` right after `hide`
 * or `show` don't wait, because the moment of the call is what they test. Language and platform
 * are global, so each change is undone when its test finishes.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { type ComponentProps, createRef } from 'react';
import { Platform, Text, View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ConfigLoader } from '../ConfigLoader';
import { AlertView, type AlertViewHandle } from './AlertView';

function drawAlert(props: ComponentProps<typeof AlertView> = {}) {
  const ref = createRef<AlertViewHandle>();
  draw(<AlertView ref={ref} {...props} />);
  if (!ref.current) throw new Error('The dialog has no handle');
  return ref.current;
}

const titles = () =>
  page
    .getByRole('button')
    .elements()
    .map(({ textContent }) => textContent);

// The cancel button comes first. 'tr' gets its "OK" from the list of shorter texts rather than
// from the string table, and 'eo' shows the fallback to English.
test.each([
  [undefined, ['取消', '确定']],
  ['de', ['Abbrechen', 'OK']],
  ['tr', ['İptal', 'OK']],
  ['cs', ['Zrušit', 'OK']],
  ['zh-HK', ['取消', '確定']],
  ['en-US', ['Cancel', 'OK']],
  ['eo', ['Cancel', 'OK']],
])('the buttons of the language %s', async (language, expected) => {
  ConfigLoader.setLangChecker(() => language);
  onTestFinished(() => ConfigLoader.setLangChecker());
  drawAlert().customAlert('Sure?', 'Gone for good');
  await expect.poll(titles).toEqual(expected);
});

test('a plain alert keeps the arrangement of the last one, and draws two buttons', async () => {
  const alert = drawAlert();
  alert.customAlert('First', '', null, null, { buttonLayout: 'vertical' });
  // `alert` has no options and replaces only title, message and buttons, so 'vertical' survives
  // from the call before. Equal left edges then prove that the buttons are stacked.
  alert.alert('Second', '', [{ text: 'One' }, { text: 'Two' }, { text: 'Three' }]);
  await expect.poll(titles).toEqual(['One', 'Two']);
  const [one, two] = page
    .getByRole('button')
    .elements()
    .map(button => button.getBoundingClientRect());
  expect(one?.left).toBe(two?.left);
});

test('a dialog that is shown again while it hides stays, and tells that it was to hide', async () => {
  const onHidden = vi.fn();
  const alert = drawAlert({ noAnimated: true });
  // Nothing is open yet, so this callback is dropped and not kept for a later dialog.
  alert.hide(onHidden);
  expect(onHidden).not.toHaveBeenCalled();
  alert.customAlert('Sure?', '');
  await expect.element(page.getByText('Sure?')).toBeVisible();
  alert.hide(onHidden);
  // Showing again settles the pending `hide` at once: its callback has run before the next line,
  // although the dialog stays. The last `hide` then brings the count to 2.
  alert.show();
  expect(onHidden).toHaveBeenCalledOnce();
  await expect.element(page.getByText('Sure?')).toBeVisible();
  alert.hide(onHidden);
  await expect.element(page.getByText('Sure?')).not.toBeInTheDocument();
  expect(onHidden).toHaveBeenCalledTimes(2);
});

test('a dialog that is hidden as soon as it appears tells when it is gone', async () => {
  const { OS } = Platform;
  Platform.OS = 'ios';
  onTestFinished(() => {
    Platform.OS = OS;
  });
  const onHidden = vi.fn();
  const alert = drawAlert({
    noAnimated: true,
    // After a long rendering, React lets others go first, and runs effects later.
    renderContentView() {
      const end = performance.now() + 20;
      while (performance.now() < end);
      return <Text>Sure?</Text>;
    },
  });
  // The watch has to start before `customShow`, or it could miss the first change. Its callback
  // runs right after React has changed the document, so that `hide` can come before the effects of
  // that rendering.
  const appears = new Promise(resolve => {
    const watch = new MutationObserver(resolve);
    watch.observe(document.body, { subtree: true, childList: true });
    onTestFinished(() => watch.disconnect());
  });
  alert.customShow();
  await appears;
  alert.hide(onHidden);
  await expect.element(page.getByText('Sure?')).not.toBeInTheDocument();
  expect(onHidden).toHaveBeenCalledOnce();
});

test('the back key closes a dialog only in a window of its own', async () => {
  const onRequestClose = vi.fn();
  const alert = drawAlert({ isModal: true });
  alert.customAlert('Sure?', '', null, null, { onRequestClose });
  await expect.element(page.getByText('Sure?')).toBeVisible();
  expect(window.host.back()).toBe(false);
  await expect.element(page.getByText('Sure?')).not.toBeInTheDocument();
  expect(onRequestClose).toHaveBeenCalledOnce();
  // Without `isModal` the dialog gets no handler for the back key, so the key has a different
  // result here.
  drawAlert().customAlert('And here?', '');
  await expect.element(page.getByText('And here?')).toBeVisible();
  expect(window.host.back()).toBe(true);
});

test("a caller's own content stands in the card, which it can fill", async () => {
  const renderContentView = () => (
    <>
      <View testID="line" style={{ alignSelf: 'stretch', height: 1 }} />
      <View testID="share" style={{ width: '50%', height: 10 }} />
      <View testID="picture" style={{ width: 300, height: 10 }} />
    </>
  );
  drawAlert({ noAnimated: true, contentWrapStyle: { width: 300 }, renderContentView }).customShow();
  const place = (name: string) => {
    const { left, width } = page.getByTestId(name).element().getBoundingClientRect();
    return { width, centre: left + width / 2 };
  };
  await expect.element(page.getByTestId('line')).toBeInTheDocument();
  // The card is 300 wide with a padding of 24 on both sides: 300 - 48 = 252. Half of that is the
  // 126 below, so percentages count from the padded width.
  expect(place('line').width).toBe(252);
  expect(place('share')).toEqual({ width: 126, centre: place('line').centre });
  // What is as wide as the card isn't cut.
  await expect.element(page.getByTestId('picture')).toBeInViewport({ ratio: 0.99 });
});
