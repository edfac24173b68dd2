import type { ColorModel } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { forgetUser, noticeUser } from '@norvane/sdk/src/session/signedInUser';
import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { useLayoutEffect, useState } from 'react';
import { ThemeStore, useIsDark } from '../shell/theme/ThemeStore';
import { useUid } from '../shell/user/useUid';
import { type Deeplink, ProfileRootNavigator } from './ProfileRootNavigator';

interface HostProperties extends Deeplink {
  /** The signed-in user's, unless a link brings another. */
  uid?: string;
  colorMode?: ColorModel | '';
}

/** What the host starts. It can pass an empty text for a property that it leaves out. */
export function ProfileApp({ uid = '', colorMode, name, data }: HostProperties) {
  const [begins, setBegins] = useState(true);
  const user = userIn({ name, data }) || uid;
  useLayoutEffect(() => takeUser(user), [user]);
  // Before anything is seen, so that nothing shows in the other appearance first.
  useLayoutEffect(() => {
    ThemeStore.getState().initialize(colorMode || 'default');
    setBegins(false);
  }, [colorMode]);
  const isDarkMode = useIsDark();
  if (begins) return null;
  return (
    <PluginProviders colorMode={isDarkMode ? 'dark' : 'light'}>
      <ProfileRootNavigator name={name} data={data} />
    </PluginProviders>
  );
}

/** For the profile page, the host names the user in the page's data, not in `uid`. */
const userIn = ({ name, data }: Deeplink): string =>
  name === 'QXProfileDetail' ? String(Object(data).uid ?? '') : '';

function takeUser(uid: string): void {
  const former = useUid.getState();
  if (!uid) {
    // The user has signed out, or the host has left the id out: `noticeUser` finds out which.
    if (former) noticeUser();
    return;
  }
  if (former && former !== uid) forgetUser();
  useUid.setState(uid);
}
