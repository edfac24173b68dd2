import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { config } from '@norvane/sdk/src/config';
import { getCurrentReachable } from '@norvane/sdk/src/host/AppSysBridge';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { LargeSecondaryButton } from '@norvane/ui/src/buttons/SecondaryButton';
import { SheetFrame } from '@norvane/ui/src/overlay/SheetFrame';
import { useBottomSpace } from '@norvane/ui/src/overlay/useBottomSpace';
import { DocumentView } from '@norvane/ui/src/page/DocumentView';
import { fontWeight } from '@norvane/ui/src/theme/scales';
import { gradient } from '@qxplugin/qxiot-sdk/src/ui/screen/gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { paintScript } from '../../shell/documents/paintScript';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';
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
  const { speakerlinearGradientStart, speakerlinearGradientEnd, pageCellBack, pageMainTextColor } =
    useColors();
  const timer = useTimer();
  const height = useWindowDimensions().height * 0.7;
  const paddingBottom = Math.max(40, useBottomSpace());
  const colors = [speakerlinearGradientStart, speakerlinearGradientEnd];
  return (
    <SheetFrame
      visible={isOpen}
      title={u_connection_tutorial}
      onPressClose={{ onPress: onClose }}
      entrance="fade"
      backgroundStyle={styles.behind}
      top={20}
      gap={20}
      insetContent
      needScrollContent={false}
      contentContainerStyle={[
        gradient({ colors, locations: [0, 0.4062] }),
        styles.inside,
        { height, paddingBottom },
      ]}
      bottomSheetBackgroundColor={speakerlinearGradientEnd}
      containerStyle={styles.sheet}
      titleStyle={{ color: pageMainTextColor }}
    >
      <View style={styles.content}>
        <View style={styles.page}>
          {query ? (
            <Tutorial address={`${config.fileServer}/qx_app/voice-assistant-tutorial.html?${query}`} />
          ) : null}
        </View>
        <LargeSecondaryButton
          title={u_already_understood}
          containerStyle={[styles.button, { backgroundColor: pageCellBack }]}
          titleStyle={[styles.understood, { color: pageMainTextColor }]}
          // The button shows first that it was pressed.
          onPress={() => timer.start(onClose, 100)}
        />
      </View>
    </SheetFrame>
  );
}

function Tutorial({ address }: { address: string }) {
  const colors = useColors();
  const [isLoaded, setIsLoaded] = useState(false);
  const [hasFailed, fail] = useFailedUntilOnline();
  // At each opening, the phone app knows of a missing network sooner than the document.
  useEffect(() => {
    getCurrentReachable().then(network => {
      if (network?.isReachable === false) fail();
    });
  }, [fail]);
  if (hasFailed) return <NetworkErrorOverlay />;
  return (
    <>
      <DocumentView
        address={address}
        // Without a background of its own, the document shows that of the sheet.
        script={paintScript({ ...colors, pageBackgroundColor: 'transparent' })}
        style={styles.transparent}
        onLoad={() => setIsLoaded(true)}
        onFail={fail}
      />
      {!isLoaded && <LoadingAnimationOverlay />}
    </>
  );
}

const styles = StyleSheet.create({
  behind: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: { borderTopLeftRadius: 14, borderTopRightRadius: 14, paddingBottom: 0 },
  inside: { paddingLeft: 20, paddingRight: 20 },
  content: { flex: 1, alignSelf: 'stretch', gap: 20 },
  page: { flex: 1, overflow: 'hidden' },
  button: { marginHorizontal: 24 },
  /** Phones other than Apple's lack this font and use their own. */
  understood: { fontFamily: 'PingFang SC', fontWeight: fontWeight.bold },
  transparent: { backgroundColor: 'transparent' },
});
