/** Replaces `react-native` for the plug-ins: react-native-web on the chosen phone system, with the host's modules. */
import {
  type TextStyle,
  Platform as Web,
  Dimensions as WebDimensions,
  StyleSheet as WebStyles,
  UIManager as WebUIManager,
} from 'react-native-web';
import { registryModules, tableModules } from './host';
import { parameters } from './parameters';

export * from 'react-native-web';
export { AccessibilityInfo } from './react-native/AccessibilityInfo';
export { Alert } from './react-native/Alert';
export { BackHandler } from './react-native/BackHandler';
export { DeviceEventEmitter } from './react-native/DeviceEventEmitter';
export { Image, ImageBackground } from './react-native/Image';
export { Keyboard } from './react-native/Keyboard';
export { KeyboardAvoidingView } from './react-native/KeyboardAvoidingView';
export { Linking } from './react-native/Linking';
export { Modal } from './react-native/Modal';
export { Animated, FlatList, ScrollView, SectionList, VirtualizedList } from './react-native/ScrollView';
export { Text } from './react-native/Text';
export { TextInput } from './react-native/TextInput';
export { Pressable, TouchableHighlight, TouchableOpacity, View } from './react-native/touchable';

const OS: string = parameters.system;

export const Platform = {
  ...Web,
  OS,
  Version: OS === 'android' ? 36 : '26.0',
  select(choices: Record<string, unknown>) {
    const fitting = [OS, 'native', 'default'].find(name => name in choices);
    return fitting && choices[fitting];
  },
};

/** The phone's screen is the plug-in's window, not the screen of the computer. */
export const Dimensions: typeof WebDimensions = Object.create(WebDimensions, {
  get: { value: () => WebDimensions.get('window') },
});

export const NativeModules = tableModules;

/** This phone has none of the native views that device plug-ins ask for. */
export const UIManager = { ...WebUIManager, hasViewManagerConfig: () => false };

export const TurboModuleRegistry = {
  get: (name: string) => registryModules[name] ?? null,
  getEnforcing(name: string) {
    const module = registryModules[name];
    if (!module) throw new Error(`The host has no module ${name}`);
    return module;
  },
};

type Styles = Record<string, TextStyle>;

/** Styles that are registered already. Components register theirs at each mount, in a long list for every row. */
const compiled = new WeakSet<TextStyle>();

/** Fonts of phones. react-native-web has another name for the system font, which phones use where a font is missing. */
const fonts: Record<string, string> = { system: 'System', 'Droid Sans': 'Droid Sans, System' };

const named = (style: TextStyle) => {
  const font = fonts[style?.fontFamily ?? ''];
  return font ? { ...style, fontFamily: font } : style;
};

export const StyleSheet = {
  ...WebStyles,
  /** Registers each style when it is first used. In a browser that costs time, on a phone it doesn't. */
  create(styles: Styles): Styles {
    return new Proxy(styles, {
      get(_, name: string) {
        const style = styles[name];
        if (!style || compiled.has(style)) return style;
        const registered = named(style);
        styles[name] = registered;
        compiled.add(registered);
        return WebStyles.create<Styles>({ [name]: registered })[name];
      },
    });
  },
};
