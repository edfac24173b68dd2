import { Picture } from '@norvane/sdk/src/common/Picture';
import { Text } from '@norvane/sdk/src/common/Text';
import { getDeviceRepository } from '@norvane/sdk/src/composition/getDeviceRepository';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListTextItem } from '@norvane/ui/src/list/ListTextItem';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useQXSafeAreaInsets } from '@norvane/ui/src/theme/useQXSafeAreaInsets';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useAnswer } from '../../shell/useAnswer';
import { usePageContent } from '../../shell/usePageContent';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';
import { warrantyDay } from './warrantyDay';

/** The warranty of one lawn mower. The phone app can open it too. */
export const WarrantyPage: Page<ProfileRoutes, 'QXWarranty'> = ({ route }) => {
  const { sn, createTime, productName, duid } = route.params ?? {};
  const texts = useTexts(localizationStrings);
  const colors = useUIThemeStore(store => store.theme.colors);
  const picture = useAnswer(
    'QXWarranty picture',
    async () => (duid ? (await getDeviceRepository().getDevicePictures(duid)).cardpicurl : ''),
    duid,
  );
  const { content, hasFailed } = usePageContent('QXWarranty card', async () => ({
    card: await getDeviceRepository().getWarrantyCard(sn ?? '', activation(createTime)),
  }));
  useEffect(
    () => QXLog.log('QXWarranty params', sn, createTime, productName, duid),
    [sn, createTime, productName, duid],
  );
  const { bottom } = useQXSafeAreaInsets();
  const background = { backgroundColor: colors.Backgrounds.Primary };
  if (!content) {
    return (
      <CollapsibleHeaderContainer title={texts.u_warranty_info} pageStyle={background} needScroll={false}>
        {hasFailed ? <NetworkErrorOverlay /> : <LoadingAnimationOverlay />}
      </CollapsibleHeaderContainer>
    );
  }

  // Without a warranty card, the rows tell the user to ask support.
  const { card } = content;
  const day = (text?: string) => (text ? warrantyDay(text) : texts.u_warranty_product_center);
  const status = card?.warrantyStatus;
  const rows = [
    [texts.u_warranty_product_sn, card?.SN || texts.u_warranty_product_sn_error],
    [texts.u_warranty_product_active_time, day(card?.activationDate)],
    [texts.u_warranty_product_end_time, day(card?.warrantyEndDate)],
    [
      texts.u_warranty_product_status,
      status
        ? texts[
            status === 'INW' ? 'u_warranty_product_base_warranty' : 'u_warranty_product_extended_warranty'
          ]
        : texts.u_warranty_product_center,
    ],
  ] as const;

  return (
    <CollapsibleHeaderContainer
      title={texts.u_warranty_info}
      pageStyle={background}
      contentContainerStyle={{ paddingBottom: bottom }}
    >
      <View style={styles.picture}>
        {picture ? <Picture source={{ uri: picture }} style={styles.fills} resizeMode="contain" /> : null}
      </View>
      <Text style={[textStyle.subheadline1Bold, styles.name, { color: colors.Labels.Primary }]}>
        {productName}
      </Text>
      {rows.map(([title, value], index) => (
        <ListTextItem
          key={title}
          title={title}
          trailingText={value}
          listItemIndex={index}
          listNumber={rows.length}
          listItemStyle={background}
        />
      ))}
    </CollapsibleHeaderContainer>
  );
};

/** The phone app passes the seconds since 1970 as text. */
const activation = (text: unknown) => (typeof text === 'string' && Number(text)) || 0;

const styles = StyleSheet.create({
  picture: { width: 240, height: 240, alignSelf: 'center', marginHorizontal: 24 },
  fills: { width: '100%', height: '100%' },
  name: { textAlign: 'center', marginHorizontal: 24, marginBottom: 16 },
});
