import type { QXAmbitUserTurboModuleSpec } from '../host/QXAmbitUserTurboModule';
import { currentUid } from '../session/signedInUser';
import type { IStorageStore } from '../storage/IStorageStore';

/** The lists that each user saw last, as text. */
export class MessageListStorageImpl {
  constructor(
    private readonly storage: IStorageStore,
    private readonly qxaUserTurboModule: QXAmbitUserTurboModuleSpec | undefined,
  ) {}

  async query(id: string): Promise<string | undefined> {
    return this.storage.getStringAsync(await this.getStorageKey(id));
  }

  async record(id: string, text: string): Promise<void> {
    await this.storage.setStringAsync(await this.getStorageKey(id), text);
  }

  async clearCache(id: string): Promise<void> {
    await this.storage.removeItemAsync(await this.getStorageKey(id));
  }

  /** Asks for the user every time: another one may have signed in. */
  async getStorageKey(id: string): Promise<string> {
    return `messageList@${await currentUid(this.qxaUserTurboModule)}:${id}`;
  }
}
