import { memo } from 'react';
import { InputPanel } from './InputPanel';
import { ModalBaseView } from './ModalBaseView';
import type { ModalContentProps } from './ModalContentView';

/** A panel in a modal that stays above the keyboard. */
export const ModalInputContentView = memo(function ModalInputContentView({
  containerStyle,
  contentAlignment,
  contentMaxWidth,
  contentMaxHeight,
  children,
  ...modalProps
}: ModalContentProps) {
  return (
    <ModalBaseView {...modalProps}>
      <InputPanel
        containerStyle={containerStyle}
        contentAlignment={contentAlignment}
        contentMaxWidth={contentMaxWidth}
        contentMaxHeight={contentMaxHeight}
      >
        {children}
      </InputPanel>
    </ModalBaseView>
  );
});
