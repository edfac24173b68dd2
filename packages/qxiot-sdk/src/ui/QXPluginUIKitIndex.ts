/** All that device plug-ins draw with. Taking one name loads the whole library. */
export type { ButtonHandle } from './buttons/ButtonProps';
export {
  LeftImageButton,
  PureImageButton,
  PureTextButton,
  RightImageButton,
  TopImageButton,
} from './buttons/buttons';
export { ConfigLoader } from './ConfigLoader';
export { BlurView } from './controls/BlurView';
export { Slider } from './controls/Slider';
export { Tab } from './controls/Tab';
export { AlertViewDemoPage } from './demos/AlertViewDemoPage';
export { AnimatedSectionListDemo } from './demos/AnimatedSectionListDemo';
export { CarouselDemoPage } from './demos/CarouselDemoPage';
export { GradientTextDemoPage } from './demos/GradientTextDemoPage';
export { HighlightedTextDemo } from './demos/HighlightedTextDemo';
export { NavBarDemoPage } from './demos/NavBarDemoPage';
export { SegmentControlDemoPage } from './demos/SegmentControlDemoPage';
export { SelectViewDemoPage } from './demos/SelectViewDemoPage';
export { SettingListItemViewDemoPage } from './demos/SettingListItemViewDemoPage';
export { SettingListItemViewDemoPage2 } from './demos/SettingListItemViewDemoPage2';
export { TagColudDemoPage } from './demos/TagColudDemoPage';
export { ToastDemoPage } from './demos/ToastDemoPage';
export { ToggleSwitchDemoPage } from './demos/ToggleSwitchDemoPage';
export { TypingTextDemoPage } from './demos/TypingTextDemoPage';
export { WithBottomModalDemoPage } from './demos/WithBottomModalDemoPage';
export { WithSwipeToCloseDemoPage } from './demos/WithSwipeToCloseDemoPage';
export { AnimatedSectionList, type AnimatedSectionListHandle } from './list/AnimatedSectionList';
export { RowVerticalPadding, SectionVerticalPadding, SettingListItemView } from './list/SettingListItemView';
export { TagCloud } from './list/TagCloud';
export { AlertView, type AlertViewHandle } from './overlay/AlertView';
export { LoadingView, type LoadingViewHandle } from './overlay/LoadingView';
export { Toast, type ToastHandle } from './overlay/Toast';
export { type BottomModalHandle, type SheetContentProps, withBottomModal } from './overlay/withBottomModal';
export { withSwipeToClose } from './overlay/withSwipeToClose';
export { Carousel } from './screen/Carousel';
export { GradientView } from './screen/GradientView';
export type { NavBarHandle } from './screen/NavBar';
export { NavBarHeight } from './screen/NavBarHeight';
export { UIHelper } from './screen/UIHelper';
export { type NavBarPageProps, withNavBar } from './screen/withNavBar';
export { withReload } from './screen/withReload';
export { SegmentControl } from './segment/SegmentControl';
export { SegmentControlWithTitlebar } from './segment/SegmentControlWithTitlebar';
export { OptionSheetView } from './selection/OptionSheetView';
export { RadioBox } from './selection/RadioBox';
export { SelectView } from './selection/SelectView';
export { ToggleSwitch } from './selection/ToggleSwitch';
export { StyleLib } from './style/StyleLib';
export { StyleManager } from './style/StyleManager';
export { GradientText } from './text/GradientText';
export { HighlightedText, HighlightedText as GradientHighLightedText } from './text/HighlightedText';
export { SVGGradientText } from './text/SVGGradientText';
export { TypingText } from './text/TypingText';
