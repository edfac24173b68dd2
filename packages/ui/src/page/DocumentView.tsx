import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { online } from '@norvane/sdk/src/limits/limits';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isHarmony, isIOS } from '@norvane/sdk/src/platform/platform';
import { withoutQuery } from '@norvane/sdk/src/text/withoutQuery';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Linking, type StyleProp, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

interface Props {
  address: string;
  /**
   * Adapts the document's look. It runs after each page of the document's own site has loaded, and on no other site.
   */
  script: string;
  style?: StyleProp<ViewStyle>;
  onLoad?: () => void;
  /**
   * Called when the document can't be loaded, or not in time, and when the phone has dropped it to save memory. Draw
   * something else then: Android can't load it again in the same view.
   */
  onFail: () => void;
}

/**
 * Shows one of the maker's web documents. A change of `address` or `script` loads it again. Links to other sites, and
 * links for mails and calls, open outside the plug-in.
 */
export const DocumentView = (props: Props) => (
  <LoadedDocument key={`${props.address} ${props.script}`} {...props} />
);

/** The site of a web address. React Native's `URL` can't do this: it throws an error at "about:blank#blocked". */
const siteOf = (address: string) => /^https?:\/\/[^/?#]+/.exec(address)?.[0];

/** The links to ask about. Others only open if the phone says that an app can, which newer Androids deny. */
const askedAbout = ['http://*', 'https://*', 'mailto:*', 'tel:*'];

const openOutside = (address: string) => attempt('openURL', Linking.openURL(address));

function LoadedDocument({ address, script, style, onLoad, onFail }: Props) {
  const site = useRef<string>(undefined);
  const patience = useTimer();
  const fail = (reason: unknown) => {
    QXLog.warn('DocumentView', withoutQuery(address), reason);
    onFail();
  };
  const giveUp = useEffectEvent(() => fail('took too long'));
  useEffect(() => patience.start(() => giveUp(), online.within), [patience]);

  return (
    <WebView
      source={{ uri: address }}
      originWhitelist={askedAbout}
      javaScriptEnabled
      domStorageEnabled
      injectedJavaScript={script}
      // iPhones run the script only where the page may send messages. HarmonyOS would load such a page twice.
      onMessage={isIOS() ? () => {} : undefined}
      // Links that open a new window would otherwise do nothing.
      setSupportMultipleWindows={false}
      // HarmonyOS needs to be told that users may scroll and enlarge the document. Elsewhere, they may anyway.
      scrollEnabled
      scalesPageToFit
      // Otherwise each later keyboard on iPhones sets the clock back to the colour that it has now.
      autoManageStatusBarEnabled={false}
      style={style}
      onLoad={({ nativeEvent }) => {
        patience.cancel();
        site.current ||= siteOf(nativeEvent.url);
        onLoad?.();
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (/^(mailto|tel):/.test(url)) {
          openOutside(url);
          return false;
        }
        // The address may redirect to another site. So the document's site is the one from which it was finally loaded.
        if (!site.current || isTopFrame === false || siteOf(url) === site.current) return true;
        // Browsers replace blocked links with an "about:blank" address. There is nothing to open then.
        if (siteOf(url)) openOutside(url);
        return false;
      }}
      onError={({ nativeEvent }) => fail(nativeEvent.code)}
      onHttpError={({ nativeEvent }) => {
        // HarmonyOS also reports each missing picture.
        if (!isHarmony()) fail(nativeEvent.statusCode);
      }}
      onContentProcessDidTerminate={() => fail('was dropped')}
      onRenderProcessGone={() => fail('was dropped')}
    />
  );
}
