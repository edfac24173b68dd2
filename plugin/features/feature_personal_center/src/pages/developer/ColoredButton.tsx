/*
 * Puts the shared primary button into the look of the developer pages, with a theme blue
 * background unless the caller names a color.
 */
import { MediumPrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useColors } from '../../shell/theme/ThemeStore';

interface Props {
  title: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function ColoredButton({ title, color, style, onPress }: Props) {
  const { mainBlue, mainWhiteColor } = useColors();
  // `style` comes last in the container's list, so it wins over the padding and the background.
  return (
    <MediumPrimaryButton
      title={title}
      titleStyle={{ color: mainWhiteColor }}
      containerStyle={[styles.button, { backgroundColor: color ?? mainBlue }, style]}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ button: { paddingHorizontal: 12 } });
