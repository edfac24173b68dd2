import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { Text } from '@norvane/sdk/src/common/Text';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { CorvLoading } from '../feedback/CorvLoading';
import { CorvToast } from '../feedback/CorvToast';
import { useLoadingStore } from '../feedback/useLoadingStore';
import { ToastDuration, useToastStore } from '../feedback/useToastStore';
import { drawKit } from '../testing/drawKit';
import { QXPressable } from '../touchables/QXPressable';
import { ModalBaseViewAndroid } from './ModalBaseViewAndroid';
import { ModalBaseViewWithAnimation } from './ModalBaseViewWithAnimation';
import { useTopLayer } from './topLayer';

const { showLoading, hideLoading } = useLoadingStore.getState();

test.each([
  ['Android', ModalBaseViewAndroid],
  ['other systems', ModalBaseViewWithAnimation],
])('a busy plug-in covers its dialogs on %s, speaks over them and heeds the back key', async (_, Modal) => {
  onTestFinished(hideLoading);
  onTestFinished(holdTimers(window, ToastDuration.Long));
  const [onPress, onRequestClose] = [vi.fn(), vi.fn()];
  const plugin = (visible: boolean, onModalShow?: () => void) => (
    <>
      <CorvLoading />
      <CorvToast />
      <Modal visible={visible} onRequestClose={onRequestClose} onModalShow={onModalShow}>
        <QXPressable accessibilityRole="button" onPress={onPress}>
          <Text>Save</Text>
        </QXPressable>
      </Modal>
    </>
  );
  const { redraw } = await new Promise<ReturnType<typeof drawKit>>(resolve => {
    const drawn = drawKit(plugin(true, () => resolve(drawn)));
  });
  const busy = page.getByRole('progressbar');
  const save = page.getByRole('button', { name: 'Save' }).element() as HTMLElement;

  showLoading();
  useToastStore.getState().showToastLong('Saving');
  await expect.element(page.getByRole('dialog').getByText('Saving')).toBeVisible();
  const { left, top } = save.getBoundingClientRect();
  expect(busy.element().contains(document.elementFromPoint(left + 1, top + 1))).toBe(true);
  // A keyboard or a screen reader presses the button directly like this, without a touch that the overlay could block.
  save.click();
  expect(onPress).not.toHaveBeenCalled();
  window.host.back();
  expect(onRequestClose).toHaveBeenCalledOnce();

  redraw(plugin(false));
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  await expect.element(busy).toBeVisible();
  hideLoading();
  await expect.element(busy).not.toBeInTheDocument();
  redraw(null);
  expect(useTopLayer.getState()).toEqual({ windows: [], contents: {} });
});
