import { Text } from '@norvane/sdk/src/common/Text';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ModalWindow } from '@norvane/ui/src/overlay/ModalWindow';
import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

export interface LoadingViewHandle {
  showWithText(text?: string): void;
  hide(): void;
}

/** Blocks the whole screen and the back key until its owner hides it. */
export function LoadingView({ ref }: { ref?: Ref<LoadingViewHandle> }) {
  const [isVisible, setIsVisible] = useState(false);
  const [text, setText] = useState<string>();
  const { u_please_wait } = useTexts(commonLocalizationStrings);
  useImperativeHandle(
    ref,
    () => ({
      showWithText(next) {
        setText(next);
        setIsVisible(true);
      },
      hide: () => setIsVisible(false),
    }),
    [],
  );
  return (
    <ModalWindow
      visible={isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={ignore}
    >
      <View style={styles.layer}>
        <View accessible role="progressbar" aria-busy aria-label={text || u_please_wait} style={styles.box}>
          <ActivityIndicator size="large" color="white" />
          {text ? <Text style={styles.text}>{text}</Text> : null}
        </View>
      </View>
    </ModalWindow>
  );
}

const ignore = () => {};

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.6)' },
  box: {
    width: 150,
    // A minimum, because a text may take several lines.
    minHeight: 100,
    padding: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  text: { marginTop: 20, fontSize: 14, color: 'white', textAlign: 'center' },
});
