/*
 * Draws the tooltip card in one of four forms, and draws nothing while it is hidden. The two plain
 * forms put `text` in a single row, with a spinner before it for the loader. The two rich forms
 * hand the texts and buttons to `TooltipContent` and decide here how tall its scrolling part may
 * get. Positioning is left to the parent, which can learn the card's size through `onLayout` and
 * style it through `containerStyle`.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import LottieView from 'lottie-react-native';
import { useMemo } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { spinner } from '../feedback/spinner';
import { borderRadius, spacing } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import type { UITheme } from '../theme/UITheme';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { TooltipContent, type TooltipContentProps } from './TooltipContent';

/**
 * `base` and `loader` show only `text`; a title or buttons passed with them are ignored.
 */
export enum TooltipType {
  TooltipTypeBase = 'base',
  TooltipTypeLoader = 'loader',
  TooltipTypeRich = 'rich',
  TooltipTypeRichImage = 'richImage',
}

export enum TooltipRichImageLayout {
  TooltipRichImageLayoutHorizontal = 'horizontal',
  TooltipRichImageLayoutVertical = 'vertical',
}

export interface TooltipImage {
  image: ImageSourcePropType;
  width: number;
  /**
   * With the image beside the texts, this is also the height of the text column, so long texts
   * scroll within the picture's height.
   */
  height: number;
  /**
   * Without a value, the image stands above the texts.
   */
  layout?: TooltipRichImageLayout;
  imageStyle?: StyleProp<ImageStyle>;
}

/**
 * `scrollStyle` is left out because the card sets it itself, from `type` and the image's layout.
 */
export interface TooltipProps extends Omit<TooltipContentProps, 'scrollStyle'> {
  visible?: boolean;
  type?: TooltipType;
  /**
   * Limits the content without the card's padding. A card with an image ignores it: there the
   * picture sets the width.
   */
  contentMaxWidth?: number;
  /** The greatest height of the texts, except for texts beside an image. */
  contentMaxHeight?: number;
  image?: TooltipImage;
  containerStyle?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
}

/** A card with an explanation of a control. */
export function Tooltip({
  visible = false,
  type = TooltipType.TooltipTypeBase,
  contentMaxWidth = 247,
  contentMaxHeight = 247,
  image,
  containerStyle,
  onLayout,
  ...content
}: TooltipProps) {
  const theme = useUIThemeStore(state => state.theme);
  const styles = useRTLCommonStyles(layout(theme, 'row'), layout(theme, 'row-reverse'), [theme]);
  // Kept until the theme changes, so that other renders hand `LottieView` the same animation.
  const loader = useMemo(() => spinner(theme.colors.Labels.Primary), [theme]);

  // This return has to stay below the hooks, because React needs the same hooks in each render,
  // whether the tooltip is visible or not.
  if (!visible) return null;

  if (type === TooltipType.TooltipTypeRichImage) {
    if (!image) return null;
    const beside = image.layout === TooltipRichImageLayout.TooltipRichImageLayoutHorizontal;
    const { width, height } = image;
    return (
      <View
        onLayout={onLayout}
        style={[
          styles.card,
          containerStyle,
          beside ? styles.beside : [styles.below, { width: width + 2 * padding }],
        ]}
      >
        <Image source={image.image} style={[{ width, height }, image.imageStyle]} />
        <View style={beside ? { height, flexShrink: 1 } : { width }}>
          <TooltipContent {...content} scrollStyle={beside ? undefined : { maxHeight: contentMaxHeight }} />
        </View>
      </View>
    );
  }

  if (type === TooltipType.TooltipTypeRich) {
    return (
      <View
        onLayout={onLayout}
        style={[styles.card, { maxWidth: contentMaxWidth + 2 * padding }, containerStyle]}
      >
        <TooltipContent {...content} scrollStyle={{ maxHeight: contentMaxHeight }} />
      </View>
    );
  }

  // The loader limits the text instead of the card. With the default of 247, the text gets at most
  // 247 - 28 = 219, which leaves room for the 20 wide spinner and the gap after it.
  const loading = type === TooltipType.TooltipTypeLoader;
  return (
    <View
      onLayout={onLayout}
      style={[styles.card, styles.line, !loading && { maxWidth: contentMaxWidth + 32 }, containerStyle]}
    >
      {loading && <LottieView source={loader} style={styles.loader} autoPlay loop />}
      <Text style={[styles.text, loading && { maxWidth: contentMaxWidth - 28 }, content.textStyle]}>
        {content.text}
      </Text>
    </View>
  );
}

/**
 * Padding counts towards a view's width in React Native, so the widths above add it twice to leave
 * the content its full width.
 */
const padding = spacing.spacing_20;

/**
 * The horizontal and vertical paddings of `line` win over the general `padding` of `card`,
 * whatever their order.
 */
const layout = ({ colors }: UITheme, flexDirection: 'row' | 'row-reverse') =>
  ({
    card: {
      padding,
      borderRadius: borderRadius.radius_24,
      backgroundColor: colors.BackgroundsElevated.Primary,
      shadowColor: colors.Grays.Black,
      shadowOffset: { width: 0, height: 0 },
      shadowOpacity: 0.2,
      shadowRadius: 15,
      elevation: 19,
    },
    line: {
      flexDirection,
      alignSelf: 'flex-start',
      gap: spacing.spacing_8,
      paddingHorizontal: spacing.spacing_16,
      paddingVertical: spacing.spacing_8,
    },
    loader: { width: 20, height: 20, marginTop: spacing.spacing_2 },
    text: { ...textStyle.body1Regular, color: colors.Labels.Primary, flexShrink: 1 },
    beside: { flexDirection, alignItems: 'center', gap: spacing.spacing_24 },
    below: { alignItems: 'center', gap: spacing.spacing_24 },
  }) as const;
