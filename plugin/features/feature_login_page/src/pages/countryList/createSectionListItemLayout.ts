type Size<Args extends unknown[]> = number | ((...args: Args) => number);

interface Sizes<Item> {
  getItemHeight: Size<[item: Item, section: number, at: number]>;
  getItemSeparatorHeight?: Size<[section: number, item: number]>;
  getSectionHeaderHeight?: Size<[section: number]>;
  getSectionFooterHeight?: Size<[section: number]>;
  getSectionSeparatorHeight?: Size<[section: number]>;
  getListHeaderHeight?: Size<[]>;
}

const sizeOf = <Args extends unknown[]>(size: Size<Args> = 0, ...args: Args) =>
  typeof size === 'function' ? size(...args) : size;

/**
 * Makes the `getItemLayout` of a section list, so that it can scroll to any index without measuring. Headers and
 * footers count as entries.
 */
export const createSectionListItemLayout =
  <Item>(sizes: Sizes<Item>) =>
  (sections: readonly { data: readonly Item[] }[] | null, index: number) => {
    let offset = sizeOf(sizes.getListHeaderHeight);
    let entry = 0;
    for (const [section, { data }] of (sections ?? []).entries()) {
      const header = sizeOf(sizes.getSectionHeaderHeight, section);
      if (entry === index) return { length: header, offset, index };
      const separator = sizeOf(sizes.getSectionSeparatorHeight, section);
      offset += header + separator;
      entry += 1;
      for (const [at, item] of data.entries()) {
        const length = sizeOf(sizes.getItemHeight, item, section, at);
        if (entry === index) return { length, offset, index };
        const gap = at < data.length - 1 ? sizeOf(sizes.getItemSeparatorHeight, section, at) : 0;
        offset += length + gap;
        entry += 1;
      }
      offset += separator;
      const footer = sizeOf(sizes.getSectionFooterHeight, section);
      if (entry === index) return { length: footer, offset, index };
      offset += footer;
      entry += 1;
    }
    return { length: 0, offset: 0, index };
  };
