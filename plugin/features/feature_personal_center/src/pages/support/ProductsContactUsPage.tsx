import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { getProductRepository } from '@norvane/sdk/src/composition/getProductRepository';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { breakableTitle } from '@norvane/sdk/src/text/breakableTitle';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { borderRadius } from '@norvane/ui/src/theme/scales';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { Image, View } from 'react-native';
import { ProductsType, translateProductsType } from '../../shell/products/ProductsType';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useImages } from '../../shell/theme/ThemeStore';
import { usePageContent } from '../../shell/usePageContent';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';

const { ProductsTypeSweeper, ProductsTypeLawnMower, ProductsTypeScrubber } = ProductsType;
const { ProductsTypeWashingMachine, ProductsTypeClothesDryer } = ProductsType;

/** Each tile, with the kinds of appliances that it stands for. */
const tiles = [
  { title: 'u_products_sweeper', icon: 'connectSweeperIcon', types: [ProductsTypeSweeper] },
  { title: 'u_products_lawnmower', icon: 'connectLawnMowerIcon', types: [ProductsTypeLawnMower] },
  { title: 'u_products_scrubber', icon: 'connectScrubberIcon', types: [ProductsTypeScrubber] },
  {
    title: 'u_products_washingmachine',
    icon: 'connectWashingMachineIcon',
    types: [ProductsTypeWashingMachine, ProductsTypeClothesDryer],
  },
] as const;

/** Asks what kind of appliance support is wanted for. */
export const ProductsContactUsPage: Page<ProfileRoutes, 'QXProductsContactUs'> = () => {
  const texts = useTexts(localizationStrings);
  const images = useImages();
  const colors = useUIThemeStore(store => store.theme.colors);
  const styles = useRTLCommonStyles(layout('row'), layout('row-reverse'));
  const navigation = useProfileNavigation();
  const { content: catalogue, hasFailed } = usePageContent('getProducts', () =>
    getProductRepository().getProducts(),
  );
  if (!catalogue) {
    return (
      <CollapsibleHeaderContainer title={texts.contact_us} needScroll={false}>
        {hasFailed ? <NetworkErrorOverlay /> : <LoadingAnimationOverlay />}
      </CollapsibleHeaderContainer>
    );
  }
  const sold = new Set(
    catalogue.categoryDetailList
      .filter(({ productList }) => productList?.length)
      .map(({ category }) => category.code),
  );
  const offered = tiles.filter(({ types }) =>
    types.some(type => sold.has(translateProductsType(type)?.getCode() ?? '')),
  );

  return (
    <CollapsibleHeaderContainer title={texts.contact_us}>
      <View style={styles.tiles}>
        {offered.map(({ title, icon, types: [productsType] }) => (
          <View key={title} style={styles.half}>
            <QXTouchableOpacity
              accessibilityRole="button"
              style={[styles.tile, { backgroundColor: colors.Backgrounds.Tertiary }]}
              onPress={() => navigation.navigate('QXConnectUs', { productsType })}
            >
              <Image source={images[icon]} style={styles.icon} />
              <Text
                numberOfLines={4}
                style={[textStyle.subheadline2Bold, styles.title, { color: colors.Labels.Primary }]}
              >
                {breakableTitle(texts[title])}
              </Text>
            </QXTouchableOpacity>
          </View>
        ))}
      </View>
    </CollapsibleHeaderContainer>
  );
};

const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({
    tiles: { flexDirection, flexWrap: 'wrap', marginTop: -8, paddingHorizontal: 8, paddingBottom: 32 },
    half: { width: '50%', padding: 8 },
    tile: {
      flexGrow: 1,
      alignItems: 'center',
      paddingVertical: 32,
      paddingHorizontal: 12,
      borderRadius: borderRadius.radius_16,
    },
    icon: { width: 80, height: 80, marginBottom: 24 },
    title: { textAlign: 'center' },
  }) as const;
