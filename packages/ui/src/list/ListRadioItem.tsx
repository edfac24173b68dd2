import { memo } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import type { MarkColor, MarkSize } from '../controls/ChoiceMark';
import type { PressCallback } from '../touchables/PressCallback';
import { photo } from './ListItem';
import type { ListItemProps } from './ListItemProps';
import { ListMarkItem } from './ListMarkItem';

interface ListRadioItemProps extends ListItemProps {
  /** Black by default. */
  radioColor?: MarkColor;
  radioSelected?: boolean;
  onPressRadio?: PressCallback;
  radioDisabled?: boolean;
  radioSize?: MarkSize;
  radioContainerStyle?: StyleProp<ViewStyle>;
  radioAccessibilityLabel?: string;
  radioAccessibilityProps?: PressableProps;
}

export const ListRadioItem = memo(function ListRadioItem(props: ListRadioItemProps) {
  return <ListMarkItem {...props} mark={mark(props)} />;
});

export const ListRadioFrontItem = memo(function ListRadioFrontItem(props: ListRadioItemProps) {
  return <ListMarkItem {...props} mark={mark(props)} isInFront />;
});

export const ListPhotoRadioItem = memo(function ListPhotoRadioItem(props: ListRadioItemProps) {
  return <ListMarkItem {...props} {...photo} mark={mark(props)} />;
});

const mark = (props: ListRadioItemProps) =>
  ({
    kind: 'radio',
    color: props.radioColor,
    selected: props.radioSelected,
    onPress: props.onPressRadio,
    disabled: props.radioDisabled,
    size: props.radioSize,
    containerStyle: props.radioContainerStyle,
    label: props.radioAccessibilityLabel,
    accessibilityProps: props.radioAccessibilityProps,
  }) as const;
