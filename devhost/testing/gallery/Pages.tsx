import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { Text } from '@norvane/sdk/src/common/Text';
import { QXNativeStackNavigator } from '@norvane/ui/src/navigation/QXNativeStackNavigator';
import { NavigationBarType } from '@norvane/ui/src/page/barProps';
import {
  CollapsibleHeaderContainer,
  type CollapsibleHeaderContainerProps,
} from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useTexts } from './texts';

const nothing = () => {};
/** These pages are in frames, where none of the phone's bars covers them. */
const insets = { top: 0, bottom: 0, left: 0, right: 0 };

const pages: Record<string, (texts: ReturnType<typeof useTexts>) => CollapsibleHeaderContainerProps> = {
  Standard: ({ security, securityExplained }) => ({
    title: security,
    subTitle: securityExplained,
    firstExtraButton: { onPressExtraButton: nothing },
    secondExtraButton: { onPressExtraButton: nothing },
    onPressSwitchTitle: nothing,
  }),
  TextAction: ({ agree, remove }) => ({
    navigationBarType: NavigationBarType.TextAction,
    title: agree,
    actionTitle: remove,
    onPressAction: nothing,
  }),
  Close: ({ language }) => ({
    navigationBarType: NavigationBarType.Close,
    title: language,
    onPressClose: nothing,
  }),
};

const routers = Object.entries(pages).map(([name, props]) => ({
  name,
  component: function Page() {
    const texts = useTexts();
    const colors = useUIThemeStore(state => state.theme.colors);
    return (
      <CollapsibleHeaderContainer {...props(texts)}>
        <Text style={[textStyle.body1Regular_paragraph, { color: colors.Labels.Primary, margin: 24 }]}>
          {`${texts.agree}. `.repeat(12)}
        </Text>
      </CollapsibleHeaderContainer>
    );
  },
}));

export function Pages() {
  const isDark = useDarkModeStore(store => store.isDarkMode);
  return routers.map(({ name }) => (
    <View key={name} style={{ height: 240, borderRadius: 20, overflow: 'hidden' }}>
      <SafeAreaInsetsContext value={insets}>
        <NavigationContainer theme={isDark ? DarkTheme : DefaultTheme}>
          <QXNativeStackNavigator
            routers={routers}
            initialRouteName={name}
            screenOptions={{ headerShown: false }}
          />
        </NavigationContainer>
      </SafeAreaInsetsContext>
    </View>
  ));
}
