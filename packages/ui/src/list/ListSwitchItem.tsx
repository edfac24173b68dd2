import { type ComponentType, memo } from 'react';
import type { StyleProp, TouchableOpacityProps, ViewStyle } from 'react-native';
import {
  BlueSwitch,
  GreenSwitch,
  SwitchColor,
  type SwitchProps,
  type ValueChangeCallback,
} from '../controls/QXSwitch';
import { choiceRow, leftToTheRow } from './choiceRow';
import { ListItem, photo } from './ListItem';
import type { ListItemProps } from './ListItemProps';
import { useRowStyles } from './useRowStyles';

interface ListSwitchItemProps extends ListItemProps {
  /** Blue by default. */
  switchColor?: SwitchColor;
  switchValue?: boolean;
  onSwitchValueChange?: ValueChangeCallback;
  switchDisabled?: boolean;
  switchStyle?: StyleProp<ViewStyle>;
  switchAccessibilityLabel?: string;
  switchAccessibilityProps?: TouchableOpacityProps;
}

export const ListSwitchItem = memo(function ListSwitchItem(props: ListSwitchItemProps) {
  return <ListItem {...props} {...row(props)} trailing={<RowSwitch {...props} />} />;
});

export const ListPhotoSwitchItem = memo(function ListPhotoSwitchItem(props: ListSwitchItemProps) {
  return <ListItem {...props} {...row(props)} {...photo} trailing={<RowSwitch {...props} />} />;
});

const row = ({ onSwitchValueChange, switchValue = false, ...props }: ListSwitchItemProps) =>
  choiceRow('switch', {
    isOn: switchValue,
    disabled: props.switchDisabled,
    label: props.switchAccessibilityLabel,
    onPress: () => onSwitchValueChange?.onValueChange(!switchValue),
    clickEvent: onSwitchValueChange?.clickEvent,
  });

/** The switch of each colour. Callers outside may pass an unknown colour. */
const switches: Record<string, ComponentType<SwitchProps> | undefined> = {
  [SwitchColor.Blue]: BlueSwitch,
  [SwitchColor.Green]: GreenSwitch,
};

function RowSwitch({ switchColor = SwitchColor.Blue, ...props }: ListSwitchItemProps) {
  const styles = useRowStyles();
  const Switch = switches[switchColor];
  if (!Switch) return null;
  return (
    <Switch
      value={props.switchValue}
      onValueChange={props.onSwitchValueChange}
      disabled={props.switchDisabled}
      style={[styles.trailingControl, props.switchStyle]}
      accessibilityLabel={props.switchAccessibilityLabel}
      accessibilityProps={leftToTheRow(props.switchAccessibilityProps)}
    />
  );
}
