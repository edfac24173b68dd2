import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { MessageRootNavigator } from './MessageRootNavigator';

interface HostProperties {
  colorMode?: string;
  /** The name of a page to open above the first one. */
  page?: string;
  /** Anything but "sceneDevices" means that the message center is in a tab of the phone app. */
  scene?: string;
}

/** The component that the host starts. Empty properties count as missing. */
export function MessageApp({ colorMode, page, scene }: HostProperties) {
  return (
    <PluginProviders colorMode={colorMode}>
      <MessageRootNavigator isEmbedded={Boolean(scene) && scene !== 'sceneDevices'} initialPage={page} />
    </PluginProviders>
  );
}
