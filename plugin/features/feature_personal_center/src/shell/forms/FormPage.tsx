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

/** A page that asks for one thing. Its field and its button stay above the keyboard. */
export function FormPage({ title, subTitle, children, button }: Props) {
  const goBack = useGoBack();
  const titleLook = useFormTitle();
  const keyboard = useKeyboardHeight();
  const window = useWindowDimensions();
  const width = Math.min(window.width, MaxScreenWidth);
  const inside = { width: width - 2 * spacing.spacing_24 };
  const belowButton = keyboard ? keyboard + 20 : 44;
  const lowest = (button ? belowButton + buttonHeight : keyboard) + 10;
  return (
    <DismissKeyboardContainer>
      <CollapsibleHeaderContainer
        title={title}
        subTitle={subTitle}
        {...titleLook}
        needScroll={false}
        onPressBack={goBack}
      >
        <View style={[styles.field, inside]}>{children}</View>
        <View style={[styles.belowField, { height: window.height - width, minHeight: lowest }]} />
        {button && (
          <LargePrimaryButton {...button} containerStyle={[styles.button, inside, { bottom: belowButton }]} />
        )}
      </CollapsibleHeaderContainer>
    </DismissKeyboardContainer>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'center', marginTop: 'auto' },
  // It gives way, so that the field stays below the title.
  belowField: { flexShrink: 1 },
  button: { position: 'absolute', alignSelf: 'center' },
});
