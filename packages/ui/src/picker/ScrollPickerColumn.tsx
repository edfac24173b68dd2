import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { memo, useContext, useEffect, useId, useRef } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { adjustments } from './adjustments';
import { SelectorItem } from './SelectorItem';
import { WheelRestContext } from './useWheelRest';

/** The props that all wheels of a picker share. */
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
  /** The row that the caller has chosen. It is emphasised, even while the wheel stands elsewhere. */
  selectedIndex: number;
  /** `false` refuses the row. */
  onSelectIndex: (row: number) => unknown;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** After letting go, a fling begins within this time. */
const flingMs = 100;

/**
 * A wheel of a picker. It reports the selected row at first, and then each row on which it stops. If the caller refuses
 * a row, the wheel turns back.
 */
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
  /** The row to which a screen reader is turning the wheel. Rows where it stops before that aren't reported. */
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

  /** Reports the row and returns whether the caller accepts it. */
  const settleOn = (row: number): boolean => {
    if (row === settledRow.current) return true;
    if (row >= data.length || onSelectIndex(row) === false) return false;
    settledRow.current = row;
    return true;
  };

  const settleAt = (offset: number) => {
    const reached = adjustedRow.current ?? nearest(offset / rowHeight);
    const row = settleOn(reached) ? reached : restingRow();
    // Telling the wheel to turn to where it stands would make it stop again, endlessly.
    if (Math.abs(row * rowHeight - offset) > 1) turnTo(row, true);
    else adjustedRow.current = undefined;
    turns(id, false);
  };

  /** Turns the wheel by one row, or further if the caller refuses that row. */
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
    // The wheel itself has reported this row and may still be turning there.
    if (selectedRow === settledRow.current) return;
    adjustedRow.current = undefined;
    // The list can't scroll until it has been laid out.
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
        // On Android, a list that starts further down stays blank until it is touched.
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
