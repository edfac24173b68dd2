import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DismissKeyboardContainer } from '../page/DismissKeyboardContainer';
import { useFieldAtTop } from '../page/useFieldAtTop';
import { useKeyboardHeight } from '../page/useKeyboardHeight';
import { placement, spaceAbove } from './contentAlignment';
import { ModalBaseView } from './ModalBaseView';
import { type ModalContentProps, maxSize } from './ModalContentView';
import { RoundedBackgroundView } from './RoundedBackgroundView';

/**
 * A panel that stays above the keyboard. All of it scrolls, including the buttons: on a phone in landscape, fixed
 * buttons would leave no room for the field. There the panel is scrolled to the focused field, so that the button below
 * it is in view as well.
 */
export const ModalInputContentView = memo(function ModalInputContentView({
  containerStyle,
  contentAlignment = 'bottom',
  contentMaxWidth,
  contentMaxHeight,
  children,
  ...modalProps
}: ModalContentProps) {
  const keyboardHeight = useKeyboardHeight();
  const fieldAtTop = useFieldAtTop();
  const place = placement(keyboardHeight > 0 ? 'bottom' : contentAlignment);
  const alignment = {
    justifyContent: place,
    paddingTop: place === 'flex-start' ? spaceAbove : 0,
    paddingBottom: keyboardHeight,
  };

  return (
    <ModalBaseView {...modalProps}>
      <DismissKeyboardContainer containerStyle={alignment}>
        <RoundedBackgroundView style={[maxSize(contentMaxWidth, contentMaxHeight), containerStyle]}>
          <ScrollView
            {...fieldAtTop}
            style={styles.scroll}
            alwaysBounceVertical={false}
            keyboardShouldPersistTaps="handled"
          >
            {children}
          </ScrollView>
        </RoundedBackgroundView>
      </DismissKeyboardContainer>
    </ModalBaseView>
  );
});

const styles = StyleSheet.create({ scroll: { flexGrow: 0 } });
