import type { ButtonProps } from '@norvane/ui/src/buttons/BaseButton';
import { LargePrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { NavigationBarType } from '@norvane/ui/src/page/barProps';
import {
  CollapsibleHeaderContainer,
  type CollapsibleHeaderContainerProps,
} from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import { DismissKeyboardContainer } from '@norvane/ui/src/page/DismissKeyboardContainer';
import { useFieldAtTop } from '@norvane/ui/src/page/useFieldAtTop';
import { useKeyboardHeight } from '@norvane/ui/src/page/useKeyboardHeight';
import { useTakenHeight } from '@norvane/ui/src/page/useTakenHeight';
import { MaxScreenWidth, spacing } from '@norvane/ui/src/theme/scales';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useGoBack } from '../useGoBack';
import { useRoomBelow } from '../widgets/useRoomBelow';
import { useFormTitle } from './useFormTitle';

interface Props {
  title: string;
  subTitle?: string;
  /** The one field. */
  children: ReactNode;
  button?: FormButton;
}

interface FormButton extends Pick<ButtonProps, 'title' | 'disabled' | 'clickEvent'> {
  onPress: () => void;
}

const buttonHeight = 48;
/** Between the field and what is below it. */
const gap = 10;
/** The height of the page's bar and of the highest field, that for codes with an error below it, together. */
const roomForField = 148;

/**
 * A page that asks for one thing. Its field and its button stay above the keyboard, while the texts around the field
 * scroll. On a phone in landscape, where the two have no room below each other, the button is in the bar.
 */
export function FormPage({ title, subTitle, children, button }: Props) {
  const goBack = useGoBack();
  const titleLook = useFormTitle();
  const fieldAtTop = useFieldAtTop();
  const keyboard = useKeyboardHeight();
  const taken = useTakenHeight(keyboard);
  const window = useWindowDimensions();
  const width = Math.min(window.width, MaxScreenWidth);
  const inside = { width: width - 2 * spacing.spacing_24 };
  const roomBelow = useRoomBelow();
  const belowButton = keyboard ? keyboard + 20 : roomBelow;
  const hasRoom = window.height - gap - buttonHeight - belowButton >= roomForField;
  const lowButton = hasRoom ? button : undefined;
  const paddingBottom = lowButton ? belowButton : keyboard;
  const lowest = gap + (lowButton ? buttonHeight : 0) + paddingBottom;
  return (
    <DismissKeyboardContainer>
      <CollapsibleHeaderContainer
        title={title}
        subTitle={subTitle}
        {...titleLook}
        {...useBarAction(hasRoom ? undefined : button)}
        onPressBack={goBack}
        contentContainerStyle={styles.content}
        fieldAtTop={fieldAtTop}
        footer={
          <>
            <View style={[styles.belowField, { height: Math.max(0, window.height - width - lowest) }]} />
            <View style={{ paddingTop: gap, paddingBottom: paddingBottom - taken }}>
              {lowButton && <LargePrimaryButton {...lowButton} containerStyle={[styles.button, inside]} />}
            </View>
          </>
        }
      >
        <View style={[styles.field, inside]}>{children}</View>
      </CollapsibleHeaderContainer>
    </DismissKeyboardContainer>
  );
}

/** The button as the text at the end of the page's bar. */
function useBarAction(button: FormButton | undefined): Partial<CollapsibleHeaderContainerProps> {
  const { Quaternary } = useUIThemeStore(store => store.theme.colors.Labels);
  if (!button) return {};
  const { title, disabled, onPress, clickEvent } = button;
  return {
    navigationBarType: NavigationBarType.TextAction,
    actionTitle: title,
    onPressAction: disabled ? undefined : onPress,
    onPressActionClickEventState: clickEvent,
    actionAccessibilityProps: { accessibilityState: { disabled } },
    navigationActionTitleStyle: disabled && { color: Quaternary },
  };
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  field: { alignSelf: 'center', marginTop: 'auto' },
  // The empty space below the field shrinks before anything scrolls.
  belowField: { flexShrink: 1000 },
  button: { alignSelf: 'center' },
});
