import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { formatDate, ScrollPickerTimeMode } from './dateText';
import { ScrollPickerTimeModal } from './ScrollPickerTimeModal';

/** Opens a wheel of years, sets it turning from 1990 to 1995 and presses OK meanwhile. */
async function confirmWhileTurning() {
  const save = vi.fn<(date: Date) => void>();
  const sheet = (visible: boolean, onModalShow?: () => void) => (
    <ScrollPickerTimeModal
      visible={visible}
      mode={ScrollPickerTimeMode.Year}
      date={new Date(1990, 5, 9)}
      confirmButtonTitle="OK"
      onPressConfirm={{ onPress: save }}
      onModalShow={onModalShow}
    />
  );
  const { redraw } = await new Promise<ReturnType<typeof drawKit>>(resolve => {
    const drawn = drawKit(sheet(true, () => resolve(drawn)));
  });
  const wheel = page.getByRole('slider', { name: 'Year' }).element().firstElementChild ?? document.body;
  await expect.poll(() => wheel.scrollTop).toBe(90 * 60);
  const turns = new Promise(resolve => wheel.addEventListener('scroll', resolve, { once: true }));
  wheel.scroll({ top: 95 * 60, behavior: 'smooth' });
  await turns;
  (page.getByRole('button', { name: 'OK' }).element() as HTMLElement).click();
  return { save, wheel, close: () => redraw(sheet(false)) };
}

test('OK on a wheel that still turns saves what it comes to rest on', async () => {
  const { save } = await confirmWhileTurning();
  await expect.poll(() => save.mock.calls.map(([date]) => formatDate(date))).toEqual(['1995-01-01']);
});

test('nothing is saved once the sheet closes', async () => {
  const { save, wheel, close } = await confirmWhileTurning();
  close();
  wheel.dispatchEvent(new Event('scrollend'));
  expect(save).not.toHaveBeenCalled();
});
