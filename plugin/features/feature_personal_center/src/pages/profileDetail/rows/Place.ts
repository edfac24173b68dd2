import type { ListItemProps } from '@norvane/ui/src/list/ListItemProps';

/** Where a row stands among all of the page, which is spoken. */
export type Place = Pick<ListItemProps, 'listItemIndex' | 'listNumber'>;
