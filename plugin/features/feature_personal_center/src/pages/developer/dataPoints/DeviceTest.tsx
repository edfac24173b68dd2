/*
 * Shows what is known of one device and lets a developer command it. `useDataPoints` owns the log
 * and the calls to the device; this component adds the buttons, the dialog and the facts. A
 * command goes from the dialog to `publish`, whose outcome comes back both as log entries and as
 * the answer whether to close the dialog.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '../../../shell/theme/ThemeStore';
import { CellGroup } from '../../../shell/widgets/CellGroup';
import { PageBody } from '../../../shell/widgets/PageBody';
import { ColoredButton } from '../ColoredButton';
import { monospaced } from '../monospaced';
import { Row } from '../Row';
import { Section } from '../Section';
import { stateColors } from '../stateColors';
import { CommandDialog } from './CommandDialog';
import { DataPointLog } from './DataPointLog';
import { DeviceHead } from './DeviceHead';
import { indentedJson } from './logEntry';
import { useDataPoints } from './useDataPoints';

export function DeviceTest({ device }: { device: QXDeviceModel }) {
  const { pageMainTextColor } = useColors();
  // Watching starts with the mounting of this component and ends with its unmounting, so the log
  // covers just this visit.
  const { log, clear, refresh, publish } = useDataPoints(device.getIotDevice());
  // Whether the command dialog is open. The dialog stays mounted when this is false, which keeps
  // its text.
  const [isWriting, setIsWriting] = useState(false);
  const { model, name } = device.getProduct();
  const { green, red, orange, blue } = stateColors;
  // The clear button and the log appear with the first entry and vanish together on clearing. The
  // debug text comes from `withoutKey`, which replaces a key that is there by asterisks and leaves
  // an empty or absent one as it is, so a developer can still see that there is none.
  return (
    <PageBody>
      <Section>
        <DeviceHead device={device} />
      </Section>
      <Row style={styles.states}>
        <State
          title="在线状态"
          {...(device.getOnline() ? { text: '在线', color: green } : { text: '离线', color: red })}
        />
        <State
          title="共享状态"
          {...(device.getIsShare() ? { text: '共享设备', color: orange } : { text: '我的设备', color: blue })}
        />
      </Row>
      <Section title="基本信息">
        <Fact title="设备名称" text={device.getDeviceName()} />
        <Fact title="设备ID (DUID)" text={device.getDuid()} />
        <Fact title="设备型号" text={model} />
        <Fact title="产品名称" text={name} />
        <Fact title="产品ID" text={device.getIotDevice().productId} />
      </Section>
      <Section title="DP信息">
        <Row>
          <ColoredButton title="发送自定义DP" style={styles.share} onPress={() => setIsWriting(true)} />
          <ColoredButton title="刷新DP" color={green} style={styles.share} onPress={refresh} />
        </Row>
        {log.length > 0 && <ColoredButton title="清空日志记录" color={red} onPress={clear} />}
      </Section>
      {log.length > 0 && <DataPointLog log={log} />}
      <Section title="调试信息">
        <Text selectable style={[monospaced, styles.code, { color: pageMainTextColor }]}>
          {indentedJson(withoutKey(device))}
        </Text>
      </Section>
      <CommandDialog
        visible={isWriting}
        onClose={() => setIsWriting(false)}
        onSend={async command => {
          // `publish` resolves with false after it has told the failure in an alert. The dialog
          // then stays open with the command, ready to be corrected and sent again.
          if (await publish(command)) setIsWriting(false);
        }}
      />
    </PageBody>
  );
}

/** Whoever reads the device's key off the screen could command the device. */
const withoutKey = ({ iotDevice, ...others }: QXDeviceModel) => ({
  iotDevice: { ...iotDevice, ...(iotDevice.localKey && { localKey: '******' }) },
  ...others,
});

/**
 * Two of these share a row in equal parts. The margin of the group is set to 0, since the row
 * already brings 16 on either side.
 */
function State({ title, text, color }: { title: string; text: string; color: string }) {
  const { pageMainLightTextColor } = useColors();
  return (
    <CellGroup style={styles.state}>
      <Text style={[textStyle.body2Regular, { color: pageMainLightTextColor }]}>{title}</Text>
      <Text style={[textStyle.body1Bold, { color }]}>{text}</Text>
    </CellGroup>
  );
}

/**
 * An empty or missing text shows as N/A, so a gap in the device's data is visible. The text can be
 * selected for copying.
 */
function Fact({ title, text }: { title: string; text: string }) {
  const { pageMainTextColor, pageMainLightTextColor } = useColors();
  return (
    <View>
      <Text style={[textStyle.body2Regular, { color: pageMainLightTextColor }]}>{title}</Text>
      <Text selectable style={[textStyle.body1Regular, { color: pageMainTextColor }]}>
        {text || 'N/A'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  share: { flex: 1 },
  states: { gap: 16, marginHorizontal: 16 },
  state: { flex: 1, marginHorizontal: 0, paddingHorizontal: 16 },
  code: { textAlign: 'left' },
});
