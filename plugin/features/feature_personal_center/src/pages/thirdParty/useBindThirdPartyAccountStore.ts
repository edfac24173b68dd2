import type { VerifyCodePlatform } from '@norvane/sdk/src/account/enums';
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { isRefusal } from '@norvane/sdk/src/errors/isRefusal';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { sessionEndObservable } from '@norvane/sdk/src/session/userValue';
import { create } from 'zustand';
import { asShownUser } from '../../shell/user/asShownUser';

interface BindThirdPartyAccountState {
  /** The names of the linked platforms on the server. Undefined until they have been read. */
  linked: string[] | undefined;
}

/** What is linked to the user's account. The next visit begins with it. */
export const useBindThirdPartyAccountStore = create<BindThirdPartyAccountState>()(() => ({
  linked: undefined,
}));

/** An answer counts for nothing once something has changed, or for somebody else. */
let latest = {};
const change = (linked: string[] | undefined) => {
  latest = {};
  useBindThirdPartyAccountStore.setState({ linked });
};
sessionEndObservable.subscribe(() => change(undefined));

export async function loadLinks(): Promise<void> {
  const question = {};
  latest = question;
  const names = await getProfileRepository().getBindPlatformList();
  if (latest === question) change(names.map(name => name.toUpperCase()));
}

/** Has the cloud link or unlink an account. An answer can get lost where the change doesn't: then the list tells. */
export async function changeLink(
  serverName: VerifyCodePlatform,
  isLinked: boolean,
  request: () => Promise<void>,
): Promise<void> {
  const linked = () => useBindThirdPartyAccountStore.getState().linked ?? [];
  await asShownUser(async () => {
    try {
      await request();
    } catch (error) {
      if (isRefusal(error)) throw error;
      await attempt('changeLink', loadLinks());
      if (linked().includes(serverName) !== isLinked) throw error;
    }
  });
  const others = linked().filter(name => name !== serverName);
  change(isLinked ? [...others, serverName] : others);
}
