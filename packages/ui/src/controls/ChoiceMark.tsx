import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { memo } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { iconSize } from '../theme/scales';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import type { PressCallback } from '../touchables/PressCallback';
import { QXPressable } from '../touchables/QXPressable';
import { choiceKinds } from './choiceKinds';

export enum MarkColor {
  Blue = 'blue',
  Green = 'green',
  Black = 'black',
}

export enum MarkSize {
  Large = 'large',
  Small = 'small',
}

interface MarkImages {
  selectedIconSource?: ImageSourcePropType;
  unSelectedIconSource?: ImageSourcePropType;
  disabledSelectedIconSource?: ImageSourcePropType;
  disabledUnSelectedIconSource?: ImageSourcePropType;
}

export interface MarkProps extends MarkImages {
  selected?: boolean;
  disabled?: boolean;
  size?: MarkSize;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Called when the user wants to change the state. The mark only changes when the caller passes the new `selected`.
   */
  onPress?: PressCallback;
}

export interface ChoiceMarkProps extends MarkProps {
  kind: 'radio' | 'checkbox';
  /** Uses the theme's pictures in this colour. Without it, the caller has to pass pictures. */
  color?: MarkColor;
  /** Read by screen readers before the state. */
  label?: string;
  accessibilityProps?: PressableProps;
}

/** The picture that shows whether something is chosen: a radio button or a checkbox. */
export const ChoiceMark = memo(function ChoiceMark({
  kind,
  color,
  selected = false,
  disabled = false,
  label = '',
  onPress,
  ...props
}: ChoiceMarkProps) {
  const texts = useTexts(commonLocalizationStrings);
  const { stateWord, clickEvent } = choiceKinds[kind];
  const images = { ...useMarkImages(kind, color), ...props };
  const [chosen, open] = disabled
    ? [images.disabledSelectedIconSource, images.disabledUnSelectedIconSource]
    : [images.selectedIconSource, images.unSelectedIconSource];
  const size = props.size === MarkSize.Small ? iconSize.iconSize_12 : iconSize.iconSize_20;
  return (
    <QXPressable
      style={props.containerStyle}
      accessibilityRole="button"
      disabled={disabled}
      accessibilityLabel={label + stateWord(texts, selected)}
      {...props.accessibilityProps}
      onPress={onPress?.onPress}
      clickEvent={clickEvent(onPress?.clickEvent, selected)}
    >
      <Image source={selected ? chosen : open} style={{ width: size, height: size }} />
    </QXPressable>
  );
});

const shapes = { radio: 'Single', checkbox: 'Multi' } as const;
const colorNames = {
  [MarkColor.Blue]: 'Blue',
  [MarkColor.Green]: 'Green',
  [MarkColor.Black]: 'Black',
} as const;

function useMarkImages(kind: ChoiceMarkProps['kind'], color?: MarkColor): MarkImages | undefined {
  const images = useUIThemeStore(state => state.theme.images);
  if (!color) return undefined;
  const selected = `${colorNames[color]}${shapes[kind]}Selected` as const;
  return {
    selectedIconSource: images[selected],
    disabledSelectedIconSource: images[`${selected}Disabled`],
    unSelectedIconSource: images.Unselect,
    disabledUnSelectedIconSource: images.UnselectDisabled,
  };
}
