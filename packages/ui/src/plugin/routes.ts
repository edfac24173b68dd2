import type { ParamListBase } from '@react-navigation/native';
import type { FunctionComponent } from 'react';

/**
 * A page of a plug-in. It gets the route that it was opened by, with that route's parameters:
 * `const DetailPage: Page<Routes, 'Detail'> = ({ route }) => …`.
 */
export type Page<Routes extends ParamListBase, Name extends keyof Routes> = FunctionComponent<{
  route: { name: Name; params: Routes[Name] };
}>;

/** The page of each route. A page that was written for another route isn't accepted. */
export type Pages<Routes extends ParamListBase> = { readonly [Name in keyof Routes]: Page<Routes, Name> };
