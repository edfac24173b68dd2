/*
 * Shows switches that start on, start off or refuse to change, then a line of text in each of
 * several fonts. Every `SwitchRow` keeps its own state, and its switch shows that state, not the
 * last tap.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ToggleSwitch } from '../selection/ToggleSwitch';
import { StyleLib } from '../style/StyleLib';
import { DemoHeading } from './DemoHeading';
import type { DemoProps } from './DemoNavigation';
import { useRouteTitle } from './useRouteTitle';

/**
 * iOS gets one name more, so the list has six fonts there and five elsewhere. The names also serve
 * as React keys and must differ.
 */
const fonts = [
  ...(isIOS() ? ['AppSans 2.0_En'] : []),
  ...['Bold', 'ExtraLight', 'Light', 'Medium', 'Regular'].map(weight => `AppSans2.0_En-${weight}`),
];

export function ToggleSwitchDemoPage({ navigation }: DemoProps) {
  useRouteTitle(navigation);
  return (
    <ScrollView>
      <DemoHeading title="ToggleSwitchDemoPage" />
      <SwitchRow label="默认开" startsOn />
      <SwitchRow label="默认关" />
      <SwitchRow label="默认关-- 开启失败" fails />
      {fonts.map(fontFamily => (
        <Text key={fontFamily} style={{ fontFamily, fontSize: 20, color: StyleLib.color.text.level1 }}>
          {fontFamily}这是一段中文
        </Text>
      ))}
    </ScrollView>
  );
}

function SwitchRow({
  label,
  startsOn = false,
  fails = false,
}: {
  label: string;
  startsOn?: boolean;
  /**
   * Makes a tap have no effect: `fails || setIsOn(next)` stops at the true `fails`, so `isOn`
   * keeps its value, as when a device rejects the setting.
   */
  fails?: boolean;
}) {
  // `startsOn` counts only at the first render. A later change of it wouldn't move the switch.
  const [isOn, setIsOn] = useState(startsOn);
  return (
    <View style={styles.row}>
      <Text style={{ color: StyleLib.color.text.level1 }}>{label}</Text>
      <ToggleSwitch accessibilityLabel={label} isOn={isOn} onToggle={next => fails || setIsOn(next)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 12 },
});
