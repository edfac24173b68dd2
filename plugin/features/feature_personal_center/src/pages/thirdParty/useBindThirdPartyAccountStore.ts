import type { VerifyCodePlatform } from '@norvane/sdk/src/account/VerifyCodePlatform';
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { isRefusal } from '@norvane/sdk/src/errors/isRefusal';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { create } from 'zustand';

/**
 * The names that the linked platforms have on the server. Undefined until they have been read, and kept then, so that the
 * next visit shows them at once.
 */
export const useBindThirdPartyAccountStore = create<{ linked: string[] | undefined }>()(() => ({
  linked: undefined,
}));

const show = (linked: string[] | undefined) => useBindThirdPartyAccountStore.setState({ linked });
sessionEndObservable.subscribe(() => show(undefined));

/** By this tag, support finds in the log of a phone what was linked. */
export const logTag = '第三方账号';

const beginLoad = loadOrder();

export async function loadLinks(): Promise<void> {
  const takeOver = beginLoad();
  QXLog.log(logTag, '开始获取第三方平台绑定列表...');
  const names = await loadForUser(() => getProfileRepository().getBindPlatformList());
  QXLog.log(logTag, '获取绑定列表成功:', names);
  if (names && takeOver()) show(names.map(name => name.toUpperCase()));
}

/** Has the cloud link or unlink an account. When only the answer got lost, the list shows that it was done. */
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
      const renewed = attempt('changeLink', loadLinks());
      // The user is told of a refusal at once, and sees the new list after that.
      if (isRefusal(error)) throw error;
      await renewed;
      if (linked().includes(serverName) !== isLinked) throw error;
    }
  });
  const others = linked().filter(name => name !== serverName);
  // Answers under way may be older than this change.
  dropLoads(beginLoad);
  show(isLinked ? [...others, serverName] : others);
}
