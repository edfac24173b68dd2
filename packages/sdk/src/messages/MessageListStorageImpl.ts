import type { QXAmbitUserTurboModuleSpec } from '../host/QXAmbitUserTurboModule';
import { currentUid } from '../session/signedInUser';
import type { IStorageStore } from '../storage/IStorageStore';

/** The lists that each user saw last, as text. While the host names nobody, none is kept: the next user would see it. */
export class MessageListStorageImpl {
  constructor(
    private readonly storage: IStorageStore,
    private readonly qxaUserTurboModule: QXAmbitUserTurboModuleSpec | undefined,
  ) {}

  async query(id: string): Promise<string | undefined> {
    const user = await this.getUser();
    return user ? this.storage.getStringAsync(keyOf(user, id)) : undefined;
  }

  async record(id: string, text: string): Promise<void> {
    const user = await this.getUser();
    if (user) await this.storage.setStringAsync(keyOf(user, id), text);
  }

  async clearCache(id: string): Promise<void> {
    await this.storage.removeItemAsync(await this.getStorageKey(id));
  }

  async getStorageKey(id: string): Promise<string> {
    return keyOf(await this.getUser(), id);
  }

  /** Every time anew: another one may have signed in. */
  private getUser(): Promise<string> {
    return currentUid(this.qxaUserTurboModule);
  }
}

const keyOf = (user: string, id: string) => `messageList@${user}:${id}`;
