import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useSpokenError } from '@norvane/sdk/src/common/useSpokenError';
import { config } from '@norvane/sdk/src/config';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { DocumentView } from '@norvane/ui/src/page/DocumentView';
import { SafeSides } from '@norvane/ui/src/page/SafeSides';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getCompatibleUrl } from '../../agreement/getCompatibleUrl';
import type { LoginRoutes } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { CorvAccountHeader } from '../../shell/widgets/CorvAccountHeader';

/** Adds the maker's light or dark style sheet to the document. Names would collide with those of its own scripts. */
const styleScript = (isDarkMode: boolean) => `
  document.head.append(Object.assign(document.createElement('link'), {
    rel: 'stylesheet',
    href: '${config.fileServer}/AppSupport/css/${isDarkMode ? 'dark' : 'light'}.css',
  }));
  true;`;

export const AgreementPage: Page<LoginRoutes, 'Agreement'> = ({ route }) => {
  const { pageUrls, pageTitle } = route.params;
  const texts = useTexts(localizationStrings);
  const language = useLanguageStore(store => store.language);
  const pageUrl = getCompatibleUrl(pageUrls, language);
  const isDarkMode = useDarkModeStore(store => store.isDarkMode);
  const background = useThemeStore(store => store.theme.colors.system.background.card);
  const [failedUrl, setFailedUrl] = useState<string>();
  return (
    <View style={[styles.page, { backgroundColor: background }]}>
      <SafeSides>
        <CorvAccountHeader title={texts[pageTitle]} />
        <View style={styles.document}>
          {failedUrl === pageUrl ? (
            <LoadingFailed onRetry={() => setFailedUrl(undefined)} />
          ) : (
            <DocumentView
              address={pageUrl}
              script={styleScript(isDarkMode)}
              style={styles.transparent}
              onFail={() => setFailedUrl(pageUrl)}
            />
          )}
        </View>
      </SafeSides>
    </View>
  );
};

function LoadingFailed({ onRetry }: { onRetry(): void }) {
  const { network_error2, click_retry } = useTexts(localizationStrings);
  useSpokenError(network_error2);
  const { colors, images, textStyle } = useThemeStore(store => store.theme);
  const { width } = useWindowDimensions();
  return (
    <View style={styles.failed}>
      <View style={[styles.above, { height: width / 2 }]} />
      <Image source={images.IcNoNetwork} style={styles.picture} />
      <Text style={[textStyle.contentMedium, { color: colors.text.level4 }]}>{network_error2}</Text>
      <SafePressable
        accessibilityRole="button"
        style={[styles.retry, { borderColor: colors.seperator.line }]}
        onPress={onRetry}
      >
        <Text style={[textStyle.contentMedium, { color: colors.text.level2 }]}>{click_retry}</Text>
      </SafePressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  document: { flex: 1, width: '100%', overflow: 'hidden' },
  transparent: { backgroundColor: 'transparent' },
  failed: { flex: 1, alignItems: 'center', paddingBottom: 24 },
  // Shrinks on a phone in landscape, so that the button stays visible.
  above: { flexShrink: 1 },
  picture: { width: 120, height: 120 },
  retry: {
    height: 36,
    marginTop: 24,
    paddingHorizontal: 24,
    borderRadius: 18,
    borderWidth: 0.3,
    justifyContent: 'center',
  },
});
