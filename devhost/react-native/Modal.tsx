import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { Modal as Web } from 'react-native-web';
import { takeBackKey } from './BackHandler';

/** A platform window, which handles the back key while it is open. The one that was opened last is on top. */
export function Modal({ visible = true, ...props }: ComponentProps<typeof Web>) {
  const close = useEffectEvent(() => (props.onRequestClose as (() => void) | undefined)?.());
  useEffect(() => (visible ? takeBackKey(() => close()) : undefined), [visible]);

  // The order of the browser's windows is that in which they were created. So each opening creates a new one.
  const [{ wasVisible, openings }, setHistory] = useState({ wasVisible: visible, openings: 0 });
  if (visible !== wasVisible) setHistory({ wasVisible: visible, openings: openings + Number(visible) });
  return <Web key={openings} {...props} visible={visible} />;
}
