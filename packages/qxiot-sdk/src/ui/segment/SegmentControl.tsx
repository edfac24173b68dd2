import { Text } from '@norvane/sdk/src/common/Text';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { ConfigLoader } from '../ConfigLoader';
import { StyleLib } from '../style/StyleLib';
import { StyleManager } from '../style/StyleManager';
import { segmentControlStyles as styles } from '../style/segmentControlStyles';
import { useVeto } from '../useVeto';
import { SegmentItem, type SegmentItemProps } from './SegmentItem';
import { hasLineAfter, indexOfValue, type SegmentOption } from './segmentOptions';
import { useSlide } from './useSlide';

export interface SegmentControlProps extends Pick<SegmentItemProps, 'type' | 'iconSize'> {
  options: SegmentOption[];
  /** That of the selected option. The control shows another one when its owner passes that. */
  value?: string | number;
  /** The whole window's unless given. */
  width?: number;
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  itemNormalColor?: string;
  itemSelectedColor?: string;
  indicatorBackgroundColor?: string;
  /** A line under the selected option. */
  segmentFootnote?: string;
  footnoteColor?: string;
  /** What the options' test ids begin with. */
  funcId?: string;
  /** Nothing changes unless this answers true. */
  willChange?: (value: SegmentOption['value']) => Promise<boolean>;
  onChange?: (option: SegmentOption) => void;
}

const padding = 2;

/** A row of options, of which an indicator marks one. */
export function SegmentControl({
  options,
  value,
  type,
  iconSize,
  enabled = true,
  funcId = 'segment_control',
  willChange,
  onChange,
  ...props
}: SegmentControlProps) {
  const theme = StyleManager.segmentControlStyle;
  const window = useWindowDimensions();
  const { width = window.width } = props;
  const itemWidth = (width - 2 * padding) / Math.max(options.length, 1);
  const selected = indexOfValue(options, value);
  const { position, isMoving, slideTo } = useSlide(Math.max(selected, 0) * itemWidth);
  const mayChange = useVeto(willChange);
  const press = async (option: SegmentOption, index: number) => {
    if (await mayChange(option.value)) slideTo(index * itemWidth, () => onChange?.(option));
  };
  return (
    <View
      role="radiogroup"
      style={[
        styles.container,
        { width, backgroundColor: StyleLib.color.system.background.blockCard },
        { opacity: enabled ? 1 : 0.6, pointerEvents: enabled ? 'auto' : 'none' },
        props.style,
      ]}
    >
      {selected >= 0 && (
        <Animated.View
          style={[
            styles.selectedIndicator,
            band,
            { width: itemWidth + 2 * padding, transform: [{ translateX: position }] },
          ]}
        >
          <View
            style={[
              pill,
              {
                width: itemWidth,
                backgroundColor: props.indicatorBackgroundColor ?? theme.indicatorBackgroundColor,
              },
              props.indicatorStyle,
            ]}
          />
        </Animated.View>
      )}
      <View style={styles.itemsWrap}>
        {options.map((option, index) => {
          const testID = `${funcId}_${option.value ?? index}`;
          return (
            <Pressable
              key={testID}
              testID={testID}
              {...ConfigLoader.getAccessibilityLabel(testID, option.desc)}
              role="radio"
              aria-checked={index === selected}
              disabled={!enabled}
              onPress={() => press(option, index)}
              style={{ width: itemWidth }}
            >
              <SegmentItem
                type={type}
                iconSize={iconSize}
                selected={index === selected}
                normalColor={props.itemNormalColor ?? theme.itemNormalColor}
                selectedColor={props.itemSelectedColor ?? theme.itemSelectedColor}
                shouldShowLine={hasLineAfter(index, selected, options.length)}
                {...option}
              />
            </Pressable>
          );
        })}
      </View>
      {props.segmentFootnote && !isMoving ? (
        <Text
          numberOfLines={1}
          style={[
            styles.segmentFootText,
            { width: 3 * itemWidth, color: props.footnoteColor ?? theme.waringColor },
            footnotePlace(selected, options.length),
          ]}
        >
          {props.segmentFootnote}
        </Text>
      ) : null}
    </View>
  );
}

/** Under the selected option where that is the first or the last. */
function footnotePlace(selected: number, count: number) {
  if (selected === 0) return { left: padding, textAlign: 'left' } as const;
  if (selected === count - 1) return { right: padding, textAlign: 'right' } as const;
  return { left: padding, textAlign: 'center' } as const;
}

const { band, pill } = StyleSheet.create({
  band: { left: 0, backgroundColor: 'rgba(0,0,0,0.06)' },
  pill: { height: 36, borderRadius: 18 },
});
