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
  /** The selected option's value. A tap doesn't change it: the owner does, in `onChange`. */
  value?: string | number;
  /** By default the window's width. */
  width?: number;
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  itemNormalColor?: string;
  itemSelectedColor?: string;
  indicatorBackgroundColor?: string;
  /** A text of one line below the control. */
  segmentFootnote?: string;
  footnoteColor?: string;
  /** The beginning of the options' test ids. */
  funcId?: string;
  /** Decides whether the tapped option may be selected. */
  willChange?: (value: SegmentOption['value']) => Promise<boolean>;
  onChange?: (option: SegmentOption) => void;
}

const padding = 2;

/** A row of options with an indicator under the selected one. */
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

/** The footnote is aligned with the first or the last option if that is selected, and otherwise centred. */
function footnotePlace(selected: number, count: number) {
  if (selected === 0) return { left: padding, textAlign: 'left' } as const;
  if (selected === count - 1) return { right: padding, textAlign: 'right' } as const;
  return { left: padding, textAlign: 'center' } as const;
}

const { band, pill } = StyleSheet.create({
  band: { left: 0, backgroundColor: 'rgba(0,0,0,0.06)' },
  pill: { height: 36, borderRadius: 18 },
});
