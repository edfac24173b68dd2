import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { useTimer } from '../common/useTimer';
import { online } from '../limits/limits';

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
  /** Called when the page can't be loaded, or has sent no message in time. */
  onSilence(): void;
}

/**
 * The web page of a captcha. It runs a vendor's script, so it may use scripts and storage but not the phone's files,
 * and nothing of it is cached.
 */
export function CaptchaWebView({ html, baseUrl, loadedScript, style, onMessage, onSilence }: Props) {
  const patience = useTimer();
  const giveUp = useEffectEvent(onSilence);
  useEffect(() => patience.start(() => giveUp(), online.within), [patience]);

  return (
    <WebView
      source={baseUrl ? { html, baseUrl } : { html }}
      originWhitelist={['*']}
      javaScriptEnabled
      domStorageEnabled
      cacheEnabled={false}
      setSupportMultipleWindows
      // Otherwise each later keyboard on iPhones sets the clock back to the colour that it has now.
      autoManageStatusBarEnabled={false}
      // Android enlarges texts where users have chosen that, and the slider would cover its hint.
      textZoom={100}
      injectedJavaScript={loadedScript}
      style={[styles.page, style]}
      onMessage={({ nativeEvent }) => {
        patience.cancel();
        onMessage(readMessage(nativeEvent.data));
      }}
      onError={onSilence}
      onRenderProcessGone={onSilence}
      onContentProcessDidTerminate={onSilence}
    />
  );
}

/** Anything but a message of the page gets an empty name, which the dialogs treat as a failure. */
function readMessage(text: string): PageMessage {
  try {
    const { name = '', data }: Partial<PageMessage> = Object(JSON.parse(text));
    return { name, data };
  } catch {
    return { name: '', data: text };
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
