import { NativeModules, TurboModuleRegistry } from 'react-native';
import { getPlatform, type PlatformName } from './platform';

/** A module of the host's registry; undefined when this host doesn't offer it. */
export function registryModule<Spec extends object>(name: string): Spec | undefined {
  return (TurboModuleRegistry.get(name) as Spec | null) ?? undefined;
}

/** A module without which no plug-in can work: its absence fails the start. */
export function requiredModule<Spec extends object>(name: string): Spec {
  return TurboModuleRegistry.getEnforcing(name) as Spec;
}

/**
 * A module of the classic table on iOS and Android. HarmonyOS binds modules of the same names in its registry;
 * `bound` lists the systems that take that binding.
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
