import { Text } from '@norvane/sdk/src/common/Text';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spacing } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { QXTouchableOpacity } from '../touchables/QXTouchableOpacity';
import { BarButton } from './BarButton';
import { type NavigationBarProps, NavigationBarType } from './barProps';
import { NavigationActionContainer } from './NavigationActionContainer';
import { NavigationBarTitle } from './NavigationBarTitle';
import { barHeight, useBarStyles } from './useBarStyles';

const bars = {
  [NavigationBarType.Standard]: StandardNavigationBar,
  [NavigationBarType.TextAction]: TextActionNavigationBar,
  [NavigationBarType.Close]: CloseNavigationBar,
};

/** The bar at the top of a page, below the status bar. */
export function NavigationBar({ type, ...props }: NavigationBarProps & { type: NavigationBarType }) {
  const Bar = bars[type];
  return <Bar {...props} />;
}

function StandardNavigationBar(props: NavigationBarProps) {
  return (
    <BarRow {...props}>
      <BackButton {...props} />
      <ButtonBalance {...props} />
      <NavigationBarTitle {...props} />
      <NavigationActionContainer {...props} />
    </BarRow>
  );
}

/** What a long title needs beside a long action, together with the back button and the margins. */
const roomForTitle = 310;

function TextActionNavigationBar(props: NavigationBarProps) {
  const { actionTitle, onPressAction, navigationActionContainerStyle, navigationActionTitleStyle } = props;
  const colors = useUIThemeStore(state => state.theme.colors);
  const { atEnd, action } = useBarStyles();
  const [actionWidth, setActionWidth] = useState(0);
  const { left, right } = useSafeAreaInsets();
  const width = useWindowDimensions().width - left - right;
  return (
    <BarRow {...props}>
      <BackButton {...props} />
      {/* Together with the back button, this is as wide as the action, so that a title with enough room is centred. */}
      <View style={{ width: Math.max(0, Math.min(actionWidth - 24, width - actionWidth - roomForTitle)) }} />
      <NavigationBarTitle {...props} />
      {actionTitle ? (
        <QXTouchableOpacity
          {...onPressAction}
          accessibilityRole="button"
          hitSlop={spacing.spacing_10}
          {...props.actionAccessibilityProps}
          style={[atEnd, action, { maxWidth: '45%' }, navigationActionContainerStyle]}
        >
          <Text
            onLayout={({ nativeEvent: { layout } }) => setActionWidth(layout.width)}
            style={[textStyle.body1Regular, { color: colors.Accents.Blue }, navigationActionTitleStyle]}
          >
            {actionTitle}
          </Text>
        </QXTouchableOpacity>
      ) : null}
    </BarRow>
  );
}

function CloseNavigationBar(props: NavigationBarProps) {
  const { showBackButton = true, onPressClose } = props;
  const { atStart, atEnd } = useBarStyles();
  // Without a close button the bar is empty, but keeps its height.
  if (!onPressClose) return <BarRow>{null}</BarRow>;
  if (showBackButton) {
    return (
      <BarRow {...props}>
        <BackButton {...props} />
        <NavigationBarTitle {...props} />
        <CloseButton {...props} style={[atEnd, props.navigationCloseStyle]} />
      </BarRow>
    );
  }
  return (
    <BarRow {...props}>
      <CloseButton {...props} style={[atStart, props.navigationBackStyle, props.navigationCloseStyle]} />
      <ButtonBalance {...props} />
      <NavigationBarTitle {...props} />
      <NavigationActionContainer {...props} />
    </BarRow>
  );
}

/** The row of a navigation bar. It gets higher when the title has several lines. */
function BarRow({
  navigationBarStyle,
  children,
}: Pick<NavigationBarProps, 'navigationBarStyle'> & { children: ReactNode }) {
  const { top, left, right } = useSafeAreaInsets();
  const { row } = useBarStyles();
  return (
    <View
      style={[
        row,
        { minHeight: top + barHeight, paddingTop: top, paddingLeft: left, paddingRight: right },
        navigationBarStyle,
      ]}
    >
      {children}
    </View>
  );
}

function BackButton({
  onPressBack,
  backIcon,
  navigationBackStyle,
  backAccessibilityProps,
}: NavigationBarProps) {
  const { a11y_back } = useTexts(commonLocalizationStrings);
  const images = useUIThemeStore(state => state.theme.images);
  const styles = useBarStyles();
  return (
    <BarButton
      {...onPressBack}
      icon={backIcon ?? images.NavigationBack}
      iconStyle={styles.backIcon}
      accessibilityLabel={a11y_back}
      accessibilityProps={backAccessibilityProps}
      style={[styles.atStart, navigationBackStyle]}
    />
  );
}

function CloseButton({
  onPressClose,
  closeIcon,
  closeAccessibilityProps,
  style,
}: NavigationBarProps & Pick<ComponentProps<typeof BarButton>, 'style'>) {
  const { u_close } = useTexts(commonLocalizationStrings);
  const images = useUIThemeStore(state => state.theme.images);
  return (
    <BarButton
      {...onPressClose}
      icon={closeIcon ?? images.NavigationClose}
      accessibilityLabel={u_close}
      accessibilityProps={closeAccessibilityProps}
      style={style}
    />
  );
}

/** An empty space that balances the second button at the end of the bar, so that the title stays centred. */
function ButtonBalance({ firstExtraButton, secondExtraButton }: NavigationBarProps) {
  const { balance } = useBarStyles();
  return firstExtraButton && secondExtraButton ? <View style={balance} /> : null;
}
