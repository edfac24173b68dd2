import { memo, useRef } from 'react';
import { type HostInstance, ScrollView, StyleSheet } from 'react-native';
import { DismissKeyboardContainer } from '../page/DismissKeyboardContainer';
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
  const scrolledToField = useFieldAtTop();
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
            {...scrolledToField}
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

/** Scrolls what doesn't fit to its focused field, and again whenever the room or the content changes. */
function useFieldAtTop() {
  const scroller = useRef<ScrollView>(null);
  const field = useRef<HostInstance>(undefined);
  const reveal = () => {
    const view = scroller.current?.getNativeScrollRef();
    if (!view || !field.current) return;
    const way = field.current.getBoundingClientRect().top - view.getBoundingClientRect().top;
    // iPhones would scroll past the end.
    const end = Math.max(0, view.scrollHeight - view.clientHeight);
    scroller.current?.scrollTo({ y: Math.min(view.scrollTop + way, end) });
  };
  return {
    ref: scroller,
    onLayout: reveal,
    onContentSizeChange: reveal,
    onFocus: ({ target }: { target: HostInstance }) => {
      field.current = target;
      reveal();
    },
    onBlur: () => {
      field.current = undefined;
    },
  };
}

const styles = StyleSheet.create({ scroll: { flexGrow: 0 } });
