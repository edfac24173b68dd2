import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { memo, useLayoutEffect, useMemo, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { ScrollPickerColumn, type WheelLook } from './ScrollPickerColumn';

/** The look that pickers hand on to their wheels. */
export interface PickerLook extends WheelLook {
  containerStyle?: StyleProp<ViewStyle>;
  columnStyle?: StyleProp<ViewStyle>;
  /** Of the band behind the selected rows. */
  selectedItemStyle?: StyleProp<ViewStyle>;
}

interface ScrollPickerProps extends PickerLook {
  /** The rows of each wheel. Lists that stay the same object spare their wheel a render. */
  data: string[][];
  selectedIndexes?: number[];
  /** Told where a wheel has settled. `false` refuses the row: the wheel turns back. */
  onSelectItem?: (column: number, row: number) => unknown;
  /** What a screen reader calls each wheel. Without names it counts them. */
  labels?: string[];
}

/** Wheels side by side, their selected rows on one band. */
export const ScrollPicker = memo(function ScrollPicker({
  data,
  selectedIndexes = [],
  onSelectItem,
  labels = [],
  visibleRows = 5,
  rowHeight = 60,
  containerStyle,
  columnStyle,
  selectedItemStyle,
  ...look
}: ScrollPickerProps) {
  const { a11y_list_accessibility_label } = useTexts(commonLocalizationStrings);
  const bandColor = useUIThemeStore(state => state.theme.colors.Fills.Quaternary);
  const band = {
    top: (visibleRows / 2 - 0.5) * rowHeight,
    height: rowHeight,
    borderRadius: rowHeight / 2,
    backgroundColor: bandColor,
  };

  // Each wheel keeps its callback, so that a choice on one doesn't render the others.
  const select = useRef(onSelectItem);
  useLayoutEffect(() => {
    select.current = onSelectItem;
  });
  const count = data.length;
  const callbacks = useMemo(
    () => Array.from({ length: count }, (_, column) => (row: number) => select.current?.(column, row)),
    [count],
  );

  return (
    <View style={[styles.window, { height: visibleRows * rowHeight, minHeight: rowHeight }]}>
      <View style={[styles.wheels, containerStyle]}>
        <View style={[styles.band, band, selectedItemStyle]} />
        {callbacks.map((onSelectIndex, column) => (
          <ScrollPickerColumn
            {...look}
            // biome-ignore lint/suspicious/noArrayIndexKey: a wheel is nothing but its place
            key={column}
            data={data[column] ?? []}
            selectedIndex={selectedIndexes[column] ?? 0}
            onSelectIndex={onSelectIndex}
            visibleRows={visibleRows}
            rowHeight={rowHeight}
            containerStyle={columnStyle}
            accessibilityLabel={
              labels[column] ??
              (count > 1 ? formatString(a11y_list_accessibility_label, column + 1, count) : undefined)
            }
          />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  // Where there is no room for all rows, it cuts as many above the band as below it. The wheels turn as if it were whole.
  window: { alignSelf: 'stretch', flexShrink: 1, justifyContent: 'center', overflow: 'hidden' },
  wheels: { flexDirection: 'row', alignSelf: 'stretch', flexShrink: 0 },
  band: { position: 'absolute', left: 0, right: 0 },
});
