import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { Modal as Web } from 'react-native-web';
import { BackHandler } from './BackHandler';

/** A phone's window takes the back key while it is open. */
export function Modal({ visible = true, ...props }: ComponentProps<typeof Web>) {
  const close = useEffectEvent(() => {
    (props.onRequestClose as (() => void) | undefined)?.();
    return true;
  });
  useEffect(() => {
    if (!visible) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => close());
    return () => subscription.remove();
  }, [visible]);
  return <Web {...props} visible={visible} />;
}
