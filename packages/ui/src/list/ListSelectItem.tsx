import { memo } from 'react';
import { avatar, ListItem, photo, type RowKind } from './ListItem';
import type { ListItemProps, PressableRowProps } from './ListItemProps';
import {
  ListItemBadgeElement,
  ListItemTrailingArrowElement,
  ListItemTrailingTextElement,
} from './trailingElements';

/** A row that opens something. */
export const ListSelectItem = memo(function ListSelectItem(props: PressableRowProps) {
  return <ListItem {...props} {...opens(props)} trailing={<ListItemTrailingArrowElement {...props} />} />;
});

/** A row that shows a value and opens the page or dialog for changing it. */
export const ListSelectValueItem = memo(function ListSelectValueItem(props: PressableRowProps) {
  return <ListItem {...props} {...opens(props)} trailing={valueAndArrow(props)} />;
});

export const ListPhotoSelectValueItem = memo(function ListPhotoSelectValueItem(props: PressableRowProps) {
  return <ListItem {...props} {...opens(props)} {...photo} trailing={valueAndArrow(props)} />;
});

/** A row that opens something. It can have a red dot for news. */
export const ListPhotoSelectItem = memo(function ListPhotoSelectItem(props: PressableRowProps) {
  return <ListItem {...props} {...opens(props)} {...photo} trailing={badgeAndArrow(props)} />;
});

export const ListAvatarSelectItem = memo(function ListAvatarSelectItem(props: PressableRowProps) {
  return <ListItem {...props} {...opens(props)} {...avatar} trailing={badgeAndArrow(props)} />;
});

const opens = ({ onPress, clickEvent, pressDisabled }: ListItemProps): RowKind => ({
  stateWord: texts => (pressDisabled ? '' : texts.a11y_button),
  press: { dims: true, onPress, clickEvent, disabled: pressDisabled },
});

const valueAndArrow = (props: ListItemProps) => (
  <>
    <ListItemTrailingTextElement {...props} />
    <ListItemTrailingArrowElement {...props} afterOthers />
  </>
);

const badgeAndArrow = (props: ListItemProps) => (
  <>
    <ListItemBadgeElement {...props} />
    <ListItemTrailingArrowElement {...props} afterOthers />
  </>
);
