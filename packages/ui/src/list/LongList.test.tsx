import { draw } from '@norvane/devhost/testing/draw';
import phones from '@react-native/virtualized-lists/Lists/VirtualizedList?raw';
import { createRef } from 'react';
import { Text, View, type VirtualizedList } from 'react-native';
import browsers from 'react-native-web/dist/vendor/react-native/VirtualizedList/index.js?raw';
import { expect, test } from 'vitest';
import { LongList } from './LongList';

test('rows wait ahead of the finger, come at once after a jump, and go when they are far away', async () => {
  const list = createRef<VirtualizedList<number>>();
  const { page } = draw(
    <View style={{ height: 300 }}>
      <LongList
        ref={list}
        data={Array.from({ length: 1000 }, (_, row) => row)}
        keyExtractor={String}
        getItemLayout={(_, index) => ({ index, length: 50, offset: 50 * index })}
        renderItem={({ item }) => <Text style={{ height: 50 }}>{`Row ${item}.`}</Text>}
      />
    </View>,
  );
  const isDrawn = (row: number) => expect.poll(() => page.textContent?.includes(`Row ${row}.`));
  await isDrawn(20).toBe(true);
  expect(page.textContent).not.toContain('Row 100.');

  list.current?.scrollToIndex({ index: 500, animated: false });
  await isDrawn(500).toBe(true);
  await isDrawn(20).toBe(false);
});

test.each([
  ['phones', phones],
  ['the browser', browsers],
])("the list of %s still marks a finger's approach, which lets its rows come at once", (_, list) => {
  expect(list).toMatch(/\b_hiPriInProgress\b.*= false;/);
});
