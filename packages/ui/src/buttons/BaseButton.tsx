import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { type ComponentProps, memo } from 'react';
import {
  type AccessibilityProps,
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { roomForMarks } from '../theme/roomForMarks';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { QXPressable } from '../touchables/QXPressable';
import { QXTouchableOpacity } from '../touchables/QXTouchableOpacity';
import { type ButtonFamily, buttonLooks } from './buttonLooks';

export enum ButtonSize {
  Large = 'large',
  Medium = 'medium',
  Small = 'small',
  ExtraSmall = 'extraSmall',
}

export interface ButtonProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  size?: ButtonSize;
  isDanger?: boolean;
  disabled?: boolean;
  iconSource?: ImageSourcePropType;
  disabledIconSource?: ImageSourcePropType;
  iconHeight?: number;
  iconWidth?: number;
  iconStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onTextLayout?: ComponentProps<typeof Text>['onTextLayout'];
  buttonAccessibilityProps?: AccessibilityProps;
  onPress?: (event: GestureResponderEvent) => void;
  clickEvent?: ClickEvent | null;
}

const sizes = {
  large: { height: 48, gap: 8, padding: 24, border: 0.66, icon: 20, text: textStyle.body1Bold_h12x },
  medium: { height: 40, gap: 8, padding: 20, border: 0.66, icon: 20, text: textStyle.body2Bold_h12x },
  small: { height: 32, gap: 6, padding: 16, border: 0.33, icon: 16, text: textStyle.body2Bold_h12x },
  extraSmall: { height: 28, gap: 6, padding: 16, border: 0.33, icon: 14, text: textStyle.caption1Bold_h12x },
};

/** The base of all buttons: an icon, a title, or both. */
export const BaseButton = memo(function BaseButton({
  family,
  size = ButtonSize.Large,
  isDanger = false,
  disabled = false,
  onPress,
  ...props
}: ButtonProps & { family: ButtonFamily }) {
  const colors = useUIThemeStore(state => state.theme.colors);
  const look = buttonLooks(colors)[isDanger ? (`${family}Danger` as const) : family];
  const shade = disabled ? 1 : 0;
  const { height, gap, padding, border, icon, text } = sizes[size];
  const borderRadius = height / 2;
  const { row } = useRTLCommonStyles(
    { row: { flexDirection: 'row' } },
    { row: { flexDirection: 'row-reverse' } },
  );
  const iconSource = props.iconSource && ((disabled && props.disabledIconSource) || props.iconSource);

  const frame = [
    row,
    { height, gap, paddingHorizontal: padding, alignItems: 'center', justifyContent: 'center' } as const,
    look.fill && { backgroundColor: look.fill[shade], borderRadius },
    look.border && { borderColor: look.border[shade], borderWidth: border, borderRadius },
    props.containerStyle,
  ];
  const touch = {
    accessibilityRole: 'button',
    accessibilityState: { disabled },
    clickEvent: props.clickEvent,
    ...props.buttonAccessibilityProps,
  } as const;
  const content = (
    <>
      {iconSource && (
        <Image
          source={iconSource}
          style={[
            { width: icon, height: icon },
            props.iconStyle,
            props.iconWidth ? { width: props.iconWidth } : undefined,
            props.iconHeight ? { height: props.iconHeight } : undefined,
          ]}
        />
      )}
      {props.title ? (
        <Text
          numberOfLines={2}
          onTextLayout={props.onTextLayout}
          style={[text, styles.title, { color: look.title[shade] }, props.titleStyle]}
        >
          {props.title}
        </Text>
      ) : null}
    </>
  );

  if (!isHarmony()) {
    return (
      <QXTouchableOpacity {...touch} disabled={disabled} onPress={onPress} style={frame}>
        {content}
      </QXTouchableOpacity>
    );
  }
  // HarmonyOS also counts presses on disabled buttons. A `TouchableOpacity` takes none while screen readers hear that it
  // is disabled.
  return (
    <QXPressable
      {...touch}
      onPress={disabled ? () => {} : onPress}
      style={({ pressed }) => [frame, pressed && styles.pressed]}
    >
      {content}
    </QXPressable>
  );
});

const styles = StyleSheet.create({
  pressed: { opacity: 0.2 },
  title: { textAlign: 'center', flexShrink: 1, ...roomForMarks },
});
