/*
 * Turns up to two optional button descriptions into bar buttons, filling in a default icon, a
 * label and an event for the records. Missing ones are filtered out first, so the last button that
 * remains gets the style for the end of the bar, whichever it is.
 */
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { StyleSheet, View } from 'react-native';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { ClickEventID } from '../touchables/ClickEventID';
import { clickEventOf } from '../touchables/clickEventOf';
import { BarButton } from './BarButton';
import type { NavigationBarProps } from './barProps';
import { useBarStyles } from './useBarStyles';

/**
 * The page's own buttons at the end of the bar. Without any, it is an empty space of the same width, so that the title
 * stays centred.
 */
export function NavigationActionContainer({ firstExtraButton, secondExtraButton }: NavigationBarProps) {
  const texts = useTexts(commonLocalizationStrings);
  const images = useUIThemeStore(state => state.theme.images);
  const { atEnd } = useBarStyles();
  // The page's own object is spread last, so a field of the same name replaces the default. The
  // key serves both React and, unless the page brings its own event, the record of the press.
  const buttons = [
    firstExtraButton && {
      key: ClickEventID.collapsible_header_container_extra_button_first,
      icon: images.NavigationFirstExtraBtn,
      label: texts.a11y_add,
      ...firstExtraButton,
    },
    secondExtraButton && {
      key: ClickEventID.collapsible_header_container_extra_button_second,
      icon: images.NavigationSecondExtraBtn,
      label: texts.a11y_more,
      ...secondExtraButton,
    },
  ].filter(button => button !== undefined);

  // The empty space takes the end style too, so it sits where a lone button would.
  if (buttons.length === 0) return <View style={[styles.room, atEnd]} />;
  return buttons.map((button, index) => (
    <BarButton
      key={button.key}
      icon={button.extraButtonIcon ?? button.icon}
      onPress={button.onPressExtraButton}
      clickEvent={clickEventOf(button.key, button.onPressExtraButtonClickEvent)}
      hasNews={button.hasNews}
      accessibilityLabel={button.label}
      accessibilityProps={button.extraButtonAccessibilityProps}
      style={[index === buttons.length - 1 && atEnd, button.extraButtonStyle]}
    />
  ));
}

/**
 * Has to match the width of a BarButton, or the title would shift.
 */
const styles = StyleSheet.create({ room: { width: 44 } });
