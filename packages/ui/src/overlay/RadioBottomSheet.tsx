import { MarkedListSheet, type MarkedListSheetProps } from './MarkedListSheet';

interface RadioBottomSheetProps extends MarkedListSheetProps {
  isRadioFront?: boolean;
}

/** A sheet in which one row can be chosen. */
export function RadioBottomSheet({ isRadioFront, ...props }: RadioBottomSheetProps) {
  return <MarkedListSheet {...props} kind="radio" isInFront={isRadioFront} />;
}
