/*
 * Draws the web view in the test's own window and checks what its callbacks get: messages in the
 * first test, load failures in the second. Both poll, because frames and requests answer later.
 */
import '../host';
import { createRef } from 'react';
import { WebView } from 'react-native-webview';
import { expect, test, vi } from 'vitest';
import { parameters } from '../parameters';
import { draw } from '../testing/draw';

test('a page and the plug-in reach each other, and nobody else gets between them', async () => {
  const heard = vi.fn();
  const view = createRef<WebView>();
  const say = (text: string) => `ReactNativeWebView.postMessage('${text}');`;
  draw(
    <WebView
      ref={view}
      source={{ html: `<!doctype html><script>${say('begins')}</script>` }}
      injectedJavaScript={say('loaded')}
      onMessage={({ nativeEvent }) => heard(nativeEvent.data)}
    />,
  );
  await expect.poll(() => heard.mock.calls).toEqual([['begins'], ['loaded']]);
  // The sender is this window, not the frame, so the view drops the message.
  window.postMessage('from elsewhere');
  // The script ends in a line comment, so it runs only because the view adds a line break before
  // closing its wrapper.
  view.current?.injectJavaScript(`${say('asked')} // true`);
  await expect.poll(() => heard.mock.calls).toEqual([['begins'], ['loaded'], ['asked']]);
});

test('an address that is missing or out of reach is told of', async () => {
  const told = vi.fn();
  const missing = `/cloud/${parameters.world}/files/missing.html`;
  const open = (uri: string) =>
    draw(
      <WebView
        source={{ uri }}
        onHttpError={({ nativeEvent }) => told(nativeEvent.statusCode)}
        onError={() => told('offline')}
      />,
    );
  open(missing);
  await expect.poll(() => told.mock.calls).toEqual([[404]]);
  // Offline, the HEAD request itself rejects, which leads to `onError` instead of a status.
  window.host.setOnline(false);
  open(missing);
  await expect.poll(() => told.mock.calls).toEqual([[404], ['offline']]);
  window.host.setOnline(true);
});
