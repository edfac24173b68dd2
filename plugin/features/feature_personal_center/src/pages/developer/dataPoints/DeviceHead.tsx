/*
 * Lays out a picture beside a column that has the device's name with its online dot on top and the
 * caller's children below. The list page fills that column with details, while the test page
 * leaves it at the name.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { usePictureOf } from '../../../shell/devices/usePictureOf';
import { useColors } from '../../../shell/theme/ThemeStore';
import { Row } from '../Row';
import { stateColors } from '../stateColors';

/** A device's picture and name, whether it is online, and what else is said of it. */
export function DeviceHead({ device, children }: { device: QXDeviceModel; children?: ReactNode }) {
  const { pageMainTextColor } = useColors();
  const pictureOf = usePictureOf();
  // Read while rendering, so the dot is as fresh as the last render.
  const isOnline = device.getOnline();
  // Color alone tells nothing to a screen reader, so the dot is also labelled as an image.
  const backgroundColor = isOnline ? stateColors.green : stateColors.red;
  return (
    <Row style={styles.head}>
      <Image source={pictureOf(device)} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Row>
          <Text numberOfLines={2} style={[textStyle.body1Bold, styles.name, { color: pageMainTextColor }]}>
            {device.getDeviceName()}
          </Text>
          <View
            role="img"
            aria-label={isOnline ? '在线' : '离线'}
            style={[styles.dot, { backgroundColor }]}
          />
        </Row>
        {children}
      </View>
    </Row>
  );
}

/**
 * `flexShrink` lets a long name wrap within the column instead of pushing the dot out of it.
 */
const styles = StyleSheet.create({
  head: { gap: 16 },
  picture: { width: 64, height: 64 },
  texts: { flex: 1, gap: 4 },
  name: { flexShrink: 1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
