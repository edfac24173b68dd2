/*
 * Lays out a rounded, scrolling panel in a container that also handles dismissing the keyboard.
 * The keyboard's height decides the container's alignment and bottom padding, so the panel moves
 * when the keyboard opens or closes.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { DismissKeyboardContainer } from '../page/DismissKeyboardContainer';
import { useKeyboardHeight } from '../page/useKeyboardHeight';
import { placement, spaceAbove } from './contentAlignment';
import { type ModalContentProps, maxSize } from './ModalContentView';
import { RoundedBackgroundView } from './RoundedBackgroundView';

type InputPanelProps = Pick<
  ModalContentProps,
  'containerStyle' | 'contentAlignment' | 'contentMaxWidth' | 'contentMaxHeight' | 'children'
>;

/**
 * A panel that stays above the keyboard. All of it scrolls, including the buttons: on a phone in landscape, fixed
 * buttons would leave no room for the field.
 */
export function InputPanel({
  containerStyle,
  contentAlignment = 'bottom',
  contentMaxWidth,
  contentMaxHeight,
  children,
}: InputPanelProps) {
  const keyboardHeight = useKeyboardHeight();
  // An open keyboard overrides the caller's alignment. With a height of 300, a panel aligned
  // elsewhere goes to the bottom, and 300 of padding keeps it above the keys.
  const place = placement(keyboardHeight > 0 ? 'bottom' : contentAlignment);
  const alignment = {
    justifyContent: place,
    paddingTop: place === 'flex-start' ? spaceAbove : 0,
    paddingBottom: keyboardHeight,
  };
  return (
    <DismissKeyboardContainer containerStyle={alignment}>
      <RoundedBackgroundView style={[maxSize(contentMaxWidth, contentMaxHeight), containerStyle]}>
        <ScrollView style={styles.scroll} alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
      </RoundedBackgroundView>
    </DismissKeyboardContainer>
  );
}

/**
 * By default a ScrollView grows into free space; this lets its content set the height.
 */
const styles = StyleSheet.create({ scroll: { flexGrow: 0 } });
