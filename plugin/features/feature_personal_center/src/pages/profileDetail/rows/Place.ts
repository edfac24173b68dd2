import type { ListItemProps } from '@norvane/ui/src/list/ListItemProps';

/** A row's number and the count of all rows on the page, both for screen readers. */
export type Place = Pick<ListItemProps, 'listItemIndex' | 'listNumber'>;
