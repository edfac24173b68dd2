/*
 * Draws a card of rows and keeps track of the chosen keys itself, so the owner needn't pass them
 * back after a tap. A tap computes the next list of keys, stores it and reports it, and the new
 * drawing then gives each row its mark. Keys are compared as texts throughout, both for finding
 * the selected rows and for toggling them.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import checked from '../assets/images/general/ic_checked.png';
import multiChecked from '../assets/images/general/ic_multi_radiobox_checked.png';
import multiUnchecked from '../assets/images/general/ic_multi_radiobox_unchecked.png';
import singleChecked from '../assets/images/general/ic_radiobox_checked.png';
import singleUnchecked from '../assets/images/general/ic_radiobox_unchecked.png';
import { ConfigLoader } from '../ConfigLoader';
import { StyleLib } from '../style/StyleLib';
import { includes, toggled } from './toggled';
import { useSelection } from './useSelection';

type Key = string | number;

export interface SelectItem {
  /** By default the item's index. The number 1 and the text "1" are the same key. */
  key?: Key;
  title: string;
  desc?: string;
  descStyle?: StyleProp<TextStyle>;
}

interface SelectViewProps {
  /**
   * Items without keys are identified by their place, so when such a list is reordered, the
   * selection stays with the place and not with the item. In a list that mixes both kinds, a key
   * must not equal the index of an item without one.
   */
  items: SelectItem[];
  /** The selection at first. Taps change it, and so does a list of other keys. */
  selectedKeys?: Key[];
  /**
   * With a single choice, a tap replaces the whole list. A tap on the selected row therefore keeps
   * it selected and calls `onChange` again; only with several can a tap empty the list.
   */
  isMulti?: boolean;
  /** Shows a radio icon in every row, not only a mark in the selected ones. True by default. */
  isRadioStyle?: boolean;
  /**
   * Used only if `isRadioStyle` is false.
   */
  selectedIcon?: ImageSourcePropType;
  /**
   * Gets the complete new list, in which earlier keys keep their type and place. With ['0']
   * selected, a tap on key 2 gives ['0', 2], and one on key 0 then gives [2].
   */
  onChange?: (keys: Key[]) => void;
  /** The beginning of the rows' test ids. */
  funcId?: string;
  /** Content below each selected row. A tap on it counts as a tap on the row. */
  renderSelectedExtra?: (item: SelectItem, index: number) => ReactNode;
  wrapStyle?: StyleProp<ViewStyle>;
  itemWrapStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descStyle?: StyleProp<TextStyle>;
}

const marks = {
  single: { checked: singleChecked, unchecked: singleUnchecked },
  multi: { checked: multiChecked, unchecked: multiUnchecked },
};

/** A card of items of which one, or several, can be chosen. */
export function SelectView(props: SelectViewProps) {
  const { items, isMulti = false, isRadioStyle = true, selectedIcon = checked, funcId = 'select' } = props;
  // An equal list that is made anew at each drawing doesn't undo the user's taps; only other keys
  // do.
  const [selection, select] = useSelection(props.selectedKeys);
  // Without the radio style, rows that aren't selected have no image.
  const { checked: on, unchecked: off } = isRadioStyle
    ? marks[isMulti ? 'multi' : 'single']
    : { checked: selectedIcon, unchecked: undefined };
  // The owner gets the very array that is given to `select`, so it has to copy it before changing
  // it.
  const press = (key: Key) => {
    const next = isMulti ? toggled(selection, key) : [key];
    select(next);
    props.onChange?.(next);
  };
  return (
    <View style={[styles.card, { backgroundColor: StyleLib.color.system.background.card }, props.wrapStyle]}>
      {items.map((item, index) => {
        // With `||`, the valid key 0 would be lost: an item with key 0 in the third place would
        // get key 2.
        const key = item.key ?? index;
        const isSelected = includes(selection, key);
        const testID = `${funcId}_${key}`;
        return (
          <QXTouchableOpacity
            key={key}
            testID={testID}
            {...ConfigLoader.getAccessibilityLabel(testID, item.title)}
            accessibilityValue={{ text: item.desc || undefined }}
            accessibilityRole={isMulti ? 'checkbox' : 'radio'}
            accessibilityState={{ checked: isSelected }}
            activeOpacity={0.8}
            debounceClick={false}
            onPress={() => press(key)}
          >
            <SelectRow {...props} item={item} mark={isSelected ? on : off} />
            {isSelected && props.renderSelectedExtra?.(item, index)}
          </QXTouchableOpacity>
        );
      })}
    </View>
  );
}

interface SelectRowProps extends Pick<SelectViewProps, 'itemWrapStyle' | 'titleStyle' | 'descStyle'> {
  item: SelectItem;
  /**
   * If missing, its box of 20 by 20 stays empty, so that the texts are equally wide in all rows.
   */
  mark?: ImageSourcePropType;
}

/**
 * The item's own `descStyle` comes after the one for all rows and so wins. With the default styles
 * and texts of one line, a row is 2 × 13 + 22.4 = 48.4 high, or 2 × 11.5 + 22.4 + 2 + 16.8 = 64.2
 * with a description.
 */
function SelectRow({ item: { title, desc, descStyle }, mark, ...props }: SelectRowProps) {
  const { level1, level3 } = StyleLib.color.text;
  const textAlign = ConfigLoader.isRTL ? 'right' : 'left';
  return (
    <View style={[styles.row, { paddingVertical: desc ? 11.5 : 13 }, props.itemWrapStyle]}>
      <View style={styles.texts}>
        <Text
          style={[styles.title, { color: level1, textAlign, marginBottom: desc ? 2 : 0 }, props.titleStyle]}
        >
          {title}
        </Text>
        {desc ? (
          <Text style={[styles.desc, { color: level3, textAlign }, props.descStyle, descStyle]}>{desc}</Text>
        ) : null}
      </View>
      <View style={styles.mark}>{mark && <Image source={mark} style={styles.mark} />}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  texts: { flex: 1, marginRight: 24 },
  title: { fontSize: 16, lineHeight: 22.4 },
  desc: { fontSize: 12, lineHeight: 16.8 },
  mark: { width: 20, height: 20 },
});
