import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListPhotoSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { StyleSheet, View } from 'react-native';
import { WarrantyListPageClickEventID } from '../../shell/clickEvents';
import { devicesOfType } from '../../shell/devices/devicesOfType';
import { useDeviceLog } from '../../shell/devices/useDeviceLog';
import { useDevices } from '../../shell/devices/useDevices';
import { usePictureOf } from '../../shell/devices/usePictureOf';
import { ProductsType } from '../../shell/products/ProductsType';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useIsOffline } from '../../shell/useIsOffline';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';

const noted = {
  sn: (device: QXDeviceModel) => device.getIotDevice().sn,
  time: (device: QXDeviceModel) => device.getIotDevice().createTime,
  name: (device: QXDeviceModel) => device.getDeviceName(),
  picture: (device: QXDeviceModel) => device.getDevicePicture(),
};

/** The user's lawn mowers, each of which has a warranty. */
export const WarrantyListPage: Page<ProfileRoutes, 'QXWarrantyList'> = () => {
  const { u_warranty_mine } = useTexts(localizationStrings);
  const pictureOf = usePictureOf();
  const navigation = useProfileNavigation();
  const { devices: all, loading, hasFailed } = useDevices();
  const devices = devicesOfType(all, ProductsType.ProductsTypeLawnMower);
  useDeviceLog('QXWarrantyList', devices, noted);
  const isOffline = useIsOffline();
  const isUnknown = (isOffline || hasFailed) && all.length === 0;
  if (isUnknown || (loading && devices.length === 0)) {
    return (
      <CollapsibleHeaderContainer title={u_warranty_mine} needScroll={false}>
        {isUnknown ? <NetworkErrorOverlay /> : <LoadingAnimationOverlay />}
      </CollapsibleHeaderContainer>
    );
  }

  return (
    <CollapsibleHeaderContainer title={u_warranty_mine}>
      <View style={styles.devices}>
        {devices.map((device, index) => {
          const { sn = '', createTime = '' } = device.getIotDevice();
          const [duid, name] = [device.getDuid(), device.getDeviceName()];
          return (
            <ListGroup key={duid}>
              <ListPhotoSelectItem
                title={name}
                iconSource={pictureOf(device)}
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
