import { memo } from 'react';
import { choiceKinds } from '../controls/choiceKinds';
import { ListItemStyle } from './getListItemStyle';
import { ListItem } from './ListItem';
import type { PressableRowProps } from './ListItemProps';
import { ListItemTrailingIconElement } from './trailingElements';

/** A row to choose one of several values. The chosen one has an icon at its end. */
export const ListIconItem = memo(function ListIconItem({
  onPress,
  clickEvent,
  pressDisabled,
  ...props
}: PressableRowProps) {
  return (
    <ListItem
      {...props}
      layouts={withoutExplanation}
      stateWord={texts => choiceKinds.radio.stateWord(texts, Boolean(props.trailingIconSource))}
      press={{ dims: false, onPress, clickEvent, disabled: pressDisabled }}
      trailing={<ListItemTrailingIconElement {...props} />}
    />
  );
});

const withoutExplanation = [ListItemStyle.Standard, ListItemStyle.WithIcon];
