import type { QXAmbitUserTurboModuleSpec } from '../host/QXAmbitUserTurboModule';
import { currentUid } from '../session/signedInUser';
import type { IStorageStore } from '../storage/IStorageStore';

/** Stores each user's lists as text. While the host names no user, nothing is stored: the next user would see it. */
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

  /** Asked each time, since another user may have signed in. */
  private getUser(): Promise<string> {
    return currentUid(this.qxaUserTurboModule);
  }
}

const keyOf = (user: string, id: string) => `messageList@${user}:${id}`;
