import { SafeSides } from '@norvane/ui/src/page/SafeSides';
import type { ReactNode } from 'react';
import { ImageBackground } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';
import { useCorvPageStyles } from './useCorvPageStyles';

export function CorvPageBackground({ children }: { children: ReactNode }) {
  const picture = useThemeStore(store => store.theme.images.BgApp);
  return (
    <ImageBackground
      source={picture}
      resizeMode="cover"
      // Stretches the picture over the whole page.
      imageStyle={{ width: '100%', height: '100%' }}
      style={useCorvPageStyles().pageContainer}
    >
      <SafeSides>{children}</SafeSides>
    </ImageBackground>
  );
}
