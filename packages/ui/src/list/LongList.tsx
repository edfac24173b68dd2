import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { type ComponentProps, type Ref, startTransition } from 'react';
import { VirtualizedList } from 'react-native';

type Props<Item> = Omit<ComponentProps<typeof VirtualizedList<Item>>, 'data' | 'getItem' | 'getItemCount'> & {
  ref?: Ref<VirtualizedList<Item>>;
  data: readonly Item[];
};

/** A list of any length that keeps up with a finger. */
export function LongList<Item>(props: Props<Item>) {
  return (
    <UnhurriedList
      getItem={getItem}
      getItemCount={getItemCount}
      removeClippedSubviews={isAndroid()}
      // Three screens on either side, and several rows at a time: each time costs the page a layout.
      windowSize={7}
      updateCellsBatchingPeriod={500}
      maxToRenderPerBatch={20}
      {...props}
    />
  );
}

const getItem = <Item,>(items: readonly Item[], index: number) => items[index] as Item;
const getItemCount = (items: readonly unknown[]) => items.length;

/** Draws rows ahead of the finger a little at a time, and lets frames and touches go first. */
class UnhurriedList<Item> extends VirtualizedList<Item> {
  override setState(...change: Parameters<VirtualizedList<Item>['setState']>) {
    // The list's own mark that a finger has nearly come to the last row that is drawn.
    const isUrgent = '_hiPriInProgress' in this && this._hiPriInProgress;
    if (isUrgent) super.setState(...change);
    else startTransition(() => super.setState(...change));
  }
}
