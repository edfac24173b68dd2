import { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { unknownProduct } from '@norvane/sdk/src/products/QXProductModel';
import { expect, test } from 'vitest';
import { renewed } from './useChosenDevice';

const device = (duid: string, name = duid) =>
  new QXDeviceModel({ duid, name } as never, {} as never, unknownProduct);

test.each([
  ['the first one stands in until somebody chooses', undefined, ['a', 'b'], 'a'],
  ['a new order changes nothing', 'b', ['a', 'b'], 'b'],
  ['one that has left the home stays', 'c', ['a', 'b'], 'c'],
  ['a list that is empty for a moment changes nothing either', 'b', [], 'b'],
])('%s', (_, chosen, arriving, expected) => {
  const after = renewed(
    chosen === undefined ? undefined : device(chosen),
    arriving.map(duid => device(duid)),
  );
  expect(after?.getDuid()).toBe(expected);
});

test('the chosen device shows its new name', () => {
  expect(renewed(device('a', 'Old'), [device('a', 'New')])?.getDeviceName()).toBe('New');
});
