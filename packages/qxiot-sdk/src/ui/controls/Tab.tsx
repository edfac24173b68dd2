import { tabRoles } from '@norvane/sdk/src/common/tabRoles';
import { isAndroid, isIOS } from '@norvane/sdk/src/platform/platform';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native';
import { PureTextButton } from '../buttons/buttons';
import { ConfigLoader } from '../ConfigLoader';
import { UIHelper } from '../screen/UIHelper';
import { StyleLib } from '../style/StyleLib';
import { useVeto } from '../useVeto';

interface TabProps {
  tabs: string[];
  /** The index of the selected tab, or -1 for none. A tap doesn't change it: the owner does, in `onTabChange`. */
  current: number;
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
  /** The style of each tab. It has to include the distance to the next one. */
  tabItemStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  /** Decides whether the tapped tab may be selected. */
  tabWillChange?: (index: number) => Promise<boolean>;
  onTabChange?: (index: number) => void;
}

const lineWidth = 16;

/** Titles in a row, with a short line under the selected one. */
export function Tab({ tabs, current, enabled, tabWillChange, onTabChange, ...props }: TabProps) {
  const { text, system } = StyleLib.color;
  const [places, setPlaces] = useState<Record<number, number>>({});
  const isLaidOut = tabs.every((_, index) => index in places);
  const position = useLinePosition(isLaidOut ? places[current] : undefined);
  const mayChange = useVeto(tabWillChange);
  const flexDirection = UIHelper.RTL.rowFlexDirection(ConfigLoader.isRTL);
  return (
    // Mounted anew when the direction changes, so that each tab reports its new place.
    <View
      key={flexDirection}
      accessibilityRole={tabRoles.list}
      style={[styles.row, { flexDirection }, props.style]}
    >
      {tabs.map((title, index) => (
        <PureTextButton
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place.
          key={index}
          title={title}
          accessibilityRole={tabRoles.tab}
          funcId={`home_tab_${index}`}
          enabled={enabled}
          selected={index === current}
          numberOfLines={2}
          hitSlop={aroundTab}
          onLayout={({ nativeEvent: { layout } }) => {
            const place = layout.x + (layout.width - lineWidth) / 2;
            setPlaces(last => (last[index] === place ? last : { ...last, [index]: place }));
          }}
          onPress={async () => {
            if (await mayChange(index)) onTabChange?.(index);
          }}
          style={[styles.tab, props.tabItemStyle]}
          textStyle={[
            styles.text,
            index === current
              ? [{ color: text.level1, fontWeight: bold }, props.selectedTextStyle]
              : [{ color: text.level3, fontWeight: '400' }, props.textStyle],
          ]}
        />
      ))}
      {current >= 0 && (
        <Animated.View
          style={[
            styles.line,
            { backgroundColor: system.basic.highlight, transform: [{ translateX: position }] },
            props.indicatorStyle,
          ]}
        />
      )}
    </View>
  );
}

/** The line appears under the first selected tab. From there, it slides to the next one. */
function useLinePosition(place: number | undefined) {
  const position = useAnimatedValue(-1000);
  const isPlaced = useRef(false);
  useEffect(() => {
    if (place === undefined) return;
    const duration = isPlaced.current ? 300 : 0;
    isPlaced.current = true;
    Animated.timing(position, {
      toValue: place,
      duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    }).start();
  }, [place, position]);
  return position;
}

function boldOfPlatform() {
  if (isIOS()) return '600';
  return isAndroid() ? 'bold' : undefined;
}

const bold = boldOfPlatform();
const aroundTab = { top: 10, bottom: 10, left: 20, right: 20 };

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  /** If there isn't enough room, titles take a second line. */
  tab: { flexShrink: 1, backgroundColor: 'transparent' },
  text: { fontSize: 14 },
  line: { position: 'absolute', left: 0, bottom: -4, width: lineWidth, height: 3, borderRadius: 1.5 },
});
