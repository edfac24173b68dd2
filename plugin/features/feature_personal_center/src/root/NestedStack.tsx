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

/** A page that holds a stack of its own: iOS shows flows of several pages in one. */
export function NestedStack<Name extends RouteName>({ pages, first, params }: Props<Name>) {
  // The navigation of the outer stack, which pages inside the nested one can't reach.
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
