import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import type { RouteName } from './routes';
import { useProfileNavigation } from './useProfileNavigation';

/** For a page that has nothing to show yet: another one takes its place. */
export function Redirect({ to }: { to: RouteName }) {
  const navigation = useProfileNavigation();
  useEffect(() => navigation.dispatch(StackActions.replace(to)), [navigation, to]);
  return null;
}
