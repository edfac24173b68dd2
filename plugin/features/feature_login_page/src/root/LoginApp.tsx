import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { LoginRootNavigator } from './LoginRootNavigator';
import { useNewStart } from './useNewStart';

/** The root component that the host mounts. */
export function LoginApp({ colorMode }: { colorMode?: string }) {
  useNewStart();
  return (
    <PluginProviders colorMode={colorMode}>
      <LoginRootNavigator />
    </PluginProviders>
  );
}
