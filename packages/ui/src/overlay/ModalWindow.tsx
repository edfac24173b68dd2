import { Fragment, useId, useLayoutEffect } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { CoveredWhileBusy } from './CoveredWhileBusy';
import { closeRequest } from './closeRequest';
import { openWindow, useTopLayer } from './topLayer';

/** A window of the platform. While it is the latest, it carries what lies `OnTop` of all. */
export function ModalWindow({ visible = true, children, ...props }: ModalProps) {
  const id = useId();
  useLayoutEffect(() => (visible ? openWindow(id) : undefined), [id, visible]);
  const onTop = useTopLayer(({ windows, contents }) => (windows.at(-1) === id ? contents : undefined));
  const { onRequestClose } = props;
  return (
    <Modal {...props} visible={visible}>
      <View
        // An iPhone has no back key: this gesture is the only way back of its screen reader.
        onAccessibilityEscape={onRequestClose && (() => onRequestClose(closeRequest()))}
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

const styles = StyleSheet.create({ fills: { flex: 1 } });
