import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LargePrimaryButton } from '../buttons/PrimaryButton';
import { ModalInputContentView } from '../overlay/ModalInputContentView';
import { TextPanel, type TextPanelProps } from '../overlay/TextPanel';
import { useBottomSpace } from '../overlay/useBottomSpace';
import { useGap } from '../page/useGap';
import { borderRadius, spacing } from '../theme/scales';
import { ClickEventID } from '../touchables/ClickEventID';
import { clickEventOf } from '../touchables/clickEventOf';
import type { PressCallback } from '../touchables/PressCallback';
import { type FocusHandle, InputView, type InputViewProps } from './InputView';
import { submittedByReturn } from './submittedByReturn';

interface SheetInputProps
  extends Omit<TextPanelProps, 'ref' | 'content' | 'children' | 'contentStyle'>,
    InputViewProps {
  primaryButtonTitle?: string;
  primaryButtonCallback: PressCallback;
  primaryButtonDisabled?: boolean;
  primaryButtonStyle?: StyleProp<ViewStyle>;
  closeButtonCallback?: PressCallback;
  dialogBackgroundColor?: string;
}

/** A sheet with a text field of one line. The keyboard opens with it, and the sheet stays above it. */
export function SheetInput({
  ref,
  contentContainerStyle,
  closeButtonCallback,
  showTip = false,
  showTextLength = false,
  ...props
}: SheetInputProps) {
  const input = useRef<FocusHandle>(null);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);
  const gap = useGap();
  const styles = useRTLCommonStyles(layout('Left', 'Right', gap), layout('Right', 'Left', gap), [gap]);
  const marginBottom = gap(useBottomSpace());

  return (
    <TextPanel
      {...props}
      Frame={ModalInputContentView}
      onRequestClose={props.onRequestClose ?? closeButtonCallback?.onPress ?? props.onPressBackgroundView}
      onModalShow={() => {
        input.current?.focus();
        props.onModalShow?.();
      }}
      onPressClose={{
        onPress: closeButtonCallback?.onPress,
        clickEvent: clickEventOf(ClickEventID.sheet_input_close, closeButtonCallback?.clickEvent),
      }}
      containerStyle={[
        styles.panel,
        props.dialogBackgroundColor ? { backgroundColor: props.dialogBackgroundColor } : undefined,
        contentContainerStyle,
        styles.corners,
      ]}
      textStyles={{ block: styles.block, title: styles.title, close: styles.close }}
      footer={
        <LargePrimaryButton
          {...props.primaryButtonCallback}
          title={props.primaryButtonTitle}
          disabled={props.primaryButtonDisabled}
          containerStyle={[styles.button, props.primaryButtonStyle, { marginBottom }]}
        />
      }
    >
      <InputView
        autoFocus
        {...submittedByReturn(() => props.primaryButtonCallback.onPress?.(), !props.primaryButtonDisabled)}
        accessibilityLabel={props.title}
        {...props}
        ref={input}
        showTip={showTip}
        showTextLength={showTextLength}
        inputlayoutStyle={[
          styles.input,
          { paddingBottom: gap(showTip || showTextLength ? spacing.spacing_12 : spacing.spacing_22) },
          props.inputlayoutStyle,
        ]}
      />
    </TextPanel>
  );
}

const layout = (start: 'Left' | 'Right', end: 'Left' | 'Right', gap: ReturnType<typeof useGap>) =>
  ({
    panel: { alignSelf: 'center', width: '100%' },
    corners: {
      borderRadius: 0,
      borderTopLeftRadius: borderRadius.radius_32,
      borderTopRightRadius: borderRadius.radius_32,
    },
    block: { paddingTop: gap(spacing.spacing_20) },
    title: { [`margin${start}`]: spacing.spacing_28, marginBottom: gap(spacing.spacing_16) },
    close: { [`margin${end}`]: spacing.spacing_28, marginBottom: gap(spacing.spacing_16) },
    input: { width: '100%', paddingHorizontal: spacing.spacing_28 },
    button: { marginTop: gap(spacing.spacing_20), marginHorizontal: spacing.spacing_28 },
  }) as const;
