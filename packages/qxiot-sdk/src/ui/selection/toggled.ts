/** Removes the item from the list, or adds it at the end. The number 1 and the text "1" are the same item. */
export const toggled = <Item extends string | number>(list: readonly Item[], item: Item): Item[] =>
  includes(list, item) ? list.filter(other => String(other) !== String(item)) : [...list, item];

export const includes = (list: readonly (string | number)[], item: string | number): boolean =>
  list.some(other => String(other) === String(item));
