/*
 * Shows a sheet whose choices are a column of buttons, with the cancel button in the frame's
 * footer. Props that aren't used here go on to SheetFrame, which gets the actions first and the
 * caller's children after them. Each button style mixes box and text styles, so
 * separateButtonStyles splits it before a button gets it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { LargeSecondaryButton } from '../buttons/SecondaryButton';
import { spacing } from '../theme/scales';
import type { PressCallback } from '../touchables/PressCallback';
import type { WithOwnFields } from '../WithOwnFields';
import type { SheetActionItem } from './SheetActionItem';
import { SheetFrame, type SheetProps } from './SheetFrame';
import { separateButtonStyles } from './separateButtonStyles';

interface ActionsProps {
  actionItems?: WithOwnFields<SheetActionItem>[];
  /**
   * Gets the index in `actionItems`, so 1 for the second button. Without it, no action buttons
   * appear.
   */
  actionCallback?: (index: number) => void;
  actionStyle?: StyleProp<ViewStyle & TextStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
}

interface BottomSheetProps extends SheetProps, ActionsProps {
  cancelButtonTitle?: string;
  /**
   * Spread onto the button before its title and styles, which therefore win. The button needs both
   * this and a title.
   */
  cancelButtonCallback?: PressCallback;
  cancelButtonStyle?: StyleProp<ViewStyle & TextStyle>;
}

/** A sheet with a button for each action, and a cancel button below them. */
export function BottomSheet({
  actionItems,
  actionCallback,
  actionStyle,
  buttonContainerStyle,
  cancelButtonTitle,
  cancelButtonCallback,
  cancelButtonStyle,
  children,
  ...sheetProps
}: BottomSheetProps) {
  const cancel = separateButtonStyles(cancelButtonStyle);
  return (
    <SheetFrame
      {...sheetProps}
      top={spacing.spacing_30}
      gap={spacing.spacing_24}
      footer={
        cancelButtonTitle &&
        cancelButtonCallback && (
          <LargeSecondaryButton
            {...cancelButtonCallback}
            title={cancelButtonTitle}
            containerStyle={[styles.cancel, cancel.viewStyle]}
            titleStyle={cancel.textStyle}
          />
        )
      }
    >
      <BottomSheetButtonContainer
        actionItems={actionItems}
        actionCallback={actionCallback}
        actionStyle={actionStyle}
        buttonContainerStyle={buttonContainerStyle}
      />
      {children}
    </SheetFrame>
  );
}

function BottomSheetButtonContainer({
  actionItems = [],
  actionCallback,
  actionStyle,
  buttonContainerStyle,
}: ActionsProps) {
  // Returning null keeps the margins of an empty box out of the sheet. The caller's children are
  // passed on either way.
  if (actionItems.length === 0 || !actionCallback) return null;
  // Split once, as all actions share one style.
  const { viewStyle, textStyle } = separateButtonStyles(actionStyle);
  return (
    <View style={[styles.actions, buttonContainerStyle]}>
      {actionItems.map(({ text, clickEvent }, index) => (
        <LargeSecondaryButton
          // biome-ignore lint/suspicious/noArrayIndexKey: texts can be equal, and change with the language
          key={index}
          title={text}
          clickEvent={clickEvent}
          onPress={() => actionCallback(index)}
          containerStyle={viewStyle}
          titleStyle={textStyle}
        />
      ))}
    </View>
  );
}

/**
 * The caller's styles come later in the style arrays, so they override these margins.
 */
const styles = StyleSheet.create({
  actions: { gap: spacing.spacing_10, marginHorizontal: spacing.spacing_20 },
  cancel: { marginTop: spacing.spacing_20, marginHorizontal: spacing.spacing_20 },
});
