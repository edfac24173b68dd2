import { type DependencyList, useMemo } from 'react';
import { StyleSheet } from 'react-native';

/** Creates the styles once, and again when an entry of `deps` changes. A change in `styles` alone has no effect. */
export function useCommonStyles<Styles extends StyleSheet.NamedStyles<Styles>>(
  styles: Styles,
  deps: DependencyList = [],
): Styles {
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers write the styles in place, new at each drawing.
  return useMemo(() => StyleSheet.create(styles), deps);
}
