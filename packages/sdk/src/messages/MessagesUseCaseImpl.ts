import { attempt } from '../log/attempt';
import { loadForUser } from '../session/loadForUser';
import { markSession } from '../session/markSession';
import { sessionEndObservable } from '../session/signedInUser';
import type { MessageItem } from './MessageItem';
import type { MessageRepositoryImpl } from './MessageRepositoryImpl';
import type { MessagesUseCase } from './MessagesUseCase';
import { messageItems } from './messageItems';

const TAG = 'MessagesUseCase';

export class MessagesUseCaseImpl implements MessagesUseCase {
  /** The user's lists that are being cleared, by id. These promises never reject. */
  private clearings = new Map<string, Promise<unknown>>();

  constructor(private readonly messageRepo: MessageRepositoryImpl) {
    sessionEndObservable.subscribe(() => {
      this.clearings = new Map();
    });
  }

  async fetch(id: string): Promise<MessageItem[]> {
    await this.clearings.get(id);
    const records = await loadForUser(() => this.messageRepo.fetchMessagesById(id));
    return messageItems(id, records ?? []);
  }

  async getKept(id: string): Promise<MessageItem[] | undefined> {
    if (this.clearings.has(id)) return [];
    const kept = await this.messageRepo.getKeptMessagesById(id);
    return kept && messageItems(id, kept);
  }

  delete(id: string, ids: string[]): Promise<true> {
    return this.messageRepo.deleteMessagesById(id, ids);
  }

  async clear(id: string, shown: MessageItem[]): Promise<boolean> {
    const { clearings } = this;
    const clearing = this.deleteUpTo(id, shown);
    clearings.set(id, attempt(TAG, clearing));
    try {
      return await clearing;
    } finally {
      clearings.delete(id);
    }
  }

  private async deleteUpTo(id: string, shown: MessageItem[]): Promise<boolean> {
    const isSameUser = markSession();
    const ids = shown.map(message => message.id);
    await this.delete(id, ids);
    const newest = shown[0]?.time ?? '';
    const older = this.messageRepo.deleteOlderMessagesById(id, { ids, newest, isSameUser });
    return (await attempt(TAG, older)) ?? false;
  }
}
