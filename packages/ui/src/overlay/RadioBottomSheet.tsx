import { MarkedListSheet, type MarkedListSheetProps } from './MarkedListSheet';

export interface RadioBottomSheetProps extends MarkedListSheetProps {
  isRadioFront?: boolean;
}

/** A choice of one row. */
export function RadioBottomSheet({ isRadioFront, ...props }: RadioBottomSheetProps) {
  return <MarkedListSheet {...props} kind="radio" isInFront={isRadioFront} />;
}
