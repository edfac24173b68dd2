import { Text } from '@norvane/sdk/src/common/Text';
import { type ComponentRef, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { iconSize } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { QXTouchableOpacity } from '../touchables/QXTouchableOpacity';
import type { ListItemProps } from './ListItemProps';
import { useRowStyles } from './useRowStyles';

/** The main text of a row, and behind it the icon that explains it. */
export function ListItemTitleElement({
  title,
  onPressInfoIcon,
  listItemValid = true,
  ...props
}: ListItemProps) {
  const { colors, images } = useUIThemeStore(state => state.theme);
  const styles = useRowStyles();
  const icon = useRef<ComponentRef<typeof Image>>(null);
  const color = listItemValid ? colors.Labels.Primary : colors.LabelsVibrant.Quaternary;
  const text = (
    <Text
      numberOfLines={props.titleMaxNumberOfLines}
      style={[textStyle.body1Bold, { color }, onPressInfoIcon ? shrinks : fills, props.titleStyle]}
    >
      {title}
    </Text>
  );
  if (!onPressInfoIcon) return text;

  return (
    <View style={[styles.line, fills]}>
      {text}
      <View style={[props.infoIconContainerStyle, styles.infoIcon]}>
        <QXTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={title}
          hitSlop={14}
          onPress={() => onPressInfoIcon.onPress(icon.current)}
          clickEvent={onPressInfoIcon.clickEvent}
        >
          <Image
            ref={icon}
            source={props.infoIconSource ?? images.IcListInfo}
            style={[infoIcon, props.infoIconStyle]}
          />
        </QXTouchableOpacity>
      </View>
    </View>
  );
}

const { fills, shrinks, infoIcon } = StyleSheet.create({
  fills: { flex: 1 },
  shrinks: { flexShrink: 1 },
  infoIcon: { width: iconSize.iconSize_16, height: iconSize.iconSize_16 },
});
