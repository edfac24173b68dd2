import { type CSSProperties, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native-web';
import type { WebViewProps } from 'react-native-webview';
import { parameters } from '../parameters';

declare global {
  interface Window {
    ReactNativeWebView?: { postMessage(data: string): void };
  }
}

interface Props extends WebViewProps {
  ref?: Ref<{ injectJavaScript(script: string): void }>;
}

const fill: CSSProperties = {
  border: 0,
  width: '100%',
  height: '100%',
  background: 'transparent',
  colorScheme: 'light',
};

const bridge = 'window.ReactNativeWebView = { postMessage: data => parent.postMessage(data, "*") };';

/** Adds the bridge to the phone before the page's own scripts. */
function withBridge(html: string, baseUrl = ''): string {
  const base = baseUrl && `<base href="${baseUrl.replaceAll('"', '&quot;')}">`;
  return html.replace(/^\s*(<!doctype[^>]*>)?/i, doctype => `${doctype}${base}<script>${bridge}</script>`);
}

/** Shows a web page in a frame. Messages are only accepted from that frame. */
export function WebView({
  ref,
  source,
  originWhitelist = ['http://*', 'https://*'],
  injectedJavaScript = '',
  style,
  ...props
}: Props) {
  const frame = useRef<HTMLIFrameElement>(null);
  const uri = source && 'uri' in source ? source.uri : undefined;
  const html = source && 'html' in source ? withBridge(source.html, source.baseUrl) : undefined;

  const receive = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (sender === frame.current?.contentWindow) props.onMessage?.({ nativeEvent: { data } } as never);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  // A frame doesn't report errors and also loads pages while the phone is offline. So the address is requested first.
  const open = useEffectEvent(async (address: string, isWanted: () => boolean) => {
    try {
      const { ok, status, type } = await fetch(address, { method: 'HEAD', mode: 'no-cors' });
      if (!isWanted()) return;
      if (!ok && type !== 'opaque') props.onHttpError?.({ nativeEvent: { statusCode: status } } as never);
      if (frame.current) frame.current.src = address;
    } catch (error) {
      if (isWanted()) props.onError?.({ nativeEvent: { description: String(error) } } as never);
    }
  });
  useEffect(() => {
    if (!uri) return undefined;
    let isWanted = true;
    open(uri, () => isWanted);
    return () => {
      isWanted = false;
    };
  }, [uri]);

  const run = (script: string) => {
    // The browser doesn't let us run scripts in pages of other sites.
    if (!frame.current?.contentDocument) return;
    const page = frame.current.contentWindow as (Window & { eval(script: string): void }) | null;
    page?.eval(`(() => {${bridge}${script}\n})()`);
  };
  useImperativeHandle(ref, () => ({ injectJavaScript: run }));

  // As on a phone, the app is asked before a listed link is followed. Newer Androids drop all others.
  const follow = (event: MouseEvent) => {
    const url = (event.target as Element).closest('a')?.href;
    if (!url) return;
    const isListed = originWhitelist.some(origin => url.startsWith(origin.replace('*', '')));
    const stays =
      isListed && (props.onShouldStartLoadWithRequest?.({ url, isTopFrame: true } as never) ?? true);
    if (!stays) event.preventDefault();
  };

  const loaded = () => {
    if (uri && !frame.current?.src) return;
    frame.current?.contentDocument?.addEventListener('click', follow);
    // iPhones run the script only where the page may send messages.
    if (parameters.system !== 'ios' || props.onMessage) run(injectedJavaScript);
    const state = { loading: false, url: uri ?? 'about:blank' };
    props.onLoad?.({ nativeEvent: state } as never);
    props.onLoadEnd?.({ nativeEvent: state } as never);
    props.onNavigationStateChange?.(state as never);
  };

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe ref={frame} title="Web page" srcDoc={html} style={fill} onLoad={loaded} />
    </View>
  );
}

export default WebView;
