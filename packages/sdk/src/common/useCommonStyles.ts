import { type DependencyList, useMemo } from 'react';
import { StyleSheet } from 'react-native';

/** Registers the styles once, and again when an entry of `deps` changes: a change of `styles` alone is ignored. */
export function useCommonStyles<Styles extends StyleSheet.NamedStyles<Styles>>(
  styles: Styles,
  deps: DependencyList = [],
): Styles {
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers write the styles in place, new at each drawing.
  return useMemo(() => StyleSheet.create(styles), deps);
}
