import { Text } from '@norvane/sdk/src/common/Text';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { breakableAccount } from '@norvane/sdk/src/text/breakableAccount';
import { useState } from 'react';
import { Image, View } from 'react-native';
import { iconSize } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import type { ListItemProps } from './ListItemProps';
import { roomForWord } from './roomForWord';
import { useRowStyles } from './useRowStyles';

/** More than half of a row on the smallest phone. Longer words are broken. */
const widestWord = 140;

/** The value that belongs to the title. Its words stay whole, however much room the title needs. */
export function ListItemTrailingTextElement({
  trailingText,
  listItemValid = true,
  ...props
}: Partial<ListItemProps>) {
  const { Labels, LabelsVibrant } = useUIThemeStore(state => state.theme.colors);
  const styles = useRowStyles();
  const [needed, setNeeded] = useState({ text: trailingText, room: 0 });
  if (!trailingText?.trim()) return null;
  const color = listItemValid ? Labels.Secondary : LabelsVibrant.Quaternary;
  // If this were wider than the text, there would be a gap at the end of the row.
  const leastRoom = Math.min(4 * trailingText.length, 48);
  const text = trailingText.includes('@') ? breakableAccount(trailingText) : trailingText;
  const minWidth = Math.max(leastRoom, needed.text === trailingText ? needed.room : 0);
  return (
    <Text
      accessibilityRole="text"
      numberOfLines={props.trailingTextMaxNumberOfLines}
      onTextLayout={({ nativeEvent }) => {
        const room = Math.min(roomForWord(text, nativeEvent), widestWord);
        if (room > minWidth) setNeeded({ text: trailingText, room });
      }}
      style={[textStyle.body2Regular, { color, minWidth }, styles.trailingText, props.trailingTextStyle]}
    >
      {text}
    </Text>
  );
}

export function ListItemTrailingIconElement({
  trailingIconSource,
  trailingIconWidth,
  trailingIconHeight,
  trailingIconStyle,
}: ListItemProps) {
  const styles = useRowStyles();
  if (!trailingIconSource) return null;
  const width = trailingIconWidth || iconSize.iconSize_20;
  const height = trailingIconHeight || iconSize.iconSize_20;
  return (
    <Image source={trailingIconSource} style={[{ width, height }, styles.trailingIcon, trailingIconStyle]} />
  );
}

/** The arrow of rows that open something. With `afterOthers`, it stands closer to the element before it. */
export function ListItemTrailingArrowElement({
  listItemValid = true,
  afterOthers = false,
}: Pick<ListItemProps, 'listItemValid'> & { afterOthers?: boolean }) {
  const { Arrow, ArrowInvalid } = useUIThemeStore(state => state.theme.images);
  const styles = useRowStyles();
  const scaleX = useLanguageStore(isRTLLanguage) ? -1 : 1;
  return (
    <Image
      source={listItemValid ? Arrow : ArrowInvalid}
      style={[
        { width: iconSize.iconSize_14, height: iconSize.iconSize_14, transform: [{ scaleX }] },
        styles.arrow,
        afterOthers && styles.arrowAfterOthers,
      ]}
    />
  );
}

/** A red dot, which stands for something new behind the row. */
export function ListItemBadgeElement({ badgeShow = false, badgeStyle }: ListItemProps) {
  const { Functional } = useUIThemeStore(state => state.theme.colors);
  const styles = useRowStyles();
  if (!badgeShow) return null;
  return (
    <View
      style={[
        { width: 8, height: 8, borderRadius: 4, backgroundColor: Functional.Red },
        styles.badge,
        badgeStyle,
      ]}
    />
  );
}
