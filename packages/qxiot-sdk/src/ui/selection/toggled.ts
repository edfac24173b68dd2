/** The list without the item, or with it at the end. A number is the same as its text. */
export const toggled = <Item extends string | number>(list: readonly Item[], item: Item): Item[] =>
  includes(list, item) ? list.filter(other => String(other) !== String(item)) : [...list, item];

export const includes = (list: readonly (string | number)[], item: string | number): boolean =>
  list.some(other => String(other) === String(item));
