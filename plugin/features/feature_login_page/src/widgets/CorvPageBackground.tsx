import type { ReactNode } from 'react';
import { ImageBackground, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';
import { useCorvPageStyles } from './useCorvPageStyles';

interface Props {
  customBg?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function CorvPageBackground({ customBg, style, children }: Props) {
  const usual = useThemeStore(store => store.theme.images.BgApp);
  const { pageContainer } = useCorvPageStyles();
  return (
    <ImageBackground
      source={customBg ?? usual}
      resizeMode="cover"
      // Over the whole page, however large the picture is.
      imageStyle={{ width: '100%', height: '100%' }}
      style={style ?? pageContainer}
    >
      {children}
    </ImageBackground>
  );
}
