import { Text } from '@norvane/sdk/src/common/Text';
import { QXTouchableHighlight } from '@norvane/ui/src/touchables/QXTouchableHighlight';
import { type ReactNode, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { ConfigLoader } from '../ConfigLoader';
import { UIHelper } from '../screen/UIHelper';
import { StyleLib } from '../style/StyleLib';
import { SettingRowEnd } from './SettingRowEnd';

/** The space above and below the texts of a row with a second line. */
export const RowVerticalPadding = 11.5;
/** For plug-ins: the space above and below a group of rows. */
export const SectionVerticalPadding = RowVerticalPadding + 8;

export interface SettingListItemViewProps {
  title: string;
  /** The second line under the title. */
  bottomDetail?: string;
  /** A short text at the end of the row, such as the setting's value. */
  detail?: string;
  itemIcon?: ImageSourcePropType;
  shouldShowRedPoint?: boolean;
  /** Shows a switch instead of the arrow. */
  shouldShowSwitch?: boolean;
  switchOn?: boolean;
  switchValueChanged?: (isOn: boolean) => void;
  shouldShowRightArrow?: boolean;
  /** A disabled row ignores taps, but not long presses. */
  enabled?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  /** Used as the test id, and as the key of the event that a tap reports. */
  funcId?: string;
  /** The firmware event that a tap reports. */
  eventName?: string;
  renderRightView?: () => ReactNode;
  renderBottomExtra?: () => ReactNode;
  minLeftWidth?: number;
  underlayColor?: string;
  style?: StyleProp<ViewStyle>;
  /** The touch area gets the same corners. */
  containerStyle?: StyleProp<ViewStyle>;
  itemIconStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  bottomDetailStyle?: StyleProp<TextStyle>;
  detailStyle?: StyleProp<TextStyle>;
}

/** A row of a settings list. */
export function SettingListItemView(props: SettingListItemViewProps) {
  const { enabled = true, shouldShowSwitch = false, funcId, eventName, detail, bottomDetail } = props;
  const { system, text } = StyleLib.color;
  const testID = funcId || `time_key_${Date.now()}`;
  const { width } = useWindowDimensions();
  /** For screen readers, a row that does nothing but hold a switch is that switch. */
  const speaksAtSwitch = shouldShowSwitch && !props.onPress;
  /** Phones take no long press from what they know as disabled. */
  const disabled = !enabled && !props.onLongPress;
  const press = () => {
    if (!enabled) return;
    props.onPress?.();
    if (eventName) ConfigLoader.logFirmwareEvent(eventName);
    if (funcId) ConfigLoader.logCommonEvent(funcId);
  };
  return (
    <QXTouchableHighlight
      testID={testID}
      {...ConfigLoader.getAccessibilityLabel(testID, props.title)}
      accessibilityValue={{ text: [detail, bottomDetail].filter(Boolean).join(', ') || undefined }}
      accessible={!shouldShowSwitch}
      // On Android, screen readers would stop at a view that has a label.
      importantForAccessibility={speaksAtSwitch ? 'no' : undefined}
      focusable={!speaksAtSwitch}
      accessibilityRole={props.onPress && 'button'}
      aria-disabled={!enabled}
      accessibilityState={{ disabled }}
      activeOpacity={enabled && !shouldShowSwitch ? 0.95 : 1}
      underlayColor={shouldShowSwitch ? 'transparent' : (props.underlayColor ?? text.level3)}
      debounceClick={false}
      onPress={press}
      onLongPress={props.onLongPress}
      style={[styles.touchArea, cornersOf(props.containerStyle), props.style]}
    >
      <View
        // Keeps a disabled row's touches from what lies beneath.
        onStartShouldSetResponder={() => disabled}
        style={[
          styles.body,
          {
            backgroundColor: system.background.card,
            paddingVertical: bottomDetail ? RowVerticalPadding : 13,
          },
          props.containerStyle,
        ]}
      >
        <View style={[styles.line, { flexDirection: UIHelper.RTL.rowFlexDirection(ConfigLoader.isRTL) }]}>
          <RowStart
            // Measures the title anew when it changes or when the phone is turned.
            key={`${width} ${props.title}`}
            {...props}
            windowWidth={width}
            speaksAtSwitch={speaksAtSwitch}
          />
          <SettingRowEnd {...props} testID={testID} speaksAtSwitch={speaksAtSwitch} />
        </View>
        {props.renderBottomExtra?.()}
      </View>
    </QXTouchableHighlight>
  );
}

/** The width of the icon and of the gap beside it. */
const iconWidth = 36;

/** The width that everything but the title needs. */
const besideTitle = ({ itemIcon, shouldShowRightArrow = true, shouldShowSwitch }: SettingListItemViewProps) =>
  88 + (itemIcon ? iconWidth : 0) + (shouldShowRightArrow ? 20 : 0) + (shouldShowSwitch ? 44 : 0);

const besideShortTitle = 168;

/** The title gets the width that it needs, up to a limit. A long value gets the rest. */
function RowStart(props: SettingListItemViewProps & { windowWidth: number; speaksAtSwitch: boolean }) {
  const { title, bottomDetail, itemIcon, enabled = true, windowWidth } = props;
  const { isRTL } = ConfigLoader;
  const { level1, level3 } = StyleLib.color.text;
  const [titleWidth, setTitleWidth] = useState<number>();
  const widest = windowWidth - besideShortTitle;
  const needed = titleWidth === undefined ? widest : titleWidth + (itemIcon ? iconWidth : 0);
  const minWidth = props.minLeftWidth ?? Math.min(needed, widest);
  const textAlign = isRTL ? 'right' : 'left';
  const maxWidth = windowWidth - besideTitle(props);
  return (
    <View
      aria-hidden={props.speaksAtSwitch}
      style={[
        styles.start,
        { minWidth, flexDirection: UIHelper.RTL.rowFlexDirection(isRTL) },
        isRTL ? { marginLeft: 24 } : { marginRight: 24 },
      ]}
    >
      {itemIcon && (
        <Image
          source={itemIcon}
          style={[
            styles.icon,
            isRTL ? { marginLeft: 16 } : { marginRight: 16 },
            { tintColor: level1 },
            props.itemIconStyle,
          ]}
        />
      )}
      <View
        style={[styles.texts, { alignItems: isRTL ? 'flex-end' : 'flex-start' }, !enabled && styles.disabled]}
      >
        <Text
          numberOfLines={2}
          // Only a greater width counts: a title of two lines is narrower than the room that it needs. The 1 is for
          // browsers, which round the width.
          onLayout={({ nativeEvent: { layout } }) =>
            setTitleWidth((last = 0) => Math.max(last, layout.width + 1))
          }
          style={[styles.title, { color: level1, textAlign, maxWidth }, props.titleStyle]}
        >
          {title}
        </Text>
        {bottomDetail ? (
          <Text
            style={[
              styles.bottomDetail,
              { color: level3, textAlign },
              UIHelper.RTL.margin(isRTL, 16, false),
              props.bottomDetailStyle,
            ]}
          >
            {bottomDetail}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/** The touch area needs the row's corners, because it is highlighted when pressed. */
function cornersOf(style: StyleProp<ViewStyle>): ViewStyle {
  const {
    borderRadius,
    borderTopLeftRadius,
    borderTopRightRadius,
    borderBottomLeftRadius,
    borderBottomRightRadius,
  } = StyleSheet.flatten(style) ?? {};
  return {
    borderRadius,
    borderTopLeftRadius,
    borderTopRightRadius,
    borderBottomLeftRadius,
    borderBottomRightRadius,
  };
}

const styles = StyleSheet.create({
  touchArea: { overflow: 'hidden' },
  body: { paddingHorizontal: 16 },
  line: { alignItems: 'center' },
  start: { flexGrow: 1, flexShrink: 0, flexBasis: 0 },
  texts: { flex: 1 },
  icon: { width: 20, height: 20, marginTop: 1 },
  disabled: { opacity: 0.65 },
  title: { fontSize: 16, lineHeight: 22.4, fontWeight: '400' },
  bottomDetail: { marginTop: 2, fontSize: 12, lineHeight: 16.8, fontWeight: '400' },
});
