import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListItem, photo } from '@norvane/ui/src/list/ListItem';
import { useRowStyles } from '@norvane/ui/src/list/useRowStyles';
import { useRef, useState } from 'react';
import { Image, StyleSheet, type View } from 'react-native';
import { usePictureOf } from '../../../shell/devices/usePictureOf';
import { fromScreenTop } from '../../../shell/overlays/fromScreenTop';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../../shell/theme/ThemeStore';
import { CellValue, cellTitle } from '../../../shell/widgets/Cell';
import { CellGroup } from '../../../shell/widgets/CellGroup';
import { DevicePickerMenu } from './DevicePickerMenu';

interface Props {
  devices: QXDeviceModel[];
  /** What the feedback is about. */
  device: QXDeviceModel;
  onChoose: (device: QXDeviceModel) => void;
}

/** Shows the device that the feedback is about, and lets the user choose another one where there is one. */
export function DeviceChoice({ devices, device, onChoose }: Props) {
  const texts = useTexts(localizationStrings);
  const { feedbackSelectDevice } = useImages();
  const pictureOf = usePictureOf();
  const { pageMainTextColor } = useColors();
  const { arrow, arrowAfterOthers } = useRowStyles();
  const row = useRef<View>(null);
  const [menuTop, setMenuTop] = useState<number>();
  const open = () =>
    row.current?.measureInWindow((_x, y, _width, height) => setMenuTop(fromScreenTop(y + height)));
  const trailingText = devices.some(other => other.getDuid() !== device.getDuid()) ? texts.switch : undefined;
  return (
    <CellGroup>
      <ListItem
        {...photo}
        ref={row}
        title={device.getDeviceName()}
        titleStyle={[cellTitle, { color: pageMainTextColor }]}
        trailingText={trailingText}
        iconSource={pictureOf(device)}
        iconWidth={32}
        iconHeight={32}
        listItemStyle={styles.row}
        listItemAccessibilityProps={{ accessibilityRole: trailingText ? 'button' : undefined }}
        press={trailingText ? { dims: true, onPress: open } : undefined}
        trailing={
          trailingText && (
            <>
              <CellValue text={trailingText} />
              <Image source={feedbackSelectDevice} style={[arrow, arrowAfterOthers, styles.mark]} />
            </>
          )
        }
      />
      <DevicePickerMenu
        top={menuTop}
        devices={devices}
        device={device}
        onChoose={onChoose}
        onClose={() => setMenuTop(undefined)}
      />
    </CellGroup>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: 'transparent', paddingHorizontal: 16, paddingVertical: 8 },
  mark: { width: 12, height: 12, marginTop: 6 },
});
