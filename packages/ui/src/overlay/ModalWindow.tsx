import { Modal } from '@norvane/sdk/src/common/Modal';
import { Fragment, useId, useLayoutEffect } from 'react';
import { type GestureResponderEvent, type ModalProps, StyleSheet, View } from 'react-native';
import { CoveredWhileBusy } from './CoveredWhileBusy';
import { closeRequest } from './closeRequest';
import { openWindow, useTopLayer } from './topLayer';

/** A platform window. While it is the one that was opened last, it also shows the contents of `OnTop`. */
export function ModalWindow({ visible = true, children, ...props }: ModalProps) {
  const id = useId();
  useLayoutEffect(() => (visible ? openWindow(id) : undefined), [id, visible]);
  const onTop = useTopLayer(({ windows, contents }) => (windows.at(-1) === id ? contents : undefined));
  const { onRequestClose } = props;
  return (
    <Modal {...props} visible={visible}>
      <View
        {...keepsTouches}
        // iPhones have no back key. With a screen reader, this gesture is the only way to close the window.
        onAccessibilityEscape={onRequestClose && (() => onRequestClose(closeRequest()))}
        // Otherwise React Native would remove the view, and the gesture with it.
        collapsable={false}
        style={styles.fills}
      >
        <CoveredWhileBusy>{children}</CoveredWhileBusy>
        {Object.entries(onTop ?? {}).map(([owner, content]) => (
          <Fragment key={owner}>{content}</Fragment>
        ))}
      </View>
    </Modal>
  );
}

/**
 * On iPhones, while a list in the window still turns, the page's scroll view would take a touch from the window's
 * buttons. React Native's types lack this property.
 */
const keepsTouches = {
  onScrollShouldSetResponder(event: GestureResponderEvent) {
    event.stopPropagation();
    return false;
  },
};

const styles = StyleSheet.create({ fills: { flex: 1 } });
