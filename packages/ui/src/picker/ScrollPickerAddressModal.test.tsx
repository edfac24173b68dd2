import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { ScrollPickerAddressModal } from './ScrollPickerAddressModal';

const region = (id: number, ...regions: { id: number; name: string }[]) => ({
  id,
  name: `No. ${id}`,
  regions,
});
const regionData = [
  region(1, region(99, region(990))),
  region(
    4496,
    region(5),
    region(10, region(101), region(102)),
    region(15),
    region(20, region(201), region(202)),
    region(30),
  ),
];

const [province, city] = ['Province', 'City'];

test.each([
  ['the region that is there already', '20-202', [], '20-202'],
  ['the first region when there is none', '', [], '10-101'],
  ['the first city when the city is unknown', '20-999', [], '20-201'],
  ['the first city of the next province with cities', '10-102', [province], '20-201'],
  ['another city of another province', '10-102', [province, city], '20-202'],
  ['the last province with cities', '20-202', [province], '20-202'],
])('%s is confirmed', async (_, given, turned, confirmed) => {
  const onPress = vi.fn();
  await new Promise<void>(shown =>
    drawKit(
      <ScrollPickerAddressModal
        visible
        region={given}
        regionData={regionData}
        confirmButtonTitle="OK"
        onPressConfirm={{ onPress }}
        onModalShow={shown}
      />,
    ),
  );
  for (const name of turned) {
    (page.getByRole('slider', { name }).element() as HTMLElement).focus();
    await userEvent.keyboard('{ArrowUp}');
  }
  await page.getByRole('button', { name: 'OK' }).click();
  await expect.poll(() => onPress.mock.calls).toEqual([[confirmed]]);
});
