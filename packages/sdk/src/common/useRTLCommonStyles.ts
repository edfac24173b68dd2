import type { DependencyList } from 'react';
import type { StyleSheet } from 'react-native';
import { isRTLLanguage } from '../strings/isRTLLanguage';
import { useLanguageStore } from '../strings/useLanguageStore';
import { useCommonStyles } from './useCommonStyles';

/** The styles for the direction of the language: the platform itself always lays out from left to right. */
export function useRTLCommonStyles<
  Left extends StyleSheet.NamedStyles<Left>,
  Right extends StyleSheet.NamedStyles<Right> & Record<keyof Left, unknown>,
>(
  leftToRight: Left,
  rightToLeft: Right,
  deps: DependencyList = [],
): { [Name in keyof Left]: Left[Name] | Right[Name] } {
  const isRTL = useLanguageStore(isRTLLanguage);
  return useCommonStyles<{ [Name in keyof Left]: Left[Name] | Right[Name] }>(
    isRTL ? rightToLeft : leftToRight,
    [isRTL, ...deps],
  );
}
