import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ToastBubble } from './ToastBubble';
import { useOpenness } from './useOpenness';

export interface ToastHandle {
  /** Shows a text. If another one is shown, this replaces it, but doesn't stay any longer. */
  toast(content: string): void;
}

interface ToastProps {
  ref?: Ref<ToastHandle>;
  /** The distance from the lower edge of the screen at which it stops: 200 by default, and for 0. */
  bottom?: number;
  onHide?: () => void;
}

/** A short text that rises from the bottom of the screen, stays for two seconds and fades. */
export function Toast({ ref, bottom, onHide }: ToastProps) {
  const [content, setContent] = useState<string>();
  useImperativeHandle(ref, () => ({ toast: setContent }), []);
  if (content === undefined) return null;
  const hidden = () => {
    setContent(undefined);
    onHide?.();
  };
  return <RisingToast text={content} bottom={bottom || 200} onHidden={hidden} />;
}

const moveMs = 500;
const restMs = 2000;

interface RisingToastProps {
  text: string;
  bottom: number;
  onHidden: () => void;
}

function RisingToast({ text, bottom, onHidden }: RisingToastProps) {
  const [isVisible, setIsVisible] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(false), moveMs + restMs);
    return () => clearTimeout(timer);
  }, []);
  const fade = (toValue: number) => (value: Animated.Value) =>
    Animated.timing(value, { toValue, duration: moveMs, useNativeDriver: true });
  const { openness } = useOpenness(isVisible, { open: fade(1), close: fade(0), onHidden });
  // It rises as it appears, and fades where it stands.
  const translateY = openness.interpolate({
    inputRange: [0, 1],
    outputRange: [isVisible ? 0 : -bottom, -bottom],
  });
  return (
    <ToastBubble
      text={text}
      isInPage
      bubbleStyle={[styles.bubble, { opacity: openness, transform: [{ translateY }] }]}
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  bubble: {
    marginHorizontal: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  text: { lineHeight: 19.6, color: 'white' },
});
