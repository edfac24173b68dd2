import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { LargePrimaryButton } from '../buttons/PrimaryButton';
import { ListMarkItem } from '../list/ListMarkItem';
import { spacing } from '../theme/scales';
import type { PressCallback } from '../touchables/PressCallback';
import { ActionList, type ActionListProps } from './ActionList';
import { SheetFrame, type SheetProps } from './SheetFrame';
import { separateButtonStyles } from './separateButtonStyles';

export interface MarkedListSheetProps extends SheetProps, ActionListProps {
  onPressClose?: PressCallback;
  confirmButtonTitle?: string;
  confirmButtonCallback?: PressCallback;
  confirmButtonDisabled?: boolean;
  confirmButtonStyle?: StyleProp<ViewStyle & TextStyle>;
}

interface Mark {
  kind: 'checkbox' | 'radio';
  /** True puts the marks before the titles, where icons would otherwise be. */
  isInFront?: boolean;
}

/** A sheet with rows that have radio buttons or checkboxes. The choice takes effect when the user confirms it. */
export function MarkedListSheet({ kind, isInFront = true, children, ...props }: MarkedListSheetProps & Mark) {
  const { confirmButtonTitle, confirmButtonCallback } = props;
  const { viewStyle, textStyle } = separateButtonStyles(props.confirmButtonStyle);
  return (
    <SheetFrame
      {...props}
      top={spacing.spacing_20}
      gap={spacing.spacing_16}
      footer={
        confirmButtonTitle &&
        confirmButtonCallback && (
          <LargePrimaryButton
            {...confirmButtonCallback}
            title={confirmButtonTitle}
            disabled={props.confirmButtonDisabled}
            containerStyle={[styles.confirm, viewStyle]}
            titleStyle={textStyle}
          />
        )
      }
    >
      <ActionList
        {...props}
        renderRow={({ explain, iconSource, isSelected }, row, press) => (
          <ListMarkItem
            {...row}
            explain={explain}
            iconSource={isInFront ? undefined : iconSource}
            mark={{ kind, selected: isSelected, onPress: press }}
            isInFront={isInFront}
          />
        )}
      />
      {children}
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  confirm: { marginTop: spacing.spacing_20, marginHorizontal: spacing.spacing_24 },
});
