import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { type ComponentProps, type Ref, startTransition } from 'react';
import { VirtualizedList } from 'react-native';

type Props<Item> = Omit<ComponentProps<typeof VirtualizedList<Item>>, 'data' | 'getItem' | 'getItemCount'> & {
  ref?: Ref<VirtualizedList<Item>>;
  data: readonly Item[];
};

/** A list for any number of rows that stays smooth while it scrolls. */
export function LongList<Item>(props: Props<Item>) {
  return (
    <UnhurriedList
      getItem={getItem}
      getItemCount={getItemCount}
      removeClippedSubviews={isAndroid()}
      // Renders three screens before and after the visible one, and many rows at a time, because each time costs the
      // page a layout.
      windowSize={7}
      updateCellsBatchingPeriod={500}
      maxToRenderPerBatch={20}
      {...props}
    />
  );
}

const getItem = <Item,>(items: readonly Item[], index: number) => items[index] as Item;
const getItemCount = (items: readonly unknown[]) => items.length;

/** Renders rows ahead of the visible ones as a transition, so that touches and animations aren't held up. */
class UnhurriedList<Item> extends VirtualizedList<Item> {
  override setState(...change: Parameters<VirtualizedList<Item>['setState']>) {
    // The list sets this private field when the user has almost scrolled to the last rendered row.
    const isUrgent = '_hiPriInProgress' in this && this._hiPriInProgress;
    if (isUrgent) super.setState(...change);
    else startTransition(() => super.setState(...change));
  }
}
