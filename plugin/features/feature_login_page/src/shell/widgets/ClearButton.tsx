import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { Image } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';

interface Props {
  label: string;
  onPress(): void;
}

/** The button that clears a field. */
export function ClearButton({ label, onPress }: Props) {
  const cross = useThemeStore(store => store.theme.images.IcInputClear);
  return (
    <SafePressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={8}
      style={{ padding: 2 }}
      onPress={onPress}
    >
      <Image source={cross} style={{ width: 20, height: 20 }} />
    </SafePressable>
  );
}
