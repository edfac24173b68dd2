import { CommonActions, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';

type Screen<Routes extends ParamListBase> = NativeStackNavigationProp<Routes>;

type Parameters<Value> = undefined extends Value ? [parameters?: Value] : [parameters: Value];

export interface TypedNavigation<Routes extends ParamListBase = ParamListBase>
  extends Omit<Screen<Routes>, 'navigate' | 'navigateDeprecated'> {
  /** Opens a page. If it is open already, the pages above it are closed instead. */
  navigate<Name extends keyof Routes & string>(name: Name, ...parameters: Parameters<Routes[Name]>): void;
}

/** The navigation object of the calling page, with the types of its routes. */
export function useTypedNavigation<Routes extends ParamListBase = ParamListBase>(): TypedNavigation<Routes> {
  const screen = useNavigation<Screen<Routes>>();
  return useMemo(
    () => ({
      ...screen,
      navigate: (name, ...[parameters]) =>
        screen.dispatch(CommonActions.navigate(name, parameters, { pop: true })),
    }),
    [screen],
  );
}
