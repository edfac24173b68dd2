import { NativeModules, TurboModuleRegistry } from 'react-native';
import { getPlatform, type PlatformName } from './platform';

/** A module of the host's registry; undefined when this host doesn't offer it. */
export function registryModule<Spec extends object>(name: string): Spec | undefined {
  return (TurboModuleRegistry.get(name) as Spec | null) ?? undefined;
}

/** A module that no plug-in can do without: the plug-in fails to start when it is missing. */
export function requiredModule<Spec extends object>(name: string): Spec {
  return TurboModuleRegistry.getEnforcing(name) as Spec;
}

/**
 * A module that iOS and Android offer in the classic `NativeModules`. Other systems offer it in the registry, if
 * `bound` lists them.
 */
export function tableModule<Spec extends object>(
  name: string,
  bound: PlatformName[] = ['harmony'],
): Spec | undefined {
  const platform = getPlatform();
  if (platform === 'ios' || platform === 'android') {
    return (NativeModules[name] as Spec | undefined | null) ?? undefined;
  }
  return bound.includes(platform) ? registryModule<Spec>(name) : undefined;
}
