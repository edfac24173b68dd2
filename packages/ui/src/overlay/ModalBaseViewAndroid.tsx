import { Modal } from '@norvane/sdk/src/common/Modal';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { modalSize } from '../theme/modalSize';
import { ModalBaseViewWithAnimation } from './ModalBaseViewWithAnimation';
import { ModalWindow } from './ModalWindow';
import { type ModalBaseProps, ModalOpenedContext } from './modalBase';
import { TouchableBackgroundView } from './TouchableBackgroundView';

/**
 * A modal that consists of two platform windows. The dimmed background stands still while the platform slides the
 * content in.
 */
export const ModalBaseViewAndroid = memo(function ModalBaseViewAndroid({
  isModal = true,
  ...props
}: ModalBaseProps) {
  return isModal ? <ModalWindows {...props} /> : <ModalBaseViewWithAnimation {...props} isModal={false} />;
});

function ModalWindows({
  visible = false,
  onPressBackgroundView,
  disableBackgroundPress = false,
  onRequestClose = onPressBackgroundView,
  backgroundStyle,
  children,
  entrance = 'slide',
  animationType = entrance,
  onModalShow,
  onModalDismiss,
  contentAlignment,
  ...windowProps
}: Omit<ModalBaseProps, 'isModal'>) {
  const [opened, setOpened] = useState(false);
  if (opened && !visible) setOpened(false);

  const shown = useEffectEvent(() => onModalShow?.());
  useEffect(() => {
    if (opened) shown();
  }, [opened]);
  const dismissed = useEffectEvent(() => onModalDismiss?.());
  useEffect(() => {
    if (!visible) dismissed();
  }, [visible]);

  const insets = useSafeAreaInsets();
  const windowHeight = useWindowDimensions().height;
  const modalHeight = modalSize().height;
  const coversStatusBar = modalHeight === windowHeight;
  useEffect(() => QXLog.info('useQXSafeAreaInsets', modalHeight, windowHeight, insets));

  const window = { ...windowProps, visible, transparent: true, onRequestClose };
  const background = { onPressBackgroundView, disableBackgroundPress };

  return (
    <ModalOpenedContext value={opened}>
      <Modal {...window} statusBarTranslucent animationType="none">
        <TouchableBackgroundView {...background} style={backgroundStyle} />
      </Modal>
      <ModalWindow
        {...window}
        statusBarTranslucent={coversStatusBar}
        animationType={animationType}
        onShow={() => setOpened(true)}
      >
        <TouchableBackgroundView
          {...background}
          contentAlignment={contentAlignment}
          style={[
            backgroundStyle,
            styles.clear,
            { height: coversStatusBar ? modalHeight : modalHeight - insets.top },
          ]}
        >
          {children}
        </TouchableBackgroundView>
      </ModalWindow>
    </ModalOpenedContext>
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
