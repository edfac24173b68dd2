import { draw } from '@norvane/devhost/testing/draw';
import { Text } from '@norvane/sdk/src/common/Text';
import { pageRecorder } from '@norvane/sdk/src/statistics/useRecordEvent';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { QXPressable } from './QXPressable';
import { QXTouchableOpacity } from './QXTouchableOpacity';

/** Moved forward in each test, so that its presses aren't too close to those of the previous one. */
let start = Date.now();

test.each([
  ['a press soon after another is dropped, whichever touchable took that', [0, 200, 400], ['first', 'first']],
  ['300 ms are too soon', [0, 300], ['first']],
  ['301 ms are not', [0, 301], ['first', 'second']],
  ['a clock that is set back disables nothing', [0, -60_000], ['first', 'second']],
])('%s', async (_, times, accepted) => {
  start += 3_600_000;
  const clock = vi.spyOn(Date, 'now');
  const record = vi.spyOn(pageRecorder, 'onRecordClick').mockReturnValue();
  const pressed: string[] = [];
  const press = (name: string) => ({ clickEvent: { key: name }, onPress: () => pressed.push(name) });
  draw(
    <>
      <QXTouchableOpacity {...press('first')}>
        <Text>first</Text>
      </QXTouchableOpacity>
      <QXPressable {...press('second')}>
        <Text>second</Text>
      </QXPressable>
    </>,
  );
  for (const [index, time] of times.entries()) {
    clock.mockReturnValue(start + time);
    await page.getByText(index % 2 ? 'second' : 'first').click();
  }
  clock.mockRestore();
  expect(pressed).toEqual(accepted);
  expect(record.mock.calls.map(([event]) => event.key)).toEqual(accepted);
  record.mockRestore();
});
