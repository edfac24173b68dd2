import { Picture } from '@norvane/sdk/src/common/Picture';
import { Text } from '@norvane/sdk/src/common/Text';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { View } from 'react-native';
import { usePictureOf } from '../../shell/devices/usePictureOf';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';
import { CellGroup } from '../../shell/widgets/CellGroup';
import { SwitchCell } from '../../shell/widgets/SwitchCell';
import type { MessageChoice } from './messageSettings';

interface Props {
  devices: QXDeviceModel[];
  /** The ids of those that are off. */
  muted: string[] | undefined;
  onChoose: (choice: MessageChoice) => void;
}

/** One for each of the user's devices. */
export function DeviceSwitches({ devices, muted, onChoose }: Props) {
  const { u_device_message, receiveNotificationsTips } = useTexts(localizationStrings);
  const { pageMainTextColor, pageSubTextColor } = useColors();
  const pictureOf = usePictureOf();
  if (devices.length === 0) return null;
  return (
    <CellGroup>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={[textStyle.subheadline2Bold, { color: pageMainTextColor }]}>
          {u_device_message}
        </Text>
        <Text style={[textStyle.body2Regular, { color: pageSubTextColor }]}>{receiveNotificationsTips}</Text>
      </View>
      {devices.map((device, index) => {
        const duid = device.getDuid();
        return (
          <SwitchCell
            key={duid}
            title={device.getDeviceName()}
            picture={<Picture source={pictureOf(device)} style={styles.picture} />}
            isOn={muted && !muted.includes(duid)}
            onToggle={isOn => onChoose({ duid, isOn })}
            index={index}
            count={devices.length}
          />
        );
      })}
    </CellGroup>
  );
}

const styles = {
  heading: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 4, gap: 2 },
  picture: { width: 40, height: 40 },
};
