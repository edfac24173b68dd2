import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { memo } from 'react';
import type { ButtonProps } from '../buttons/BaseButton';
import { ExtraSmallOutlinedButton } from '../buttons/OutlinedButton';
import { ListItem } from './ListItem';
import type { ListItemProps } from './ListItemProps';
import { useRowStyles } from './useRowStyles';

interface ListButtonItemProps extends ListItemProps {
  buttonTitle?: string;
  buttonClickEvent?: ClickEvent;
  buttonDisabled?: boolean;
  isDangerButton?: boolean;
  buttonIconSource?: ButtonProps['iconSource'];
  disabledButtonIconSource?: ButtonProps['disabledIconSource'];
  buttonIconWidth?: number;
  buttonIconHeight?: number;
  buttonIconStyle?: ButtonProps['iconStyle'];
  buttonTitleStyle?: ButtonProps['titleStyle'];
  buttonContainerStyle?: ButtonProps['containerStyle'];
  buttonAccessibilityProps?: ButtonProps['buttonAccessibilityProps'];
}

/** Statistics have to know the presses of a button. */
type ButtonPress = { onPress?: undefined } | { buttonClickEvent: ClickEvent };

/** A row with a button at its end. Only the button reacts to presses, not the row. */
export const ListButtonItem = memo(function ListButtonItem(props: ListButtonItemProps & ButtonPress) {
  const styles = useRowStyles();
  return (
    <ListItem
      {...props}
      listItemAccessibilityProps={{
        onAccessibilityTap: props.buttonDisabled ? undefined : props.onPress,
        ...props.listItemAccessibilityProps,
      }}
      trailing={
        <ExtraSmallOutlinedButton
          title={props.buttonTitle}
          onPress={props.onPress}
          clickEvent={props.buttonClickEvent}
          disabled={props.buttonDisabled}
          isDanger={props.isDangerButton}
          iconSource={props.buttonIconSource}
          disabledIconSource={props.disabledButtonIconSource}
          iconHeight={props.buttonIconHeight}
          iconWidth={props.buttonIconWidth}
          iconStyle={props.buttonIconStyle}
          titleStyle={props.buttonTitleStyle}
          containerStyle={[styles.trailingButton, props.buttonContainerStyle]}
          buttonAccessibilityProps={props.buttonAccessibilityProps}
        />
      }
    />
  );
});
