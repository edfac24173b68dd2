import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { type ComponentType, useState } from 'react';
import { PageBelowBar } from '../overlay/PageBelowBar';
import { StyleLib } from '../style/StyleLib';
import { NavBar, type NavBarHandle, type NavBarParams } from './NavBar';
import { useBackKey } from './useBackKey';

interface Navigation {
  goBack(): void;
  canGoBack?(): boolean;
  isFocused?(): boolean;
}

interface NavBarOptions extends NavBarParams {
  /** Whether the back key does the same as the bar's button. True by default. */
  shouldUseBackHandler?: boolean;
}

export interface NavBarPageProps {
  /** Changes the bar above the page. */
  navbar: NavBarHandle;
}

/**
 * Adds a navigation bar to a page. Its button goes back, unless `onPressLeft` is given. Also provides the insets of the
 * screen, unless the plug-in's root does.
 */
export function withNavBar<Props extends object>(
  Page: ComponentType<Props & NavBarPageProps>,
  { shouldUseBackHandler = true, ...options }: NavBarOptions = {},
) {
  return function PageWithNavBar(props: Props & { navigation?: Navigation }) {
    const { navigation } = props;
    const [navbar, setNavbar] = useState<NavBarHandle | null>(null);
    const pressLeft = options.onPressLeft ?? (() => navigation?.goBack());
    const pressBackKey = () => {
      // This is also called for pages that another page covers. The key is meant for the upper one.
      if (navigation?.isFocused?.() === false) return false;
      // On the first page, the key leaves the plug-in.
      if (!options.onPressLeft && (!navigation || navigation.canGoBack?.() === false)) return false;
      pressLeft();
      return true;
    };
    useBackKey(shouldUseBackHandler ? pressBackKey : undefined);
    return (
      <SafeAreaProviderCompat>
        <PageBelowBar
          bar={
            <NavBar
              ref={setNavbar}
              backgroundColor={StyleLib.color.system.background.component}
              {...options}
              onPressLeft={pressLeft}
            />
          }
        >
          {navbar && <Page {...props} navbar={navbar} />}
        </PageBelowBar>
      </SafeAreaProviderCompat>
    );
  };
}
