import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { memo, useLayoutEffect, useMemo, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { ScrollPickerColumn, type WheelLook } from './ScrollPickerColumn';

/** The styles that pickers pass on to their wheels. */
export interface PickerLook extends WheelLook {
  containerStyle?: StyleProp<ViewStyle>;
  columnStyle?: StyleProp<ViewStyle>;
  /** The style of the band behind the selected rows. */
  selectedItemStyle?: StyleProp<ViewStyle>;
}

interface ScrollPickerProps extends PickerLook {
  /** The rows of each wheel. Pass the same list again if it hasn't changed: its wheel then needn't render. */
  data: string[][];
  selectedIndexes?: number[];
  /**
   * Called when a wheel stops on a row, and also when the picker first shows or gets other `selectedIndexes`. So don't set
   * a device here: the user may have chosen nothing. Return `false` to refuse the row: the wheel then turns back.
   */
  onSelectItem?: (column: number, row: number) => unknown;
  /** The wheels' names for screen readers. Without names, they are numbered. */
  labels?: string[];
}

/** Several wheels side by side, with a band behind their selected rows. */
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

  // The callbacks stay the same, so that a choice on one wheel doesn't render the others.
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
  // If the screen is too low for all rows, this view cuts off as many above the band as below it. The wheels keep their
  // full height.
  window: { alignSelf: 'stretch', flexShrink: 1, justifyContent: 'center', overflow: 'hidden' },
  wheels: { flexDirection: 'row', alignSelf: 'stretch', flexShrink: 0 },
  band: { position: 'absolute', left: 0, right: 0 },
});
