import { type TypedNavigation, useTypedNavigation } from '@norvane/ui/src/navigation/useTypedNavigation';
import type { LoginRoutes } from './PageName';

export type LoginNavigation = TypedNavigation<LoginRoutes>;

export const useLoginNavigation = (): LoginNavigation => useTypedNavigation<LoginRoutes>();
