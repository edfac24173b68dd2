import { PickerSheet, type PickerSheetProps } from './PickerSheet';
import { type AddressPickerProps, ScrollPickerAddress } from './ScrollPickerAddress';

interface ScrollPickerAddressModalProps extends PickerSheetProps<string>, AddressPickerProps {}

/** A sheet for choosing a province and a city. */
export function ScrollPickerAddressModal(props: ScrollPickerAddressModalProps) {
  const { region = '' } = props;
  return (
    <PickerSheet
      {...props}
      given={region}
      start={region}
      renderPicker={report => <ScrollPickerAddress {...props} onRegionChange={report} />}
    />
  );
}
