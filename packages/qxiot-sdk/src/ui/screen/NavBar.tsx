import { NavigationBarType } from '@norvane/ui/src/page/barProps';
import { NavigationBar } from '@norvane/ui/src/page/NavigationBar';
import { UIThemeStoreProvider } from '@norvane/ui/src/theme/useUIThemeStore';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated } from 'react-native';
import { themeOn } from './themeOn';

export interface NavBarParams {
  title?: string;
  backgroundColor?: string;
  onPressLeft?: () => void;
  onPressTitle?: () => void;
}

export interface NavBarHandle {
  /** Changes the given properties. The others stay as they are. */
  setParams(params: NavBarParams): void;
}

const opaque = new Animated.Value(1);

/** The UI kit's navigation bar, which the page can change. Title and icon are dark or light, to suit the background. */
export function NavBar({ ref, ...given }: NavBarParams & { ref?: Ref<NavBarHandle> }) {
  const [changed, setChanged] = useState<NavBarParams>({});
  useImperativeHandle(ref, () => ({ setParams: params => setChanged(last => ({ ...last, ...params })) }), []);
  const { title, backgroundColor, onPressLeft, onPressTitle } = { ...given, ...changed };
  return (
    <UIThemeStoreProvider initialTheme={themeOn(backgroundColor)}>
      <NavigationBar
        type={NavigationBarType.Standard}
        title={title}
        titleOpacity={opaque}
        titleRepeated={false}
        navigationBarStyle={{ backgroundColor }}
        onPressBack={{ onPress: () => onPressLeft?.() }}
        onPressTitle={onPressTitle && { onPress: onPressTitle }}
      />
    </UIThemeStoreProvider>
  );
}
