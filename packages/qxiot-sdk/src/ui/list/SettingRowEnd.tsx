/*
 * Draws the trailing end of a settings row in a fixed order: whatever the caller renders, the
 * value, a dot, and then either a switch or an arrow. The switch wins over the arrow, so the two
 * never stand together. When `speaksAtSwitch` is true, the value is hidden from screen readers and
 * becomes part of the switch's label instead, so that it is heard once. Turning the row off dims
 * this whole part and disables the switch.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { Image, StyleSheet, View } from 'react-native';
import arrow from '../assets/images/general/ic_right_arrow.png';
import { ConfigLoader } from '../ConfigLoader';
import { UIHelper } from '../screen/UIHelper';
import { ToggleSwitch } from '../selection/ToggleSwitch';
import { StyleLib } from '../style/StyleLib';
import type { SettingListItemViewProps } from './SettingListItemView';

/** The right part of a settings row: the value, and a switch or an arrow. */
export function SettingRowEnd({
  title,
  detail,
  detailStyle,
  enabled = true,
  shouldShowRedPoint,
  shouldShowSwitch,
  shouldShowRightArrow = true,
  testID,
  speaksAtSwitch,
  ...props
}: SettingListItemViewProps & { testID: string; speaksAtSwitch: boolean }) {
  // The direction shows in three places that have to agree: the order of the children, the side of
  // the value's margin of 8, which keeps the gap towards the switch or arrow, and the arrow's
  // `scaleX` of -1, which mirrors it.
  const { isRTL } = ConfigLoader;
  const { text, system } = StyleLib.color;
  return (
    <View
      style={[
        styles.end,
        { flexDirection: UIHelper.RTL.rowFlexDirection(isRTL) },
        !enabled && styles.disabled,
      ]}
    >
      {props.renderRightView?.()}
      {detail ? (
        <Text
          aria-hidden={speaksAtSwitch}
          numberOfLines={1}
          style={[
            styles.detail,
            { color: text.level3 },
            isRTL ? { marginLeft: 8 } : { marginRight: 8 },
            detailStyle,
          ]}
        >
          {detail}
        </Text>
      ) : null}
      {shouldShowRedPoint && <View style={[styles.redPoint, { backgroundColor: system.basic.error }]} />}
      {shouldShowSwitch && (
        <ToggleSwitch
          funcId={`${testID}_switch`}
          accessibilityLabel={
            speaksAtSwitch ? [title, detail, props.bottomDetail].filter(Boolean).join(', ') : title
          }
          isOn={Boolean(props.switchOn)}
          disabled={!enabled}
          onToggle={props.switchValueChanged}
        />
      )}
      {!shouldShowSwitch && shouldShowRightArrow && (
        <Image
          source={arrow}
          style={[styles.arrow, { tintColor: text.level4, transform: [{ scaleX: isRTL ? -1 : 1 }] }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  end: { flexShrink: 1, alignItems: 'center' },
  disabled: { opacity: 0.65 },
  detail: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '300' },
  redPoint: { width: 8, height: 8, borderRadius: 4 },
  arrow: { width: 12, height: 12 },
});
