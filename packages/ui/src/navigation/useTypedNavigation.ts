import { CommonActions, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';

type Screen<Routes extends ParamListBase> = NativeStackNavigationProp<Routes>;

type Parameters<Value> = undefined extends Value ? [parameters?: Value] : [parameters: Value];

export interface TypedNavigation<Routes extends ParamListBase = ParamListBase>
  extends Omit<Screen<Routes>, 'navigate' | 'navigateDeprecated'> {
  /** Opens a page; one that is open already is returned to, and the pages above it close. */
  navigate<Name extends keyof Routes & string>(name: Name, ...parameters: Parameters<Routes[Name]>): void;
}

/** The navigation handle of the page in which it is called. */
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
