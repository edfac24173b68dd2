import { draw } from '@norvane/devhost/testing/draw';
import { Text } from '@norvane/sdk/src/common/Text';
import type { MessageItem } from '@norvane/sdk/src/messages/MessageItem';
import { PluginNavigator } from '@norvane/ui/src/plugin/PluginNavigator';
import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { MessageListFrame } from './MessageListFrame';

let show: (payload: MessageItem[]) => void;

function ListPage() {
  const [payload, setPayload] = useState<MessageItem[]>([]);
  show = setPayload;
  return (
    <MessageListFrame
      title=""
      state={{ isConnected: true, isInitialized: true, payload }}
      itemRenderer={({ title }) => <Text>{title}</Text>}
    />
  );
}

test('news on top of promotions with equal ids shows each once', async () => {
  const { page } = draw(
    <PluginProviders>
      <PluginNavigator pages={{ ListPage }} first="ListPage" screenOptions={{ headerShown: false }} />
    </PluginProviders>,
  );
  const isShown = (text: string) => expect.poll(() => page.textContent).toBe(text);
  const promotion = (title: string, type: string, id = '1') => ({ id, type, title, time: '' });
  const old = [promotion('Survey.', 'H5_SURVEY'), promotion('Push.', 'push')];
  await isShown('No message');
  show(old);
  await isShown('Survey.Push.');
  show([promotion('News.', 'push', '2'), ...old]);
  await isShown('News.Survey.Push.');
});
