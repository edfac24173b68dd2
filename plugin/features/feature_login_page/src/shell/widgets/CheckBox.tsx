import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { Image, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';

interface Props {
  isChecked: boolean;
  label: string;
  style?: StyleProp<ViewStyle>;
  onClick(): void;
}

export function CheckBox({ isChecked, label, style, onClick }: Props) {
  const { IcCheckboxEnable, IcCheckboxDisable } = useThemeStore(store => store.theme.images);
  return (
    <SafePressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChecked }}
      accessibilityLabel={label}
      hitSlop={8}
      style={style}
      onPress={onClick}
    >
      <Image source={isChecked ? IcCheckboxEnable : IcCheckboxDisable} style={{ width: 16, height: 16 }} />
    </SafePressable>
  );
}
