import { transformIotResponsePromise } from '@norvane/sdk/src/cloud/serviceReplies';
import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getFirewareUpdateService } from '@norvane/sdk/src/composition/getFirewareUpdateService';
import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { refreshDevices } from '../../shell/devices/refreshDevices';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { alertFailure } from '../../shell/errors/reportFailure';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../shell/theme/ThemeStore';
import { SwitchCell } from '../../shell/widgets/SwitchCell';
import { fetchStatus } from './fetchStatus';
import { firewareDetailStore } from './firewareDetailStore';

/** Lets a device update itself at night. */
export function AutoUpdateRow({ device }: { device: QXOtaFirmwareModel }) {
  const duid = device.getDuid();
  const { u_auto_update } = useTexts(localizationStrings);
  const { updateBorder, accentsGreen } = useColors();
  const { row } = useRTLCommonStyles(layout('Left', 'Right'), layout('Right', 'Left'));
  const run = usePageTask();
  const isMounted = useIsMounted();
  const [chosen, setChosen] = useState<boolean>();
  const isOn = chosen ?? device.getSilentOtaSwitch() ?? false;

  async function setDeviceAutoOta(next: boolean): Promise<void> {
    setChosen(next);
    try {
      await run(async () => {
        await transformIotResponsePromise(getFirewareUpdateService(full).putDeviceAutoOta(duid, next));
        // The page reads the setting from the phone app's list of devices, which has to be renewed.
        tellHost(() => QXProfileTurboModule?.syncDeviceListData()).then(() => {
          refreshDevices();
          if (isMounted()) fetchStatus(device);
        });
      });
    } catch (error) {
      setChosen(!next);
      alertFailure('setDeviceAutoOta', error, getErrorMessage(error, 'u_setting_unchanged'));
    }
  }

  return (
    <View style={[styles.frame, { borderColor: updateBorder }]}>
      <SwitchCell
        title={u_auto_update}
        afterTitle={<Help />}
        isOn={isOn}
        onToggle={setDeviceAutoOta}
        switchColors={{ onColor: accentsGreen }}
        rowStyle={row}
      />
    </View>
  );
}

function Help() {
  const { a11y_explain } = useTexts(localizationStrings);
  const { help } = useImages();
  return (
    <QXTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={a11y_explain}
      hitSlop={12}
      onPress={() => firewareDetailStore.setState({ question: 'autoUpdate' })}
    >
      <Image source={help} style={styles.help} />
    </QXTouchableOpacity>
  );
}

/** With the frame, the row is 48 high. */
const layout = (start: 'Left' | 'Right', end: 'Left' | 'Right') => ({
  row: { minHeight: 46, paddingVertical: 4, [`padding${start}`]: 24, [`padding${end}`]: 16 },
});

const styles = StyleSheet.create({
  frame: { marginHorizontal: 16, borderWidth: 1, borderRadius: 16 },
  help: { width: 14, height: 14, margin: 4 },
});
