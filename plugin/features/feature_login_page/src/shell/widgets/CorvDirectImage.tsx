import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { Image, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  source: ImageSourcePropType;
  label: string;
  size?: number;
  layoutStyle?: StyleProp<ViewStyle>;
  onPress(): void;
}

export function CorvDirectImage({ source, label, size = 20, layoutStyle, onPress }: Props) {
  return (
    <SafePressable
      accessibilityRole="button"
      accessibilityLabel={label}
      style={layoutStyle}
      onPress={onPress}
    >
      <Image source={source} style={{ width: size, height: size }} />
    </SafePressable>
  );
}
