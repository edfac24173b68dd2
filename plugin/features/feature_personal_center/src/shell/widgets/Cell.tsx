import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListItem } from '@norvane/ui/src/list/ListItem';
import { ListItemBadgeElement, ListItemTrailingTextElement } from '@norvane/ui/src/list/trailingElements';
import { useRowStyles } from '@norvane/ui/src/list/useRowStyles';
import { Image, type ImageSourcePropType, type ImageStyle, StyleSheet } from 'react-native';
import { rowPlace } from '../rowPlace';
import { localizationStrings } from '../strings/localizationStrings';
import { useColors, useImages } from '../theme/ThemeStore';

interface Props {
  title: string;
  /** The current value, at the end of the row. */
  text?: string;
  icon?: ImageSourcePropType;
  /** A red dot. */
  hasNews?: boolean;
  titleNumberOfLines?: number;
  onPress: () => void;
  onLongPress?: () => void;
  /** The place in the menu, from 0, and how many rows that has: both are spoken. */
  index?: number;
  count?: number;
}

/** A row of the personal center's menus, which opens something. */
export function Cell({
  title,
  text,
  icon,
  hasNews,
  onPress,
  onLongPress,
  index,
  count,
  titleNumberOfLines,
}: Props) {
  const texts = useTexts(localizationStrings);
  const { pageMainTextColor, pageSubTextColor } = useColors();
  return (
    <ListItem
      title={title}
      titleStyle={[styles.title, { color: pageMainTextColor }]}
      titleMaxNumberOfLines={titleNumberOfLines}
      iconSource={icon}
      trailingText={text}
      listItemStyle={styles.row}
      stateWord={() => `${texts.a11y_button} ${rowPlace(texts, index, count)}`}
      press={{ dims: true, onPress, onLongPress, onAccessibilityTap: onPress }}
      trailing={
        <>
          <ListItemTrailingTextElement
            title={title}
            trailingText={text}
            trailingTextStyle={{ color: pageSubTextColor }}
          />
          <ListItemBadgeElement title={title} badgeShow={hasNews} badgeStyle={styles.dot} />
          <Arrow />
        </>
      }
    />
  );
}

/** Says that a press on the row opens something. */
export function Arrow({ style }: { style?: ImageStyle }) {
  const { menuRightArrowIcon } = useImages();
  const { arrow, arrowAfterOthers } = useRowStyles();
  const scaleX = useLanguageStore(isRTLLanguage) ? -1 : 1;
  return (
    <Image
      source={menuRightArrowIcon}
      style={[arrow, arrowAfterOthers, styles.arrow, { transform: [{ scaleX }] }, style]}
    />
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: 'transparent', paddingHorizontal: 16 },
  title: { fontWeight: 'normal' },
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: 9 },
  arrow: { width: 12, height: 12, marginTop: 6 },
});
