import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { LoginRootNavigator } from './LoginRootNavigator';

/** The root component that the host mounts. */
export function LoginApp({ colorMode }: { colorMode?: string }) {
  return (
    <PluginProviders colorMode={colorMode}>
      <LoginRootNavigator />
    </PluginProviders>
  );
}
