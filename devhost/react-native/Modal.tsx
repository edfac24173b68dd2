import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { Modal as Web } from 'react-native-web';
import { takeBackKey } from './BackHandler';

/** A phone's window takes the back key while it is open. The one that opened last lies over the others. */
export function Modal({ visible = true, ...props }: ComponentProps<typeof Web>) {
  const close = useEffectEvent(() => (props.onRequestClose as (() => void) | undefined)?.());
  useEffect(() => (visible ? takeBackKey(() => close()) : undefined), [visible]);

  // The browser's window lies where it was made, so each opening makes a new one.
  const [{ wasVisible, openings }, setHistory] = useState({ wasVisible: visible, openings: 0 });
  if (visible !== wasVisible) setHistory({ wasVisible: visible, openings: openings + Number(visible) });
  return <Web key={openings} {...props} visible={visible} />;
}
