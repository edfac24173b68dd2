import { memo } from 'react';
import { avatar, ListItem, photo } from './ListItem';
import type { ListItemProps } from './ListItemProps';
import { ListItemTrailingTextElement } from './trailingElements';

/** A row to be read. */
export const ListTextItem = memo((props: ListItemProps) => (
  <ListItem {...props} trailing={<ListItemTrailingTextElement {...props} />} />
));

export const ListPhotoValueItem = memo((props: ListItemProps) => (
  <ListItem {...props} {...photo} trailing={<ListItemTrailingTextElement {...props} />} />
));

export const ListPhotoItem = memo((props: ListItemProps) => <ListItem {...props} {...photo} />);

export const ListAvatarItem = memo((props: ListItemProps) => <ListItem {...props} {...avatar} />);
