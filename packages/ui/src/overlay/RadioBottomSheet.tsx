import { ListRadioFrontItem, ListRadioItem } from '../list/ListRadioItem';
import { MarkedListSheet, type MarkedListSheetProps } from './MarkedListSheet';

export interface RadioBottomSheetProps extends MarkedListSheetProps {
  isRadioFront?: boolean;
}

/** A choice of one row. */
export function RadioBottomSheet({ isRadioFront = true, ...props }: RadioBottomSheetProps) {
  return (
    <MarkedListSheet
      {...props}
      renderRow={({ explain, iconSource, isSelected }, row, press) => {
        const mark = { explain, radioSelected: isSelected, onPressRadio: press };
        return isRadioFront ? (
          <ListRadioFrontItem {...row} {...mark} />
        ) : (
          <ListRadioItem {...row} {...mark} iconSource={iconSource} />
        );
      }}
    />
  );
}
