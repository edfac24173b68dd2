import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { memo, useEffect, useRef } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SelectorItem } from './SelectorItem';

/** What all wheels of a picker share. */
export interface WheelLook {
  visibleRows?: number;
  rowHeight?: number;
  isNumber?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
}

interface ScrollPickerColumnProps extends WheelLook {
  data: string[];
  /** The row that the owner has chosen: it is emphasised, wherever the wheel rests. */
  selectedIndex: number;
  onSelectIndex: (row: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** By then a fling has begun. */
const flingMs = 100;

const steps: Record<string, number> = { increment: 1, decrement: -1 };
const adjustments = Object.keys(steps).map(name => ({ name }));

/** One wheel. It reports each row on which it settles, the selected one at first. */
export const ScrollPickerColumn = memo(function ScrollPickerColumn({
  data,
  selectedIndex,
  onSelectIndex,
  visibleRows = 5,
  rowHeight = 60,
  isNumber = true,
  containerStyle,
  itemStyle,
  textStyle,
  selectedTextStyle,
  accessibilityLabel,
}: ScrollPickerColumnProps) {
  const list = useRef<FlatList<string>>(null);
  const settledRow = useRef<number>(undefined);
  /** Where a screen reader turns the wheel: what it comes to rest on before is no choice. */
  const adjustedRow = useRef<number>(undefined);
  const placing = useTimer();
  const settling = useTimer();

  const nearest = (row: number) => Math.max(0, Math.min(Math.round(row), data.length - 1));
  const selectedRow = nearest(selectedIndex);

  const turnTo = (row: number, animated: boolean) =>
    list.current?.scrollToOffset({ offset: row * rowHeight, animated });

  const settleOn = (row: number) => {
    if (row === settledRow.current || row >= data.length) return;
    settledRow.current = row;
    onSelectIndex(row);
  };

  const settleAt = (offset: number) => {
    const row = adjustedRow.current ?? nearest(offset / rowHeight);
    // A wheel that is told to turn to where it stands comes to rest again, without end.
    if (Math.abs(row * rowHeight - offset) > 1) turnTo(row, true);
    else adjustedRow.current = undefined;
    settleOn(row);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the wheel follows its owner's choice and rows alone.
  useEffect(() => {
    if (data.length === 0) settledRow.current = undefined;
    // A wheel that has told its owner of this row may still be turning there.
    if (selectedRow === settledRow.current) return;
    adjustedRow.current = undefined;
    // The list has no height to scroll in until it is laid out.
    placing.start(() => turnTo(selectedRow, false), 0);
    settleOn(selectedRow);
  }, [selectedRow, data]);

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ text: data[selectedRow] }}
      accessibilityActions={adjustments}
      onAccessibilityAction={({ nativeEvent }) => {
        const row = nearest((settledRow.current ?? selectedRow) + (steps[nativeEvent.actionName] ?? 0));
        adjustedRow.current = row;
        turnTo(row, true);
        settleOn(row);
      }}
      style={[styles.wheel, { height: visibleRows * rowHeight }, containerStyle]}
    >
      <FlatList
        ref={list}
        tabIndex={-1}
        data={data}
        renderItem={({ item, index }) => (
          <SelectorItem
            content={item}
            isSelected={index === selectedRow}
            isNumber={isNumber}
            itemHeight={rowHeight}
            containerStyle={itemStyle}
            textStyle={textStyle}
            selectedTextStyle={selectedTextStyle}
          />
        )}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: index * rowHeight, index })}
        contentContainerStyle={{ paddingVertical: (visibleRows / 2 - 0.5) * rowHeight }}
        // Android leaves a list that starts further down blank until it is touched.
        initialScrollIndex={isAndroid() ? 0 : selectedRow}
        initialNumToRender={visibleRows}
        windowSize={2 * visibleRows}
        removeClippedSubviews
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        onScrollBeginDrag={() => {
          adjustedRow.current = undefined;
          settling.cancel();
        }}
        onScrollEndDrag={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          settling.start(() => settleAt(y), flingMs);
        }}
        onMomentumScrollBegin={settling.cancel}
        onMomentumScrollEnd={({ nativeEvent }) => settleAt(nativeEvent.contentOffset.y)}
      />
    </View>
  );
});

const styles = StyleSheet.create({ wheel: { flex: 1 } });
