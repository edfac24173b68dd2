/*
 * Lists the devices as cards that can be pressed, and opens the test page of the chosen one.
 * `useDevices` supplies both the devices and the loading state, which decide between a loading
 * notice, an empty notice and the cards.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { StyleSheet, View } from 'react-native';
import { useDevices } from '../../../shell/devices/useDevices';
import type { ProfileRoutes } from '../../../shell/routes';
import { useColors, useImages } from '../../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../../shell/useProfileNavigation';
import { PageBody } from '../../../shell/widgets/PageBody';
import { Row } from '../Row';
import { Section } from '../Section';
import { stateColors } from '../stateColors';
import { DeviceHead } from './DeviceHead';
import { Notice } from './Notice';

/** Lets a developer choose the device whose data points to test. */
export const DeviceListTestPage: Page<ProfileRoutes, 'QXDPTest'> = () => {
  // Only the duid travels with the navigation. The test page looks the device up again in its own
  // `useDevices`, so it works on the current model and not on a copy from the route.
  const navigation = useProfileNavigation();
  const { devices, loading } = useDevices();
  const { pageMainTextColor } = useColors();
  const { deviceSmall } = useImages();
  // The three conditions exclude each other: during loading there is just the notice, even if
  // `devices` already holds some, and the empty notice waits until loading has ended. The title
  // counts `devices` in each of these states.
  return (
    <PageBody>
      <Text
        accessibilityRole="header"
        style={[textStyle.subheadline2Bold, styles.title, { color: pageMainTextColor }]}
      >
        {`设备列表测试 (${devices.length} 台设备)`}
      </Text>
      {loading && <Notice text="加载中..." />}
      {!loading && devices.length === 0 && <Notice text="暂无设备" picture={deviceSmall} />}
      {!loading &&
        devices.map(device => (
          <QXTouchableOpacity
            key={device.getDuid()}
            accessibilityRole="button"
            onPress={() => navigation.navigate('QXDPTestDetail', { duid: device.getDuid() })}
          >
            <DeviceCard device={device} />
          </QXTouchableOpacity>
        ))}
    </PageBody>
  );
};

/**
 * Tells devices apart that share a name: by model, by duid and by a tag if the device is shared.
 */
function DeviceCard({ device }: { device: QXDeviceModel }) {
  const { pageMainTextColor, pageMainLightTextColor, mainWhiteColor } = useColors();
  return (
    <Section>
      <DeviceHead device={device}>
        <Text style={[textStyle.body2Regular, { color: pageMainTextColor }]}>
          {device.getProduct().model || 'Unknown Model'}
        </Text>
        <Text style={[textStyle.caption1Regular, { color: pageMainLightTextColor }]}>
          {`DUID: ${device.getDuid()}`}
        </Text>
        {device.getIsShare() && (
          <Row>
            <View style={styles.tag}>
              <Text style={[textStyle.caption1Bold, { color: mainWhiteColor }]}>共享设备</Text>
            </View>
          </Row>
        )}
      </DeviceHead>
    </Section>
  );
}

/**
 * The tag stands in a `Row` because the column around it would stretch it to the full width; in
 * the row it is as wide as its text.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: 16, marginBottom: 16 },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 8, backgroundColor: stateColors.orange },
});
