import { config } from '@norvane/sdk/src/config';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { LargeSecondaryButton } from '@norvane/ui/src/buttons/SecondaryButton';
import { SheetFrame } from '@norvane/ui/src/overlay/SheetFrame';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';

interface Props {
  query: string;
  isOpen: boolean;
  onClose: () => void;
}

/** Shows how an assistant is connected. */
export function TutorialSheet({ query, isOpen, onClose }: Props) {
  const { u_connection_tutorial, u_already_understood } = useTexts(localizationStrings);
  const height = useWindowDimensions().height * 0.7;
  return (
    <SheetFrame
      visible={isOpen}
      title={u_connection_tutorial}
      onPressClose={{ onPress: onClose }}
      top={20}
      gap={20}
      needScrollContent={false}
    >
      <View style={[styles.content, { height: height - 100 }]}>
        {query ? (
          <Tutorial uri={`${config.fileServer}/qx_app/voice-assistant-tutorial.html?${query}`} />
        ) : null}
        <LargeSecondaryButton title={u_already_understood} onPress={onClose} />
      </View>
    </SheetFrame>
  );
}

type Outcome = 'loading' | 'loaded' | 'failed';

function Tutorial({ uri }: { uri: string }) {
  const [outcome, setOutcome] = useState<Outcome>('loading');
  const fail = () => setOutcome('failed');
  return (
    <View style={styles.page}>
      <WebView
        source={{ uri }}
        style={styles.transparent}
        javaScriptEnabled
        domStorageEnabled
        nestedScrollEnabled
        bounces={false}
        overScrollMode="never"
        onLoadEnd={() => setOutcome(before => (before === 'failed' ? before : 'loaded'))}
        onError={fail}
        onHttpError={fail}
      />
      {outcome === 'loading' && <LoadingAnimationOverlay />}
      {outcome === 'failed' && <NetworkErrorOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', paddingHorizontal: 24, gap: 20 },
  page: { flex: 1, overflow: 'hidden' },
  transparent: { backgroundColor: 'transparent' },
});
