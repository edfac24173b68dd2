import { memo } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import type { MarkColor, MarkSize } from '../controls/ChoiceMark';
import type { PressCallback } from '../touchables/PressCallback';
import { photo } from './ListItem';
import type { ListItemProps } from './ListItemProps';
import { ListMarkItem } from './ListMarkItem';

interface ListCheckboxItemProps extends ListItemProps {
  /** Black by default. */
  checkboxColor?: MarkColor;
  checkboxSelected?: boolean;
  onPressCheckbox?: PressCallback;
  checkboxDisabled?: boolean;
  checkboxSize?: MarkSize;
  checkboxContainerStyle?: StyleProp<ViewStyle>;
  checkboxAccessibilityLabel?: string;
  checkboxAccessibilityProps?: PressableProps;
}

export const ListCheckboxItem = memo(function ListCheckboxItem(props: ListCheckboxItemProps) {
  return <ListMarkItem {...props} mark={mark(props)} />;
});

export const ListCheckboxFrontItem = memo(function ListCheckboxFrontItem(props: ListCheckboxItemProps) {
  return <ListMarkItem {...props} mark={mark(props)} isInFront />;
});

export const ListPhotoCheckboxItem = memo(function ListPhotoCheckboxItem(props: ListCheckboxItemProps) {
  return <ListMarkItem {...props} {...photo} mark={mark(props)} />;
});

const mark = (props: ListCheckboxItemProps) =>
  ({
    kind: 'checkbox',
    color: props.checkboxColor,
    selected: props.checkboxSelected,
    onPress: props.onPressCheckbox,
    disabled: props.checkboxDisabled,
    size: props.checkboxSize,
    containerStyle: props.checkboxContainerStyle,
    label: props.checkboxAccessibilityLabel,
    accessibilityProps: props.checkboxAccessibilityProps,
  }) as const;
