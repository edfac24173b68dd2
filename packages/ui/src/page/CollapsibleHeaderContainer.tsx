import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, useAnimatedValue, View, type ViewStyle } from 'react-native';
import { useCollapsibleHeaderContainerStore } from '../navigation/useCollapsibleHeaderContainerStore';
import { useTypedNavigation } from '../navigation/useTypedNavigation';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { ClickEventID } from '../touchables/ClickEventID';
import { clickEventOf } from '../touchables/clickEventOf';
import type { PressCallback } from '../touchables/PressCallback';
import { type NavigationBarLook, NavigationBarType } from './barProps';
import { HomeTitle, type HomeTitleLook } from './HomeTitle';
import { NavigationBar } from './NavigationBar';
import { SafeSides } from './SafeSides';
import type { useFieldAtTop } from './useFieldAtTop';

export interface CollapsibleHeaderContainerProps extends NavigationBarLook, HomeTitleLook {
  navigationBarType?: NavigationBarType;
  children?: ReactNode;
  /** Replaces the default action of the back button, which is that of the plug-in's root or else a step back. */
  onPressBack?: () => void;
  /** Without one, that of all back buttons is recorded; null records none. */
  onPressBackClickEventState?: ClickEvent | null;
  onPressClose?: () => void;
  onPressCloseClickEventState?: ClickEvent;
  onPressAction?: () => void;
  onPressActionClickEventState?: ClickEvent | null;
  onPressSwitchTitle?: () => void;
  onPressSwitchTitleClickEventState?: ClickEvent;
  needScroll?: boolean;
  showNavigationBar?: boolean;
  showHomeTitle?: boolean;
  /** For low screens: shows title and subtitle in the bar from the start, and nothing above the content. */
  titleInBar?: boolean;
  pageStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The style of the scrolling content. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Stays visible below the content. */
  footer?: ReactNode;
  /** Keeps a focused field in view. */
  fieldAtTop?: ReturnType<typeof useFieldAtTop>;
}

/** The distance over which the large title fades out, for each of its lines. */
const fadeDistance = 30;

/**
 * The frame of a page: a navigation bar, and a large title that fades out while the one in the bar fades in as the
 * content scrolls.
 */
export function CollapsibleHeaderContainer({
  navigationBarType = NavigationBarType.Standard,
  children,
  needScroll = true,
  showNavigationBar = true,
  showHomeTitle = true,
  titleInBar = false,
  pageStyle,
  containerStyle,
  contentContainerStyle,
  footer,
  fieldAtTop,
  ...props
}: CollapsibleHeaderContainerProps) {
  const backgroundColor = useUIThemeStore(state => state.theme.colors.Backgrounds.Secondary);
  const [lines, setLines] = useState(1);
  const scrolled = useAnimatedValue(0);
  const goBack = useGoBack(props.onPressBack);

  const gone = fadeDistance * lines;
  const fade = (inputRange: number[], outputRange: number[]) =>
    scrolled.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

  const body = (
    <>
      {showHomeTitle && !titleInBar && (
        <HomeTitle {...props} opacity={fade([0, gone], [1, 0])} onLineCount={setLines} />
      )}
      {children}
    </>
  );

  return (
    <View style={[styles.page, { backgroundColor }, pageStyle]}>
      {showNavigationBar && (
        <NavigationBar
          {...props}
          subTitleInBar={titleInBar ? props.subTitle : undefined}
          type={navigationBarType}
          titleOpacity={fade([gone, 2 * gone], [titleInBar ? 1 : 0, 1])}
          titleRepeated={showHomeTitle && !titleInBar}
          titleNumberOfLines={titleInBar ? 3 : 1}
          onPressBack={recorded(
            goBack,
            props.onPressBackClickEventState,
            ClickEventID.collapsible_header_container_back,
          )}
          onPressClose={recorded(
            props.onPressClose,
            props.onPressCloseClickEventState,
            ClickEventID.collapsible_header_container_close,
          )}
          onPressAction={recorded(
            props.onPressAction,
            props.onPressActionClickEventState,
            ClickEventID.collapsible_header_container_action,
          )}
          onPressSwitchTitle={recorded(
            props.onPressSwitchTitle,
            props.onPressSwitchTitleClickEventState,
            ClickEventID.collapsible_header_container_title_switch,
          )}
        />
      )}
      <SafeSides>
        {needScroll ? (
          <Animated.ScrollView
            {...fieldAtTop}
            style={containerStyle}
            contentContainerStyle={contentContainerStyle}
            alwaysBounceVertical={false}
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={16}
            onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
              useNativeDriver: true,
            })}
          >
            {body}
          </Animated.ScrollView>
        ) : (
          <View style={[styles.fixed, containerStyle]}>{body}</View>
        )}
        {footer}
      </SafeSides>
    </View>
  );
}

/** Records presses on a button of the bar under the page's own event, or under `key` if it has none. */
function recorded(
  onPress: (() => void) | undefined,
  clickEvent: ClickEvent | null | undefined,
  key: ClickEventID,
): PressCallback | undefined {
  return onPress && { onPress, clickEvent: clickEventOf(key, clickEvent) };
}

function useGoBack(onPressBack?: () => void): () => void {
  const navigation = useTypedNavigation();
  const rootGoBack = useCollapsibleHeaderContainerStore(state => state.goBack);
  return () => {
    QXLog.info('CollapsibleHeaderContainer handleBack', navigation.canGoBack());
    if (onPressBack) {
      QXLog.info('CollapsibleHeaderContainer handleBack onPressBack');
      onPressBack();
    } else if (rootGoBack) {
      QXLog.info('CollapsibleHeaderContainer handleBack goBack');
      rootGoBack(navigation);
    } else if (navigation.canGoBack()) {
      navigation.goBack();
    } else {
      QXLog.info('CollapsibleHeaderContainer handleBack error');
    }
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  fixed: { flex: 1 },
});
