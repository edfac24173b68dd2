import { useSetSinceMount } from '@norvane/sdk/src/state/useSetSinceMount';
import { useWords } from '@norvane/sdk/src/strings/useWords';
import { useKeyboardHeight } from '@norvane/ui/src/page/useKeyboardHeight';
import { useTakenHeight } from '@norvane/ui/src/page/useTakenHeight';
import { ToastBubble } from '@qxplugin/qxiot-sdk/src/ui/overlay/ToastBubble';
import { useOpenness } from '@qxplugin/qxiot-sdk/src/ui/overlay/useOpenness';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { useColors } from '../theme/ThemeStore';
import { type Toast, useProfileToastStore } from './showToast';

/** Draws what `showToast` says. Mounted once, in the root. */
export function ProfileToast() {
  const toast = useSetSinceMount(useProfileToastStore)?.toast;
  return toast && <FadingToast key={toast.id} {...toast} />;
}

const fadeMs = 200;
const gapBelow = 100;

function FadingToast({ text, position, duration }: Toast) {
  const inWords = useWords();
  const [isVisible, setIsVisible] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(false), fadeMs + duration);
    return () => clearTimeout(timer);
  }, [duration]);
  const fade = (toValue: number) => (value: Animated.Value) =>
    Animated.timing(value, { toValue, duration: fadeMs, useNativeDriver: true });
  const { isDrawn, openness } = useOpenness(isVisible, { open: fade(1), close: fade(0) });

  const colors = useColors();
  const maxWidth = useWindowDimensions().width - 80;
  const keyboardHeight = useKeyboardHeight();
  const taken = useTakenHeight(keyboardHeight);
  if (!isDrawn) return null;
  return (
    <ToastBubble
      text={inWords(text)}
      placeStyle={
        position === 'center' ? styles.center : { paddingBottom: keyboardHeight - taken + gapBelow }
      }
      bubbleStyle={[styles.bubble, { maxWidth, opacity: openness, backgroundColor: colors.pageAlertBack }]}
      textStyle={[styles.text, { color: colors.pageMainTextColor, backgroundColor: colors.text.level5 }]}
    />
  );
}

const styles = StyleSheet.create({
  center: { justifyContent: 'center', paddingBottom: 50 },
  bubble: {
    borderRadius: 20,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 8,
    elevation: 2,
  },
  // This colour is translucent. The bubble below it is opaque, so that no page shows through the text.
  text: { borderRadius: 20, overflow: 'hidden', paddingHorizontal: 16, paddingVertical: 10 },
});
