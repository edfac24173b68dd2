import { type CSSProperties, useEffect, useRef } from 'react';
import { View } from 'react-native-web';
import type { WebViewProps } from 'react-native-webview';

declare global {
  interface Window {
    ReactNativeWebView?: { postMessage(data: string): void };
  }
}

const fill: CSSProperties = { border: 0, width: '100%', height: '100%', background: 'transparent' };

/** A page within a page. Only that page's own window can send messages. */
export function WebView(props: WebViewProps) {
  const { source, injectedJavaScript, style } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const handlers = useRef(props);
  handlers.current = props;

  useEffect(() => {
    const receive = (event: MessageEvent) => {
      if (event.source !== frame.current?.contentWindow) return;
      handlers.current.onMessage?.({ nativeEvent: { data: event.data } } as never);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  const html = source && 'html' in source ? source.html : undefined;
  const uri = source && 'uri' in source ? source.uri : undefined;

  // A frame doesn't tell whether its address answered well.
  useEffect(() => {
    if (!uri) return;
    let isGone = false;
    fetch(uri, { method: 'HEAD' }).then(
      ({ ok, status }) => {
        if (!ok && !isGone) handlers.current.onHttpError?.({ nativeEvent: { statusCode: status } } as never);
      },
      () => {
        if (!isGone) handlers.current.onError?.({ nativeEvent: {} } as never);
      },
    );
    return () => {
      isGone = true;
    };
  }, [uri]);

  const onLoad = () => {
    const page = frame.current?.contentWindow as (Window & { eval(script: string): void }) | null | undefined;
    if (injectedJavaScript) page?.eval(`(() => {${injectedJavaScript}})()`);
    handlers.current.onLoadEnd?.({ nativeEvent: {} } as never);
  };
  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        title="Web page"
        src={uri}
        srcDoc={html && bridge + html}
        style={fill}
        onLoad={onLoad}
      />
    </View>
  );
}

export default WebView;

const bridge =
  '<script>window.ReactNativeWebView = { postMessage: data => parent.postMessage(data, "*") }</script>';
