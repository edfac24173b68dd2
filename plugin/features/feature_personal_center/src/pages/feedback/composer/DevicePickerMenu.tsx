import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { breakableTitle } from '@norvane/sdk/src/text/breakableTitle';
import { ModalWindow } from '@norvane/ui/src/overlay/ModalWindow';
import { TapArea } from '@norvane/ui/src/overlay/TapArea';
import { useCloseOnTurn } from '@norvane/ui/src/overlay/useCloseOnTurn';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColors } from '../../../shell/theme/ThemeStore';

interface Props {
  /** The menu's upper edge in the window. The menu is closed without it. */
  top?: number;
  devices: QXDeviceModel[];
  device: QXDeviceModel;
  onChoose: (device: QXDeviceModel) => void;
  onClose: () => void;
}

/** The user's devices by name. */
export function DevicePickerMenu({ top, devices, device, onChoose, onClose }: Props) {
  const { pageMainTextColor, system } = useColors();
  useCloseOnTurn(onClose);
  const { left, right, bottom } = useSafeAreaInsets();
  const styles = useRTLCommonStyles(layout('flex-end', 'left'), layout('flex-start', 'right'));
  const room = {
    paddingTop: top,
    paddingBottom: 10 + bottom,
    paddingLeft: 10 + left,
    paddingRight: 10 + right,
  };
  return (
    <ModalWindow
      visible={top !== undefined}
      transparent
      statusBarTranslucent
      animationType="none"
      onRequestClose={onClose}
    >
      <View style={[styles.window, room]}>
        <TapArea onPress={onClose} style={StyleSheet.absoluteFill} />
        <View role="radiogroup" style={[styles.menu, { backgroundColor: system.background.blockCard }]}>
          <ScrollView
            style={styles.list}
            contentContainerStyle={styles.names}
            keyboardShouldPersistTaps="handled"
          >
            {devices.map(one => (
              <QXTouchableOpacity
                key={one.getDuid()}
                accessibilityRole="radio"
                aria-checked={one.getDuid() === device.getDuid()}
                accessibilityLabel={one.getDeviceName()}
                style={styles.name}
                onPress={() => {
                  onChoose(one);
                  onClose();
                }}
              >
                <Text style={[textStyle.body1Regular, styles.text, { color: pageMainTextColor }]}>
                  {breakableTitle(one.getDeviceName())}
                </Text>
              </QXTouchableOpacity>
            ))}
          </ScrollView>
        </View>
      </View>
    </ModalWindow>
  );
}

const layout = (alignItems: 'flex-start' | 'flex-end', textAlign: 'left' | 'right') =>
  ({
    window: { flex: 1, alignItems },
    menu: {
      width: 176,
      maxHeight: 240,
      // On low windows there is less room.
      flexShrink: 1,
      borderRadius: 16,
      boxShadow: '0 10px 50px rgba(0, 30, 38, 0.15)',
    },
    list: { borderRadius: 16 },
    names: { paddingVertical: 4 },
    name: { paddingVertical: 13, paddingHorizontal: 20 },
    text: { textAlign, lineHeight: 22 },
  }) as const;
