import { Text } from '@norvane/sdk/src/common/Text';
import { useEffect } from 'react';
import { Image, Keyboard, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import selected from '../assets/images/general/ic_options_sheet_view_selected.png';
import { PureTextButton } from '../buttons/buttons';
import { type SheetContentProps, withBottomModal } from '../overlay/withBottomModal';
import { StyleLib } from '../style/StyleLib';
import { toggled } from './toggled';
import { useSelection } from './useSelection';

type Option = string | { title: string; detail?: string; value?: unknown };

interface OptionSheetProps {
  options?: Option[];
  title?: string;
  /** Lets the user mark several rows and confirm them. The two buttons for that are Chinese in every language. */
  multiSelectionEnabled?: boolean;
  selectedIndexs?: number[];
  /** Called when a row is tapped, unless several can be marked. */
  didSelectRow?: (index: number) => void;
  /** Called when several marked rows are confirmed, with their indexes in the order of the taps. */
  selectedItemsDidChange?: (indexes: number[]) => void;
}

const samples = ['选项1', '选项2', '选项3', '选项4'];

function OptionSheet({
  options = samples,
  title,
  multiSelectionEnabled = false,
  selectedIndexs,
  didSelectRow,
  selectedItemsDidChange,
  parent,
}: OptionSheetProps & SheetContentProps) {
  const [selection, select] = useSelection(selectedIndexs);
  const { height } = useWindowDimensions();
  const hide = () => parent.current?.hide();
  // The keyboard can cover options, and the first tap would only close it.
  useEffect(() => Keyboard.dismiss(), []);
  const press = (index: number) => {
    if (multiSelectionEnabled) return select(toggled(selection, index));
    hide();
    select([index]);
    return didSelectRow?.(index);
  };
  const confirm = () => {
    selectedItemsDidChange?.([...selection]);
    hide();
  };
  return (
    <View style={[styles.card, { maxHeight: height * 0.85 }]}>
      {title ? (
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        </View>
      ) : null}
      <ScrollView alwaysBounceVertical={false} style={styles.options}>
        {options.map((option, index) => (
          <OptionRow
            // biome-ignore lint/suspicious/noArrayIndexKey: an option is its place.
            key={index}
            option={option}
            role={multiSelectionEnabled ? 'checkbox' : 'radio'}
            isSelected={selection.includes(index)}
            isLast={index === options.length - 1}
            onPress={() => press(index)}
          />
        ))}
      </ScrollView>
      {multiSelectionEnabled && (
        <View style={styles.buttons}>
          <PureTextButton title="取消" onPress={hide} style={styles.button} />
          <PureTextButton title="确定" onPress={confirm} style={[styles.button, styles.second]} />
        </View>
      )}
    </View>
  );
}

interface OptionRowProps {
  option: Option;
  role: 'checkbox' | 'radio';
  isSelected: boolean;
  isLast: boolean;
  onPress: () => void;
}

function OptionRow({ option, role, isSelected, isLast, onPress }: OptionRowProps) {
  const { title, detail } = typeof option === 'string' ? { title: option } : option;
  const { system, text } = StyleLib.color;
  return (
    <Pressable
      role={role}
      aria-checked={isSelected}
      aria-label={[title, detail].filter(Boolean).join(' ')}
      onPress={onPress}
      style={[styles.row, { backgroundColor: system.background.card }, !isLast && styles.line]}
    >
      <Text style={[styles.option, { color: text.level1 }]}>{title}</Text>
      {detail ? <Text style={[styles.detail, { color: text.level3 }]}>{detail}</Text> : null}
      {isSelected && <Image source={selected} style={styles.mark} />}
    </Pressable>
  );
}

/** A sheet of options, opened through its reference. */
export const OptionSheetView = withBottomModal<OptionSheetProps>(OptionSheet, ({ title }) => title);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginBottom: 10,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#f5f5f5',
  },
  head: {
    paddingVertical: 15,
    borderBottomWidth: 0.5,
    borderColor: 'rgba(0,0,0,0.2)',
    backgroundColor: 'white',
  },
  title: { fontSize: 17, textAlign: 'center', color: 'rgba(0,0,0,0.8)' },
  /** A long list scrolls, so that the buttons below it stay visible. */
  options: { flexGrow: 0, flexShrink: 1 },
  /** The padding keeps long titles away from the mark of selected rows. */
  row: { minHeight: 50, paddingHorizontal: 40, justifyContent: 'center' },
  line: { borderBottomWidth: 0.5, borderColor: 'rgba(0,0,0,0.1)' },
  option: { marginLeft: 15, textAlign: 'center' },
  detail: { fontSize: 12, textAlign: 'center' },
  mark: { position: 'absolute', right: 10, width: 30, height: 30 },
  buttons: { flexDirection: 'row', borderTopWidth: 0.8, borderColor: '#eeeeee' },
  button: { flex: 1, height: 50 },
  second: { borderLeftWidth: 0.8, borderColor: '#eeeeee' },
});
