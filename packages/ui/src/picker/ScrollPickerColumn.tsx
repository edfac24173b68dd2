import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { memo, useContext, useEffect, useId, useRef } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SelectorItem } from './SelectorItem';
import { WheelRestContext } from './useWheelRest';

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
  /** `false` refuses the row. */
  onSelectIndex: (row: number) => unknown;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** By then a fling has begun. */
const flingMs = 100;

const adjustments = [{ name: 'increment' }, { name: 'decrement' }];

/** One wheel. It reports each row on which it settles, the selected one at first, and turns back from refused ones. */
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
  const id = useId();
  const { turns } = useContext(WheelRestContext);

  const nearest = (row: number) => Math.max(0, Math.min(Math.round(row), data.length - 1));
  const selectedRow = nearest(selectedIndex);

  const turnTo = (row: number, animated: boolean) =>
    list.current?.scrollToOffset({ offset: row * rowHeight, animated });

  const restingRow = () => settledRow.current ?? selectedRow;

  /** Answers whether the owner takes the row. */
  const settleOn = (row: number): boolean => {
    if (row === settledRow.current) return true;
    if (row >= data.length || onSelectIndex(row) === false) return false;
    settledRow.current = row;
    return true;
  };

  const settleAt = (offset: number) => {
    const reached = adjustedRow.current ?? nearest(offset / rowHeight);
    const row = settleOn(reached) ? reached : restingRow();
    // A wheel that is told to turn to where it stands comes to rest again, without end.
    if (Math.abs(row * rowHeight - offset) > 1) turnTo(row, true);
    else adjustedRow.current = undefined;
    turns(id, false);
  };

  /** Turns by a row, and on past refused ones. */
  const adjust = (step: 1 | -1) => {
    const start = restingRow();
    let row = start + step;
    while (data[row] !== undefined && !settleOn(row)) row += step;
    if (restingRow() === start) return;
    adjustedRow.current = row;
    turnTo(row, true);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the wheel follows its owner's choice and rows alone.
  useEffect(() => {
    if (data.length === 0) settledRow.current = undefined;
    // A wheel that has told its owner of this row may still be turning there.
    if (selectedRow === settledRow.current) return;
    adjustedRow.current = undefined;
    // The list has no height to scroll in until it is laid out.
    placing.start(() => {
      turnTo(selectedRow, false);
      turns(id, false);
    }, 0);
    settleOn(selectedRow);
  }, [selectedRow, data]);

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ text: data[selectedRow] }}
      accessibilityActions={adjustments}
      onAccessibilityAction={({ nativeEvent }) => adjust(nativeEvent.actionName === 'increment' ? 1 : -1)}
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
          turns(id, true);
        }}
        onScrollEndDrag={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          settling.start(() => settleAt(y), flingMs);
        }}
        onMomentumScrollBegin={() => {
          settling.cancel();
          turns(id, true);
        }}
        onMomentumScrollEnd={({ nativeEvent }) => settleAt(nativeEvent.contentOffset.y)}
      />
    </View>
  );
});

const styles = StyleSheet.create({ wheel: { flex: 1 } });
