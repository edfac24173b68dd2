/*
 * Lets the user pick a colour mode and, if the phone app can both read and write it, a card style
 * for the home page. The page holds no choice itself: on opening it asks for the current values,
 * which end up in ThemeStore, and the rows and options read them from there. A choice goes the
 * same way, so the page is redrawn without passing anything back up.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../shell/theme/ThemeStore';
import { CellGroup } from '../../shell/widgets/CellGroup';
import { PageBody } from '../../shell/widgets/PageBody';
import { CardStyleOption } from './CardStyleOption';
import { ColorModeRow } from './ColorModeRow';
import { readColorMode } from './colorMode';
import { offersCardStyles, readCardStyle } from './homeCards';

/** How the app is coloured and, where the phone app offers it, how its home page shows devices. */
export const AppearancePage: Page<ProfileRoutes, 'QXThemeManager'> = () => {
  const texts = useTexts(localizationStrings);
  const { cardStyleBig, cardStyleSmall } = useImages();
  const sides = useRTLCommonStyles(leftToRight, rightToLeft);
  // The first render shows what the store already has, and the answers correct it later. The card
  // style is read under the same condition that shows its section.
  useEffect(() => {
    readColorMode();
    if (offersCardStyles()) readCardStyle();
  }, []);

  return (
    <PageBody>
      <SectionTitle title={texts.u_appearance} />
      <CellGroup>
        <ColorModeRow title={texts.u_system_default} mode="default" />
        <ColorModeRow title={texts.u_normal_mode} mode="light" />
        <ColorModeRow title={texts.u_dark_mode} mode="dark" />
      </CellGroup>
      {offersCardStyles() && (
        <>
          <SectionTitle title={texts.u_homepage_style} />
          <CellGroup style={sides.options}>
            <CardStyleOption title={texts.u_single_style} picture={cardStyleBig} style={0} />
            <CardStyleOption title={texts.u_multiple_style} picture={cardStyleSmall} style={1} />
          </CellGroup>
        </>
      )}
    </PageBody>
  );
};

/**
 * The header role lets screen readers jump between sections. The appearance tests also find this
 * title by its role and tell a dark look by its colour.
 */
function SectionTitle({ title }: { title: string }) {
  const { pageSubTextColor } = useColors();
  return (
    <Text
      accessibilityRole="header"
      style={[textStyle.body2Regular, styles.title, { color: pageSubTextColor }]}
    >
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: 32, marginBottom: 8 } });
/**
 * Both sheets need the same style names, since the page uses sides.options whichever one is
 * picked. Reversing the row puts the first option on the right.
 */
const leftToRight = StyleSheet.create({ options: { flexDirection: 'row' } });
const rightToLeft = StyleSheet.create({ options: { flexDirection: 'row-reverse' } });
