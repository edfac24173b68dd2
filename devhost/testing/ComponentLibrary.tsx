import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { Text } from '@norvane/sdk/src/common/Text';
import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { SafeSides } from '@norvane/ui/src/page/SafeSides';
import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import { ConfigLoader } from '@qxplugin/qxiot-sdk/src/ui/ConfigLoader';
import type { DemoProps } from '@qxplugin/qxiot-sdk/src/ui/demos/DemoNavigation';
import * as library from '@qxplugin/qxiot-sdk/src/ui/QXPluginUIKitIndex';
import { NavBar } from '@qxplugin/qxiot-sdk/src/ui/screen/NavBar';
import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackHeaderProps,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import { AppRegistry, Pressable, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Routes = Record<string, { title?: string } | undefined>;
type ScreenProps = NativeStackScreenProps<Routes>;

/** Pages without a bar of their own. The navigator shows their title. */
const plainPages: Record<string, ComponentType<DemoProps>> = {
  SelectViewDemoPage: library.SelectViewDemoPage,
  TagColudDemoPage: library.TagColudDemoPage,
  AnimatedSectionListDemo: library.AnimatedSectionListDemo,
  SettingListItemViewDemoPage: library.SettingListItemViewDemoPage,
  SettingListItemViewDemoPage2: library.SettingListItemViewDemoPage2,
  ToggleSwitchDemoPage: library.ToggleSwitchDemoPage,
  ToastDemoPage: library.ToastDemoPage,
};

const pagesWithBar: Record<string, ComponentType<DemoProps>> = {
  HighlightedTextDemo: library.HighlightedTextDemo,
  AlertViewDemoPage: library.AlertViewDemoPage,
  CarouselDemoPage: library.CarouselDemoPage,
  WithSwipeToCloseDemoPage: library.WithSwipeToCloseDemoPage,
  WithBottomModalDemoPage: library.WithBottomModalDemoPage,
  NavBarDemoPage: library.NavBarDemoPage,
  GradientTextDemoPage: library.GradientTextDemoPage,
  TypingTextDemoPage: library.TypingTextDemoPage,
  SegmentControlDemoPage: library.SegmentControlDemoPage,
};

const names = Object.keys({ ...plainPages, ...pagesWithBar }).sort();
const Stack = createNativeStackNavigator<Routes>();

/**
 * The library's components read their colours when they render. So a page has to render again when the appearance
 * changes.
 */
const useDrawnInTheme = () => useDarkModeStore(store => store.isDarkMode);

/** The navigator's own bar isn't mirrored. */
function Bar({ back, navigation, options, route }: NativeStackHeaderProps) {
  useDrawnInTheme();
  return (
    <NavBar
      title={options.title ?? route.name}
      backgroundColor={library.StyleLib.color.system.background.component}
      onPressLeft={back ? navigation.goBack : closePlugin}
    />
  );
}

const screenOf = (Page: ComponentType<DemoProps>) =>
  function DemoScreen({ navigation, route }: ScreenProps) {
    useDrawnInTheme();
    const state = { routeName: route.name, params: route.params };
    return <Page navigation={{ ...navigation, state }} />;
  };

/** For pages without a bar of their own, which would keep clear of a turned phone's camera by itself. */
const besideCamera = ({ children }: { children: ReactElement }) => <SafeSides>{children}</SafeSides>;

const screens = (pages: typeof plainPages, headerShown: boolean) =>
  Object.entries(pages).map(([name, Page]) => (
    <Stack.Screen
      key={name}
      name={name}
      component={screenOf(Page)}
      layout={headerShown ? besideCamera : undefined}
      options={({ route }) => ({ headerShown, title: route.params?.title ?? '' })}
    />
  ));

const plainScreens = screens(plainPages, true);
const screensWithBar = screens(pagesWithBar, false);

function Contents({ navigation }: ScreenProps) {
  useDrawnInTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
      {names.map(name => (
        <Pressable
          key={name}
          role="button"
          onPress={() => navigation.push(name)}
          style={{ padding: 12, paddingHorizontal: 16 }}
        >
          <Text style={{ color: library.StyleLib.color.text.level1 }}>{name}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

interface Props {
  colorMode?: string;
  /** The first page. */
  name?: string;
}

/** The demo pages of the component library, in the phone's appearance and language. */
function ComponentLibrary({ name = 'Contents' }: Props) {
  UISDKInit();
  const isDark = useDarkModeStore(store => store.isDarkMode);
  library.StyleLib.setTheme(isDark ? 'dark' : 'light');
  return (
    <NavigationContainer theme={isDark ? DarkTheme : DefaultTheme}>
      <Stack.Navigator initialRouteName={name} screenOptions={{ header: props => <Bar {...props} /> }}>
        <Stack.Screen name="Contents" component={Contents} layout={besideCamera} />
        {plainScreens}
        {screensWithBar}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

ConfigLoader.setLangChecker(() => useLanguageStore.getState().language);
AppRegistry.registerComponent('ComponentLibrary', () => (props: Props) => (
  <PluginProviders colorMode={props.colorMode}>
    <ComponentLibrary {...props} />
  </PluginProviders>
));
