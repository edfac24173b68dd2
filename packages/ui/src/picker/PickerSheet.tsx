import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LargePrimaryButton } from '../buttons/PrimaryButton';
import { SheetFrame } from '../overlay/SheetFrame';
import type { TextPanelProps } from '../overlay/TextPanel';
import { spacing } from '../theme/scales';
import type { PressCallback } from '../touchables/PressCallback';
import { useChoice } from './useChoice';
import { useWheelRest, WheelRestContext } from './useWheelRest';

export interface PickerSheetProps<Value>
  extends Pick<
    TextPanelProps,
    'visible' | 'title' | 'onRequestClose' | 'onModalShow' | 'onModalDismiss' | 'isModal'
  > {
  confirmButtonTitle?: string;
  onPressConfirm?: { onPress?: (picked: Value) => void; clickEvent?: ClickEvent };
  onPressClose?: PressCallback;
}

interface PickerSheetContent<Value> {
  /**
   * The value that is confirmed if the picker has reported none. When `given` changes, the picker starts again from
   * here.
   */
  start: Value;
  given?: string;
  renderPicker: (report: (picked: Value) => void) => ReactNode;
}

/** A sheet with a picker. The picked value is passed on when the user confirms it. */
export function PickerSheet<Value>(props: PickerSheetProps<Value> & PickerSheetContent<Value>) {
  return (
    <SheetFrame
      visible={props.visible}
      title={props.title}
      onPressClose={props.onPressClose}
      onPressBackgroundView={props.onRequestClose}
      onRequestClose={props.onRequestClose}
      onModalShow={props.onModalShow}
      onModalDismiss={props.onModalDismiss}
      isModal={props.isModal}
      top={spacing.spacing_20}
      gap={spacing.spacing_16}
      needScrollContent={false}
    >
      <Choice {...props} />
    </SheetFrame>
  );
}

/** Mounted only while the sheet is open, so that each opening starts anew. */
function Choice<Value>({
  visible,
  start,
  given,
  renderPicker,
  confirmButtonTitle,
  onPressConfirm,
}: PickerSheetProps<Value> & PickerSheetContent<Value>) {
  const { latest, choose } = useChoice(given, () => start);
  const rest = useWheelRest();
  useEffect(() => {
    if (!visible) rest.forget();
  }, [visible, rest]);
  return (
    <View style={styles.choice}>
      <WheelRestContext value={rest}>{renderPicker(choose)}</WheelRestContext>
      {confirmButtonTitle && onPressConfirm ? (
        <LargePrimaryButton
          title={confirmButtonTitle}
          // If a wheel is still turning, this waits until it stops and takes the row there.
          onPress={() => rest.wait(() => onPressConfirm.onPress?.(latest()))}
          clickEvent={onPressConfirm.clickEvent}
          containerStyle={styles.confirm}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { alignSelf: 'stretch', flexShrink: 1, paddingHorizontal: spacing.spacing_24 },
  confirm: { marginTop: spacing.spacing_20 },
});
