import { type RouteProp, useRoute } from '@react-navigation/native';
import type { LoginRoutes } from './PageName';

/** What the page was opened with. */
export const usePageParameters = <Name extends keyof LoginRoutes>(): LoginRoutes[Name] =>
  useRoute<RouteProp<LoginRoutes, Name>>().params as LoginRoutes[Name];
