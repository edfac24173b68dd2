import { MarkedListSheet, type MarkedListSheetProps } from './MarkedListSheet';

export interface CheckboxBottomSheetProps extends MarkedListSheetProps {
  isCheckboxFront?: boolean;
}

/** A sheet in which any number of rows can be chosen. */
export function CheckboxBottomSheet({ isCheckboxFront, ...props }: CheckboxBottomSheetProps) {
  return <MarkedListSheet {...props} kind="checkbox" isInFront={isCheckboxFront} />;
}
