import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { reloadPlugin } from '../../helpers/reloadPlugin';
import { PureTextButton } from '../buttons/buttons';

interface ReloadProps {
  reloadButtonStyle?: StyleProp<ViewStyle>;
  contentWrapStyle?: StyleProp<ViewStyle>;
  willReloadPlugin?: () => void;
}

/** For development: adds a button to a page that reloads the plug-in. */
export function withReload<Props extends object>(Page: ComponentType<Props>) {
  return function ReloadablePage({
    reloadButtonStyle,
    contentWrapStyle,
    willReloadPlugin,
    ...props
  }: Props & ReloadProps) {
    const reload = () => {
      willReloadPlugin?.();
      reloadPlugin();
    };
    return (
      <View style={styles.fills}>
        <View style={[styles.fills, contentWrapStyle]}>
          <Page {...(props as unknown as Props)} />
        </View>
        <PureTextButton
          title="R"
          onPress={reload}
          style={[styles.button, reloadButtonStyle]}
          textStyle={styles.title}
        />
      </View>
    );
  };
}

const styles = StyleSheet.create({
  fills: { flex: 1 },
  button: {
    position: 'absolute',
    top: 60,
    right: 10,
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: 'red',
  },
  title: { fontSize: 14, color: 'white' },
});
