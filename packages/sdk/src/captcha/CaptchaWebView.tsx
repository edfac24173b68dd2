import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export interface PageMessage {
  name: string;
  data: unknown;
}

interface Props {
  html: string;
  baseUrl?: string;
  /** Runs each time the page has loaded. */
  loadedScript?: string;
  style?: StyleProp<ViewStyle>;
  onMessage(message: PageMessage): void;
}

/**
 * The page of a captcha. It runs its vendor's script, so it gets what that needs and no access to the phone's files.
 * Nothing of it is kept for the next time.
 */
export function CaptchaWebView({ html, baseUrl, loadedScript, style, onMessage }: Props) {
  return (
    <WebView
      source={baseUrl ? { html, baseUrl } : { html }}
      originWhitelist={['*']}
      javaScriptEnabled
      domStorageEnabled
      cacheEnabled={false}
      setSupportMultipleWindows
      injectedJavaScript={loadedScript}
      style={[styles.page, style]}
      onMessage={({ nativeEvent }) => onMessage(JSON.parse(nativeEvent.data))}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
