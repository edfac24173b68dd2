import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { online } from '@norvane/sdk/src/limits/limits';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Linking, type StyleProp, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

interface Props {
  address: string;
  /** Dresses the document. It runs in each of its site's pages once that is there, and nowhere else. */
  script: string;
  style?: StyleProp<ViewStyle>;
  onLoad?: () => void;
  /** The document can't be had, or doesn't come in time. */
  onFail: () => void;
}

/**
 * A web document of the maker's. Another address or script loads it anew. Links to other sites, and those that write a
 * mail or call somebody, open outside the plug-in.
 */
export const DocumentView = (props: Props) => (
  <LoadedDocument key={`${props.address} ${props.script}`} {...props} />
);

/** Nothing for what isn't on the web. React Native's own `URL` throws at addresses such as "about:blank#blocked". */
const siteOf = (address: string) => /^https?:\/\/[^/?#]+/.exec(address)?.[0];

function LoadedDocument({ address, script, style, onLoad, onFail }: Props) {
  const site = useRef<string>(undefined);
  const patience = useTimer();
  const giveUp = useEffectEvent(onFail);
  useEffect(() => patience.start(() => giveUp(), online.within), [patience]);

  return (
    <WebView
      source={{ uri: address }}
      javaScriptEnabled
      injectedJavaScript={script}
      // A link that asks for a window of its own would open nothing.
      setSupportMultipleWindows={false}
      style={style}
      onLoad={({ nativeEvent }) => {
        patience.cancel();
        site.current ||= siteOf(nativeEvent.url);
        onLoad?.();
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // The address itself may lead on to another site: the document's is the one where it was found.
        if (!site.current || isTopFrame === false || siteOf(url) === site.current) return true;
        // Browsers put "about:blank" in the place of a link that they bar: it leads nowhere.
        if (siteOf(url)) attempt('openURL', Linking.openURL(url));
        return false;
      }}
      onError={onFail}
      onHttpError={onFail}
    />
  );
}
