import { getDeviceRepository } from '@norvane/sdk/src/composition/getDeviceRepository';
import { ProductCategory } from '@norvane/sdk/src/products/ProductCategory';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListPhotoSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { StyleSheet, View } from 'react-native';
import { WarrantyListPageClickEventID } from '../../shell/clickEvents';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useImages } from '../../shell/theme/ThemeStore';
import { useAnswer } from '../../shell/useAnswer';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';

/** The user's lawn mowers, each of which has a warranty. */
export const WarrantyListPage: Page<ProfileRoutes, 'QXWarrantyList'> = () => {
  const { u_warranty_mine } = useTexts(localizationStrings);
  const { deviceBig } = useImages();
  const navigation = useProfileNavigation();
  // Empty when the phone app doesn't answer. `useAnswer` asks again when the network is back.
  const devices = useAnswer('QXWarrantyList', () =>
    getDeviceRepository().getDevicesByCategory(ProductCategory.LawnMower),
  );
  if (!devices) {
    return (
      <CollapsibleHeaderContainer title={u_warranty_mine} needScroll={false}>
        <LoadingAnimationOverlay />
      </CollapsibleHeaderContainer>
    );
  }

  return (
    <CollapsibleHeaderContainer title={u_warranty_mine}>
      <View style={styles.devices}>
        {devices.map((device, index) => {
          const { sn = '', createTime = '' } = device.getIotDevice();
          const [duid, name, picture] = [device.getDuid(), device.getDeviceName(), device.getDevicePicture()];
          return (
            <ListGroup key={duid}>
              <ListPhotoSelectItem
                title={name}
                iconSource={picture ? { uri: picture } : deviceBig}
                listItemIndex={index}
                listNumber={devices.length}
                clickEvent={{ key: WarrantyListPageClickEventID.warranty_list_list, params: { duid } }}
                onPress={() =>
                  navigation.navigate('QXWarranty', {
                    sn,
                    createTime: String(createTime),
                    productName: name,
                    duid,
                  })
                }
              />
            </ListGroup>
          );
        })}
      </View>
    </CollapsibleHeaderContainer>
  );
};

const styles = StyleSheet.create({ devices: { gap: 20, paddingHorizontal: 16, paddingBottom: 40 } });
