import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';

export function CorvLogo({ style }: { style?: StyleProp<ViewStyle> }) {
  const logo = useThemeStore(store => store.theme.images.IcLogoNorvane);
  return (
    <View style={style}>
      <Image source={logo} style={{ width: 172, height: 26 }} />
    </View>
  );
}
