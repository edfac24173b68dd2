export {
  ExtraSmallOutlinedButton,
  LargeOutlinedButton,
  MediumOutlinedButton,
  OutlinedButton,
  SmallOutlinedButton,
} from './buttons/OutlinedButton';
export {
  ExtraSmallPrimaryButton,
  LargePrimaryButton,
  MediumPrimaryButton,
  PrimaryButton,
  SmallPrimaryButton,
} from './buttons/PrimaryButton';
export {
  ExtraSmallSecondaryButton,
  LargeSecondaryButton,
  MediumSecondaryButton,
  SecondaryButton,
  SmallSecondaryButton,
} from './buttons/SecondaryButton';
export {
  ExtraSmallTextButton,
  LargeTextButton,
  MediumTextButton,
  SmallTextButton,
  TextButton,
} from './buttons/TextButton';
export { BlackCheckbox, BlueCheckbox, Checkbox, GreenCheckbox } from './controls/Checkbox';
export {
  MarkColor as CheckboxColor,
  MarkColor as RadioColor,
  MarkSize as CheckboxSize,
  MarkSize as RadioSize,
} from './controls/ChoiceMark';
export { BlueSwitch, GreenSwitch, QXSwitch, SwitchColor } from './controls/QXSwitch';
export { BlackRadio, BlueRadio, GreenRadio, Radio } from './controls/Radio';
export { CorvLoading, QXLoading } from './feedback/CorvLoading';
export { CorvToast } from './feedback/CorvToast';
export { useLoadingStore } from './feedback/useLoadingStore';
export { useToastStore } from './feedback/useToastStore';
export { countDownStore, useCountDown } from './input/countDownStore';
export { InputPhoneView } from './input/InputPhoneView';
export { InputVerificationCodeView } from './input/InputVerificationCodeView';
export { InputView } from './input/InputView';
export { PasswordInputView } from './input/PasswordInputView';
export { SheetInput } from './input/SheetInput';
export { ListButtonItem } from './list/ListButtonItem';
export { ListCheckboxFrontItem, ListCheckboxItem, ListPhotoCheckboxItem } from './list/ListCheckboxItem';
export { ListGroup } from './list/ListGroup';
export { ListIconItem } from './list/ListIconItem';
export { ListPhotoRadioItem, ListRadioFrontItem, ListRadioItem } from './list/ListRadioItem';
export {
  ListAvatarSelectItem,
  ListPhotoSelectItem,
  ListPhotoSelectValueItem,
  ListSelectItem,
  ListSelectValueItem,
} from './list/ListSelectItem';
export { ListPhotoSwitchItem, ListSwitchItem } from './list/ListSwitchItem';
export { ListAvatarItem, ListPhotoItem, ListPhotoValueItem, ListTextItem } from './list/ListTextItem';
export { QXNativeStackNavigator } from './navigation/QXNativeStackNavigator';
export { useCollapsibleHeaderContainerStore } from './navigation/useCollapsibleHeaderContainerStore';
export { useTypedNavigation } from './navigation/useTypedNavigation';
export { BottomSheet } from './overlay/BottomSheet';
export { CheckboxBottomSheet } from './overlay/CheckboxBottomSheet';
export {
  DangerConfirmCancelDialog,
  DefaultCancelDialog,
  DefaultConfirmCancelDialog,
  DefaultConfirmDialog,
  Dialog,
} from './overlay/Dialog';
export { GeneralBottomSheet } from './overlay/GeneralBottomSheet';
export { ModalBaseView } from './overlay/ModalBaseView';
export { ModalBaseViewAndroid } from './overlay/ModalBaseViewAndroid';
export { ModalBaseViewWithAnimation } from './overlay/ModalBaseViewWithAnimation';
export { ModalBottomAlignmentContentView } from './overlay/ModalBottomAlignmentContentView';
export { ModalContentView } from './overlay/ModalContentView';
export { ModalInputContentView } from './overlay/ModalInputContentView';
export { TooltipPostionType } from './overlay/placeTooltip';
export { RadioBottomSheet } from './overlay/RadioBottomSheet';
export { SingleSelectBottomSheet } from './overlay/SingleSelectBottomSheet';
export { Tooltip, TooltipRichImageLayout, TooltipType } from './overlay/Tooltip';
export { TooltipModal } from './overlay/TooltipModal';
export { NavigationBarType } from './page/barProps';
export { CollapsibleHeaderContainer } from './page/CollapsibleHeaderContainer';
export { DismissKeyboardContainer } from './page/DismissKeyboardContainer';
export { KeyboardAvoidingContainer } from './page/KeyboardAvoidingContainer';
export { useKeyboardHeight } from './page/useKeyboardHeight';
export { formatDate, isSameDay, parseCustomDate, ScrollPickerTimeMode } from './picker/dateText';
export { ScrollPicker } from './picker/ScrollPicker';
export { pareRegionProvince, ScrollPickerAddress } from './picker/ScrollPickerAddress';
export { ScrollPickerAddressModal } from './picker/ScrollPickerAddressModal';
export { ScrollPickerTime } from './picker/ScrollPickerTime';
export { ScrollPickerTimeModal } from './picker/ScrollPickerTimeModal';
export { colorsDark, colorsIcDark, colorsIcLight, colorsLight } from './theme/colors';
export {
  borderRadius,
  fontSize,
  fontWeight,
  iconSize,
  lineHeight,
  MaxDialogHeight,
  MaxScreenWidth,
  spacing,
} from './theme/scales';
export { textStyle } from './theme/textStyle';
export { useQXSafeAreaInsets } from './theme/useQXSafeAreaInsets';
export { useSubscriptionQXSafeAreaInsets } from './theme/useSubscriptionQXSafeAreaInsets';
export { UIThemeStoreProvider, useUIThemeStore } from './theme/useUIThemeStore';
export { QXPressable } from './touchables/QXPressable';
export { QXTouchableHighlight } from './touchables/QXTouchableHighlight';
export { QXTouchableOpacity } from './touchables/QXTouchableOpacity';
export { QXTouchableWithoutFeedback } from './touchables/QXTouchableWithoutFeedback';
export { useHandlePress } from './touchables/useHandlePress';
export { UISDKInit } from './UISDKInit';
