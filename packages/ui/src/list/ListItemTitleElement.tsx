import { Text } from '@norvane/sdk/src/common/Text';
import { breakableTitle } from '@norvane/sdk/src/text/breakableTitle';
import { type ComponentRef, useRef, useState } from 'react';
import { Image, StyleSheet, type TextLayoutEvent, View } from 'react-native';
import { iconSize } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { QXTouchableOpacity } from '../touchables/QXTouchableOpacity';
import type { ListItemProps } from './ListItemProps';
import { roomForWord } from './roomForWord';
import { useRowStyles } from './useRowStyles';

/**
 * The title of a row, and an icon that explains it. When a word of the title doesn't fit, the value at the end of the
 * row gets narrower.
 */
export function ListItemTitleElement({
  // Names from the cloud can be missing.
  title: given = '',
  onPressInfoIcon,
  listItemValid = true,
  ...props
}: ListItemProps) {
  const { colors, images } = useUIThemeStore(state => state.theme);
  const styles = useRowStyles();
  const title = breakableTitle(given);
  const icon = useRef<ComponentRef<typeof Image>>(null);
  const [needed, setNeeded] = useState({ title, room: 0 });
  const color = listItemValid ? colors.Labels.Primary : colors.LabelsVibrant.Quaternary;

  const findRoom = ({ nativeEvent }: TextLayoutEvent) => {
    const room = roomForWord(title, nativeEvent);
    if (room > 0) setNeeded({ title, room: room + (onPressInfoIcon ? infoIconRoom : 0) });
  };
  const place = [
    fills,
    needed.title === title && needed.room > 0 && [styles.needsRoom, { flexBasis: needed.room }],
  ];

  const text = (
    <Text
      numberOfLines={props.titleMaxNumberOfLines}
      onTextLayout={props.trailingText ? findRoom : undefined}
      style={[textStyle.body1Bold, { color }, onPressInfoIcon ? shrinks : place, props.titleStyle]}
    >
      {title}
    </Text>
  );
  if (!onPressInfoIcon) return text;

  return (
    <View style={[styles.line, place]}>
      {text}
      <View style={[props.infoIconContainerStyle, styles.infoIcon]}>
        <QXTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={given}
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

const infoIconRoom = iconSize.iconSize_16 + 8;

const { fills, shrinks, infoIcon } = StyleSheet.create({
  fills: { flex: 1 },
  shrinks: { flexShrink: 1 },
  infoIcon: { width: iconSize.iconSize_16, height: iconSize.iconSize_16 },
});
