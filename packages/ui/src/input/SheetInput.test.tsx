import { pageRecorder } from '@norvane/sdk/src/statistics/useRecordEvent';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { SheetInput } from './SheetInput';

test('the keyboard opens with the sheet, which is left by its button and by the back key', async () => {
  const record = vi.spyOn(pageRecorder, 'onRecordClick').mockReturnValue();
  const onPress = vi.fn();
  drawKit(
    <SheetInput
      visible
      title="Name"
      text=""
      primaryButtonTitle="Save"
      primaryButtonCallback={{}}
      closeButtonCallback={{ onPress }}
    />,
  );
  await expect.element(page.getByRole('textbox')).toHaveFocus();
  const save = page.getByRole('button', { name: 'Save' });
  // The stand-in keyboard is 300 points high, and the sheet leaves 30 below its button.
  await expect.poll(() => window.innerHeight - save.element().getBoundingClientRect().bottom).toBe(330);

  window.host.back();
  expect(onPress).toHaveBeenCalledOnce();
  expect(record).not.toHaveBeenCalled();
  await page.getByRole('button', { name: 'Close' }).click();
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(record).toHaveBeenCalledExactlyOnceWith({ key: 'sheet_input_close' });
});

test('the return key presses the button, unless that is disabled', async () => {
  const onPress = vi.fn();
  const sheet = (isDisabled: boolean) => (
    <SheetInput
      visible
      title="Name"
      text="Robin"
      primaryButtonTitle="Save"
      primaryButtonCallback={{ onPress }}
      primaryButtonDisabled={isDisabled}
    />
  );
  const { redraw } = drawKit(sheet(true));
  await expect.element(page.getByRole('textbox')).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  expect(onPress).not.toHaveBeenCalled();
  redraw(sheet(false));
  await page.getByRole('textbox').click();
  await userEvent.keyboard('{Enter}');
  expect(onPress).toHaveBeenCalledOnce();
});

test('on a small phone that is turned, the title, the field and the button are all above the keyboard', async () => {
  const { innerWidth, innerHeight } = window;
  onTestFinished(() => page.viewport(innerWidth, innerHeight));
  await page.viewport(568, 320);
  drawKit(
    <SheetInput
      visible
      title="Name"
      text=""
      showTip
      showTextLength
      primaryButtonTitle="Save"
      primaryButtonCallback={{}}
    />,
  );
  // The stand-in keyboard covers the lower half.
  const isSeen = (role: 'heading' | 'textbox' | 'button') => {
    const part = page.getByRole(role, { name: /Name|Save/ }).element();
    const { top, bottom } = part.getBoundingClientRect();
    // The title's box reaches above its letters.
    return top + Number.parseFloat(getComputedStyle(part).paddingTop) >= 0 && bottom <= 160;
  };
  await expect
    .poll(() => [isSeen('heading'), isSeen('textbox'), isSeen('button')])
    .toEqual([true, true, true]);
});
