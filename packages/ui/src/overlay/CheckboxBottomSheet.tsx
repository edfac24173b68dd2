import { ListCheckboxFrontItem, ListCheckboxItem } from '../list/ListCheckboxItem';
import { MarkedListSheet, type MarkedListSheetProps } from './MarkedListSheet';

export interface CheckboxBottomSheetProps extends MarkedListSheetProps {
  isCheckboxFront?: boolean;
}

/** A choice of any number of rows. */
export function CheckboxBottomSheet({ isCheckboxFront = true, ...props }: CheckboxBottomSheetProps) {
  return (
    <MarkedListSheet
      {...props}
      renderRow={({ explain, iconSource, isSelected }, row, press) => {
        const mark = { explain, checkboxSelected: isSelected, onPressCheckbox: press };
        return isCheckboxFront ? (
          <ListCheckboxFrontItem {...row} {...mark} />
        ) : (
          <ListCheckboxItem {...row} {...mark} iconSource={iconSource} />
        );
      }}
    />
  );
}
