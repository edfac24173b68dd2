import { pageRecorder } from '@norvane/sdk/src/statistics/useRecordEvent';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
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
  // The keyboard is 300 high, and the sheet keeps 30 below its button.
  await expect.poll(() => window.innerHeight - save.element().getBoundingClientRect().bottom).toBe(330);

  window.host.back();
  expect(onPress).toHaveBeenCalledOnce();
  expect(record).not.toHaveBeenCalled();
  await page.getByRole('button', { name: 'Close' }).click();
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(record).toHaveBeenCalledExactlyOnceWith({ key: 'sheet_input_close' });
});
