import { Fragment, useId, useLayoutEffect } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { openWindow, useTopLayer } from './topLayer';

/** A window of the platform. While it is the latest, it carries what lies `OnTop` of all. */
export function ModalWindow({ visible = true, children, ...props }: ModalProps) {
  const id = useId();
  useLayoutEffect(() => (visible ? openWindow(id) : undefined), [id, visible]);
  const onTop = useTopLayer(({ windows, contents }) => (windows.at(-1) === id ? contents : undefined));
  return (
    <Modal {...props} visible={visible}>
      {children}
      {Object.entries(onTop ?? {}).map(([owner, content]) => (
        <Fragment key={owner}>{content}</Fragment>
      ))}
    </Modal>
  );
}
