import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { MessageRootNavigator } from './MessageRootNavigator';

interface HostProperties {
  colorMode?: string;
  /** The page that opens over the first one. */
  page?: string;
  /** Where the message center stands: anything but "sceneDevices" is a tab of the phone app. */
  scene?: string;
}

/** What the host starts. An empty property is one that it leaves out. */
export function MessageApp({ colorMode, page, scene }: HostProperties) {
  return (
    <PluginProviders colorMode={colorMode}>
      <MessageRootNavigator isEmbedded={Boolean(scene) && scene !== 'sceneDevices'} initialPage={page} />
    </PluginProviders>
  );
}
