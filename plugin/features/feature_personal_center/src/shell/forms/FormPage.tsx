import type { ButtonProps } from '@norvane/ui/src/buttons/BaseButton';
import { LargePrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import { DismissKeyboardContainer } from '@norvane/ui/src/page/DismissKeyboardContainer';
import { useKeyboardHeight } from '@norvane/ui/src/page/useKeyboardHeight';
import { MaxScreenWidth, spacing } from '@norvane/ui/src/theme/scales';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useGoBack } from '../useGoBack';
import { useFormTitle } from './useFormTitle';

interface Props {
  title: string;
  subTitle?: string;
  /** The one field. */
  children: ReactNode;
  button?: ButtonProps;
}

const buttonHeight = 48;
/** Between the field and what is below it. */
const gap = 10;
/** The height of the page's bar and of the field's line together. */
const roomForField = 100;

/**
 * A page that asks for one thing. Its field and its button stay above the keyboard. Where there is too little room, the
 * texts around the field scroll, and at last the button with them.
 */
export function FormPage({ title, subTitle, children, button }: Props) {
  const goBack = useGoBack();
  const titleLook = useFormTitle();
  const keyboard = useKeyboardHeight();
  const window = useWindowDimensions();
  const width = Math.min(window.width, MaxScreenWidth);
  const inside = { width: width - 2 * spacing.spacing_24 };
  const withButton = keyboard ? keyboard + 20 : 44;
  const paddingBottom = button ? withButton : keyboard;
  const lowest = gap + (button ? buttonHeight : 0) + paddingBottom;
  const end = (
    <>
      <View style={[styles.belowField, { height: Math.max(0, window.height - width - lowest) }]} />
      <View style={{ paddingTop: gap, paddingBottom }}>
        {button && <LargePrimaryButton {...button} containerStyle={[styles.button, inside]} />}
      </View>
    </>
  );
  const hasRoom = window.height - lowest >= roomForField;
  return (
    <DismissKeyboardContainer>
      <CollapsibleHeaderContainer
        title={title}
        subTitle={subTitle}
        {...titleLook}
        onPressBack={goBack}
        contentContainerStyle={styles.content}
        footer={hasRoom && end}
      >
        <View style={[styles.field, inside]}>{children}</View>
        {!hasRoom && end}
      </CollapsibleHeaderContainer>
    </DismissKeyboardContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  field: { alignSelf: 'center', marginTop: 'auto' },
  // The empty space below the field shrinks before anything scrolls.
  belowField: { flexShrink: 1000 },
  button: { alignSelf: 'center' },
});
