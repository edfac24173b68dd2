import { memo } from 'react';
import { avatar, ListItem, photo } from './ListItem';
import type { ListItemProps } from './ListItemProps';
import { ListItemTrailingTextElement } from './trailingElements';

/** A row that only shows something. It can't be pressed. */
export const ListTextItem = memo(function ListTextItem(props: ListItemProps) {
  return <ListItem {...props} trailing={<ListItemTrailingTextElement {...props} />} />;
});

export const ListPhotoValueItem = memo(function ListPhotoValueItem(props: ListItemProps) {
  return <ListItem {...props} {...photo} trailing={<ListItemTrailingTextElement {...props} />} />;
});

export const ListPhotoItem = memo(function ListPhotoItem(props: ListItemProps) {
  return <ListItem {...props} {...photo} />;
});

export const ListAvatarItem = memo(function ListAvatarItem(props: ListItemProps) {
  return <ListItem {...props} {...avatar} />;
});
