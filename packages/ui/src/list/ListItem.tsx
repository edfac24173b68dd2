import { isHarmony } from '@norvane/sdk/src/platform/platform';
import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import {
  type CommonTexts,
  commonLocalizationStrings,
} from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { spacing } from '../theme/scales';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { QXPressable } from '../touchables/QXPressable';
import { QXTouchableHighlight } from '../touchables/QXTouchableHighlight';
import { QXTouchableOpacity } from '../touchables/QXTouchableOpacity';
import { accessibilityLabel } from './accessibilityLabel';
import { getListItemStyle, ListItemStyle } from './getListItemStyle';
import { ListItemExplainElement } from './ListItemExplainElement';
import { IconType, ListItemIconElement } from './ListItemIconElement';
import type { ListItemProps } from './ListItemProps';
import { ListItemTitleElement } from './ListItemTitleElement';
import { useRowStyles } from './useRowStyles';

interface RowPress {
  /** Whether the row dims under the finger. */
  dims: boolean;
  /** The colour behind the row while it is pressed. For a row that doesn't dim. */
  underlayColor?: ColorValue;
  onPress?: () => void;
  onLongPress?: () => void;
  /**
   * Called by a screen reader's double tap on iOS. Unlike `onPress`, it is never ignored as a second tap, and not
   * recorded. Only rows that look the same while they are pressed can tell the two apart. Others call `onPress`.
   */
  onAccessibilityTap?: () => void;
  clickEvent?: ClickEvent | null;
  disabled?: boolean;
}

/** The differences between the kinds of rows. */
export interface RowKind {
  /** The layouts that this kind supports. In any other one the row is empty, but still takes its room. */
  layouts?: ListItemStyle[];
  iconType?: IconType;
  /** Shown before the title instead of a picture. */
  front?: ReactNode;
  /** Shown after the title, on the same line. */
  trailing?: ReactNode;
  /** The state for screen readers, read after the row's texts. */
  stateWord?: (texts: CommonTexts) => string;
  /** How the row reacts to presses. Without it, the row can't be pressed. */
  press?: RowPress;
}

const { WithIcon, WithIconAndExplain } = ListItemStyle;

export const photo: RowKind = { iconType: IconType.IconTypePhoto, layouts: [WithIcon, WithIconAndExplain] };
export const avatar: RowKind = { ...photo, iconType: IconType.IconTypeAvatar };

/** The base of all rows. */
export function ListItem({
  layouts = Object.values(ListItemStyle),
  iconType = IconType.IconTypeIcon,
  front,
  trailing,
  stateWord,
  press,
  ref,
  ...props
}: ListItemProps & RowKind) {
  const { Backgrounds } = useUIThemeStore(state => state.theme.colors);
  const common = useTexts(commonLocalizationStrings);
  const styles = useRowStyles();
  const layout = getListItemStyle(props);
  const hasPhoto = iconType !== IconType.IconTypeIcon;

  const texts = (
    <>
      <View style={styles.line}>
        <ListItemTitleElement {...props} />
        {trailing}
      </View>
      <ListItemExplainElement {...props} style={hasPhoto ? explainsPhoto : explains} />
    </>
  );
  const content =
    front || props.iconSource ? (
      <View style={[styles.line, hasPhoto && layout === WithIcon && centred]}>
        {front}
        <ListItemIconElement {...props} iconType={iconType} />
        <View style={fills}>{texts}</View>
      </View>
    ) : (
      texts
    );
  const own = props.listItemAccessibilityProps;
  const root = {
    ...own,
    accessible: own?.accessible ?? true,
    accessibilityLabel: own?.accessibilityLabel ?? accessibilityLabel(props, common, stateWord?.(common)),
  };
  const row = (
    <View
      ref={ref}
      {...(press ? root.accessible && isHarmony() && hidesParts : root)}
      style={[container, { backgroundColor: Backgrounds.Tertiary }, props.listItemStyle]}
    >
      {layouts.includes(layout) && content}
    </View>
  );
  if (!press) return row;

  const { dims, onAccessibilityTap, ...touch } = press;
  const Undimmed = touch.underlayColor ? QXTouchableHighlight : QXPressable;
  const Touchable = dims ? QXTouchableOpacity : Undimmed;
  return (
    <Touchable
      {...touch}
      // iOS calls it for disabled rows too.
      onAccessibilityTap={touch.disabled ? undefined : onAccessibilityTap}
      style={stretched}
      {...root}
    >
      {row}
    </Touchable>
  );
}

/** HarmonyOS would read the texts again after the row. */
const hidesParts = { importantForAccessibility: 'no-hide-descendants' } as const;

const { stretched, container, centred, fills, explains, explainsPhoto } = StyleSheet.create({
  stretched: { alignSelf: 'stretch' },
  container: {
    alignSelf: 'stretch',
    paddingVertical: spacing.spacing_16,
    paddingHorizontal: spacing.spacing_20,
  },
  centred: { alignItems: 'center' },
  fills: { flex: 1 },
  explains: { marginTop: spacing.spacing_8 },
  explainsPhoto: { marginTop: spacing.spacing_4 },
});
