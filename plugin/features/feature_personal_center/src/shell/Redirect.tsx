import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import type { RouteName } from './routes';
import { useProfileNavigation } from './useProfileNavigation';

/** Replaces the page that draws this by another one. */
export function Redirect({ to }: { to: RouteName }) {
  const navigation = useProfileNavigation();
  useEffect(() => navigation.dispatch(StackActions.replace(to)), [navigation, to]);
  return null;
}
