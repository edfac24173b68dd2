import { PluginNavigator } from '@norvane/ui/src/plugin/PluginNavigator';
import type { Pages } from '@norvane/ui/src/plugin/routes';
import { NavigationIndependentTree } from '@react-navigation/native';
import { goBackOrClose } from '../shell/goBackOrClose';
import type { ProfileRoutes, RouteName } from '../shell/routes';
import { StackExit } from '../shell/useGoBack';
import { useProfileNavigation } from '../shell/useProfileNavigation';

interface Props<Name extends RouteName> {
  pages: Pages<Pick<ProfileRoutes, Name>>;
  first: Name;
  params?: ProfileRoutes[Name];
}

/** A page that holds a stack of its own, as iOS shows flows of several pages. */
export function NestedStack<Name extends RouteName>({ pages, first, params }: Props<Name>) {
  // The root's: from inside it can't be reached.
  const navigation = useProfileNavigation();
  return (
    <StackExit value={() => goBackOrClose(navigation)}>
      <NavigationIndependentTree>
        <PluginNavigator
          pages={pages}
          first={first}
          initialParams={params && ({ [first]: params } as Partial<Pick<ProfileRoutes, Name>>)}
          screenOptions={{ headerShown: false }}
          recordPluginEvent={false}
        />
      </NavigationIndependentTree>
    </StackExit>
  );
}
