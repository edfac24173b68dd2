import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListItem } from '@norvane/ui/src/list/ListItem';
import { ListItemBadgeElement, ListItemTrailingTextElement } from '@norvane/ui/src/list/trailingElements';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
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
  rowStyle?: StyleProp<ViewStyle>;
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
  rowStyle,
}: Props) {
  const texts = useTexts(localizationStrings);
  const { pageMainTextColor, cellTouchableUnderlayColor, redDot } = useColors();
  const styles = useRTLCommonStyles(leftToRight, rightToLeft);
  return (
    <ListItem
      title={title}
      titleStyle={[cellTitle, { color: pageMainTextColor }]}
      titleMaxNumberOfLines={titleNumberOfLines}
      iconSource={icon}
      iconStyle={styles.icon}
      trailingText={text}
      listItemStyle={[styles.row, rowStyle]}
      stateWord={() => `${texts.a11y_button} ${rowPlace(texts, index, count)}`}
      press={{ dims: false, underlayColor: cellTouchableUnderlayColor, onPress, onLongPress }}
      trailing={
        <>
          <CellValue text={text} />
          <ListItemBadgeElement
            title={title}
            badgeShow={hasNews}
            badgeStyle={[styles.dot, { backgroundColor: redDot }]}
          />
          <Arrow style={hasNews && styles.arrowAfterDot} />
        </>
      }
    />
  );
}

/** For titles before a `CellValue`, which keeps the distance between them. */
export const cellTitle = { fontWeight: 'normal', marginLeft: 0, marginRight: 0 } as const;

/** The text at the end of a row. It leaves the title more room than that of the UI kit. */
export function CellValue({ text }: { text: string | undefined }) {
  const { pageSubTextColor } = useColors();
  const styles = useRTLCommonStyles(leftToRight, rightToLeft);
  return (
    <ListItemTrailingTextElement
      trailingText={text}
      trailingTextStyle={[styles.value, { color: pageSubTextColor }]}
    />
  );
}

/** Says that a press on the row opens something. */
export function Arrow({ style }: { style?: StyleProp<ImageStyle> }) {
  const { menuRightArrowIcon } = useImages();
  const styles = useRTLCommonStyles(leftToRight, rightToLeft);
  return <Image source={menuRightArrowIcon} style={[styles.arrow, style]} />;
}

const layout = (isRTL: boolean) => {
  const before = (size: number) => (isRTL ? { marginRight: size } : { marginLeft: size });
  return StyleSheet.create({
    row: { backgroundColor: 'transparent', paddingHorizontal: 16 },
    icon: isRTL ? { marginLeft: 16 } : { marginRight: 16 },
    value: before(8),
    dot: { width: 6, height: 6, borderRadius: 3, marginTop: 9 },
    arrow: { width: 12, height: 12, marginTop: 6, transform: [{ scaleX: isRTL ? -1 : 1 }], ...before(8) },
    arrowAfterDot: before(5),
  });
};

const leftToRight = layout(false);
const rightToLeft = layout(true);
