import { MarkedListSheet, type MarkedListSheetProps } from './MarkedListSheet';

export interface CheckboxBottomSheetProps extends MarkedListSheetProps {
  isCheckboxFront?: boolean;
}

/** A choice of any number of rows. */
export function CheckboxBottomSheet({ isCheckboxFront, ...props }: CheckboxBottomSheetProps) {
  return <MarkedListSheet {...props} kind="checkbox" isInFront={isCheckboxFront} />;
}
