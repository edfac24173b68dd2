import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { RTNProfileTurboModule } from '@norvane/sdk/src/host/RTNProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { useState } from 'react';
import { Image, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ProfileRoutes } from '../../shell/routes';
import { rowPlace } from '../../shell/rowPlace';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../shell/theme/ThemeStore';
import { useAnswer } from '../../shell/useAnswer';
import { regionOnceKnown } from '../../shell/user/regionOnceKnown';
import { PageBody } from '../../shell/widgets/PageBody';
import { type SpeakerTutorialCard, siri, speakerCards } from './speakerCards';
import { TutorialSheet } from './TutorialSheet';

/** The voice assistants that can control the user's appliances, and how to connect them. */
export const SmartSpeakerPage: Page<ProfileRoutes, 'QXSmartSpeaker'> = () => {
  const texts = useTexts(localizationStrings);
  const images = useImages();
  const { pageCellBack, pageMainTextColor } = useColors();
  const styles = useRTLCommonStyles(layout('row'), layout('row-reverse'));
  const { left, right } = useSafeAreaInsets();
  const width = (useWindowDimensions().width - left - right) / 2 - 24;
  const height = (width * 189) / 163;
  // Narrow cards have smaller pictures, all of one size: a longer name makes its card higher.
  const picture = Math.min(100, (height * 100) / 189);
  const region = useAnswer('QXSmartSpeaker', regionOnceKnown);
  const [tutorial, setTutorial] = useState({ query: '', isOpen: false });
  // Before the region is known, the cards would change under the finger.
  const cards = region ? [...speakerCards(region), ...(isIOS() ? [siri] : [])] : [];

  const open = ({ query, nameKey }: SpeakerTutorialCard) => {
    if (query) setTutorial({ query, isOpen: true });
    else if (nameKey) tellHost(() => RTNProfileTurboModule?.gotoSiriCommandViewController?.());
    else tellHost(() => RTNProfileTurboModule?.gotoAlexaAuthPageViewController());
  };

  return (
    <>
      <PageBody>
        <View style={styles.grid}>
          {cards.map((card, index) => {
            const name = card.nameKey ? texts[card.nameKey] : card.name;
            return (
              <QXTouchableOpacity
                key={card.name}
                accessibilityRole="button"
                accessibilityLabel={`${name} ${texts.a11y_button} ${rowPlace(texts, index, cards.length)}`}
                style={[styles.card, { width, minHeight: height, backgroundColor: pageCellBack }]}
                onPress={() => open(card)}
              >
                <Text style={[textStyle.body1Regular, styles.name, { color: pageMainTextColor }]}>
                  {name}
                </Text>
                <Image
                  source={images[card.icon]}
                  style={{ width: picture, height: picture, marginTop: (height * 20) / 189 }}
                  resizeMode="contain"
                />
              </QXTouchableOpacity>
            );
          })}
        </View>
      </PageBody>
      <TutorialSheet {...tutorial} onClose={() => setTutorial(shown => ({ ...shown, isOpen: false }))} />
    </>
  );
};

const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({
    grid: { flexDirection, flexWrap: 'wrap', justifyContent: 'space-between', padding: 16 },
    card: { alignItems: 'center', borderRadius: 14, padding: 16, marginBottom: 24 },
    name: { textAlign: 'center', marginTop: 8 },
  }) as const;
