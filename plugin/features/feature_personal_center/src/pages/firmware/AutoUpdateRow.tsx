import { transformIotResponsePromise } from '@norvane/sdk/src/cloud/serviceReplies';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getFirewareUpdateService } from '@norvane/sdk/src/composition/getFirewareUpdateService';
import { IotErrorType } from '@norvane/sdk/src/errors/IotErrorType';
import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { logFailure } from '../../shell/errors/logFailure';
import { alertView } from '../../shell/overlays/alertView';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../shell/theme/ThemeStore';
import { SwitchCell } from '../../shell/widgets/SwitchCell';
import { fetchStatus } from './fetchStatus';
import { firewareDetailStore } from './firewareDetailStore';

const TAG = 'setDeviceAutoOta';

/** Lets a device update itself at night. */
export function AutoUpdateRow({ device }: { device: QXOtaFirmwareModel }) {
  const duid = device.getDuid();
  const { u_auto_update, u_setting_unchanged, ...texts } = useTexts(localizationStrings);
  const { updateBorder, accentsGreen } = useColors();
  const run = usePageTask();
  const [isOn, setIsOn] = useState(device.getSilentOtaSwitch() ?? false);

  async function setDeviceAutoOta(next: boolean): Promise<void> {
    setIsOn(next);
    try {
      await run(() =>
        transformIotResponsePromise(getFirewareUpdateService(full).putDeviceAutoOta(duid, next)),
      );
    } catch (error) {
      logFailure(TAG, error);
      setIsOn(!next);
      const isRefused = Object(error).type === IotErrorType.ApiError;
      alertView.alert(isRefused ? u_setting_unchanged : getErrorMessage(error));
      return;
    }
    try {
      await QXProfileTurboModule?.syncDeviceListData();
      await fetchStatus(duid);
    } catch (error) {
      // The phone app shows the setting a little later.
      logFailure(TAG, error);
    }
  }

  return (
    <View style={[styles.frame, { borderColor: updateBorder }]}>
      <SwitchCell
        title={u_auto_update}
        afterTitle={<Help />}
        isOn={isOn}
        onToggle={setDeviceAutoOta}
        onColor={accentsGreen}
        accessibilityLabel={`${u_auto_update} ${isOn ? texts.a11y_switch_selected : texts.a11y_switch_unselect}`}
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

const styles = StyleSheet.create({
  frame: { marginHorizontal: 16, borderWidth: 1, borderRadius: 16 },
  help: { width: 14, height: 14, margin: 4 },
});
