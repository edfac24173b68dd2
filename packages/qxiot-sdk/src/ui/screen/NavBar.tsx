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
  /** Changes what is named. It holds until it is named again. */
  setParams(params: NavBarParams): void;
}

const opaque = new Animated.Value(1);

/** The UI kit's bar, which a page can change while it is shown. Its title stands out from any background. */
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
