import { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { unknownProduct } from '@norvane/sdk/src/products/QXProductModel';
import { expect, test } from 'vitest';
import { renewed } from './useChosenDevice';

const device = (duid: string, name = duid) =>
  new QXDeviceModel({ duid, name } as never, {} as never, unknownProduct);

test.each([
  ['the first one stands in until somebody chooses', {}, ['a', 'b'], 'a'],
  ['a new order changes nothing', { held: 'b' }, ['a', 'b'], 'b'],
  ['one that stood in goes when it has left the home', { held: 'c' }, ['a', 'b'], 'a'],
  ['one that was chosen stays even then', { held: 'c', isOwn: true }, ['a', 'b'], 'c'],
])('%s', (_, { held, isOwn = false }: { held?: string; isOwn?: boolean }, arriving, expected) => {
  const after = renewed(
    { device: held ? device(held) : undefined, isOwn },
    arriving.map(duid => device(duid)),
  );
  expect(after?.getDuid()).toBe(expected);
});

test('the chosen device shows its new name', () => {
  expect(renewed({ device: device('a', 'Old'), isOwn: true }, [device('a', 'New')])?.getDeviceName()).toBe(
    'New',
  );
});
